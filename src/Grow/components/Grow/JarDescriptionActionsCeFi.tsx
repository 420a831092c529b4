/*
 * Shows a strip about a legacy deposit that follows its state in the store. A closing deposit gets
 * a plain notice; otherwise a note on how earnings are paid opens a popup, and a button to the
 * withdrawal screen joins it once withdrawal is allowed. Only the id is passed in, so the strip
 * changes when the store does.
 */
import { useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DepositState } from '../../model/records';
import { getDepositById } from '../../store/cacheSelectors';
import { analytics } from 'src/shared/analytics/analytics';
import { depositWithdrawEvent } from 'src/shared/analytics/growEvents';
import { Button, ButtonColor, ButtonSize, Colors, Icon, IconType, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import { jarCreation } from 'src/shared/testIds';
import type { PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { Popups } from '../shared/Popups';

const messages = {
  inProgress: {
    id: 'Grow.components.Grow.JarDescriptionActionsCeFi.inProgress',
    defaultMessage: 'Earnings are claimed when you empty the Jar',
  },
  closing: {
    id: 'Grow.components.Grow.JarDescriptionActionsCeFi.closing',
    defaultMessage: 'Your Jar is closing',
  },
  withdrawAction: {
    id: 'Grow.components.Grow.JarDescriptionActionsCeFi.withdrawAction',
    defaultMessage: 'Empty Jar',
  },
};

/** Tells how a legacy deposit pays, and offers to empty it once the server allows that. */
export function JarDescriptionActionsCeFi({ depositId }: { depositId: number }) {
  const { navigate } = useAppNavigation();
  // A deposit that the store does not hold gives undefined here, and the strip is then left out.
  const state = useAppSelector(getDepositById(depositId))?.state;
  // Links the note to the popup host. The closing notice renders neither, so the ref goes unused
  // there.
  const autoUnstake = useRef<PopupHandle>(null);
  if (!state) return null;

  if (state === DepositState.CLOSING_INITIATED) {
    return (
      <View style={[styles.strip, styles.row]}>
        <TextStyles.Footnote style={styles.text}>
          <FormattedMessage {...messages.closing} />
        </TextStyles.Footnote>
      </View>
    );
  }

  // Reached only from the button, which exists in WITHDRAWAL_ALLOWED alone; the press is tracked
  // before the screen changes.
  const withdraw = () => {
    analytics.trackEvent(depositWithdrawEvent.BUTTON_CLICKED, { deposit_id: depositId });
    navigate('CeFiJarWithdraw', { depositId });
  };
  return (
    <View style={styles.strip}>
      <TouchableOpacity role="button" onPress={() => autoUnstake.current?.present()} style={styles.row}>
        <TextStyles.Footnote style={styles.text}>
          <FormattedMessage {...messages.inProgress} />
        </TextStyles.Footnote>
        <Icon type={IconType.INFO} color={Colors.white60} />
      </TouchableOpacity>
      {state === DepositState.WITHDRAWAL_ALLOWED && (
        <Button
          size={ButtonSize.SMALL}
          color={ButtonColor.WHITE}
          onPress={withdraw}
          style={styles.button}
          testID={jarCreation.unstakeButton}
        >
          <FormattedMessage {...messages.withdrawAction} />
        </Button>
      )}
      <Popups autoUnstake={autoUnstake} />
    </View>
  );
}

/**
 * The closing notice merges strip and row on one view, while the other layout nests the row inside
 * the strip. A key set in both would clash in the notice, where row wins.
 */
const styles = StyleSheet.create({
  strip: { paddingHorizontal: rem(12), backgroundColor: Colors.darkPurple },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    minHeight: rem(44),
  },
  text: { flexShrink: 1, textAlign: 'center', color: Colors.white80 },
  button: { marginBottom: rem(12) },
});
