/*
 * Lays out a gradient-framed row with a title and subtitle on one side and at most one control on
 * the other. Both possible controls run the same `action`, so without it the toast is text alone.
 * `showClose` decides which control is drawn: the cross rules out the button even when
 * `buttonText` is given.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { touchReach } from 'libs/design-kit/touchReach';
import {
  Button,
  ButtonColor,
  ButtonSize,
  ButtonType,
  Colors,
  Icon,
  IconType,
  TextStyles,
  rem,
} from 'src/shared/design';
import { general } from 'src/shared/testIds';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';

const messages = {
  close: { id: 'Learn.components.SummaryV2.ActionToast.close', defaultMessage: 'Close' },
};

interface Props {
  title: ReactNode;
  subtitle: ReactNode;
  buttonText?: ReactNode;
  /**
   * Run by the cross and by the button alike. With `buttonText` but no `action`, no button is
   * drawn.
   */
  action?: () => void;
  /** A cross stands in the button's place. */
  showClose?: boolean;
}

export function ActionToast({ title, subtitle, buttonText, action, showClose = false }: Props) {
  // `aria-label` takes a plain string, so the label is formatted here rather than rendered as a
  // message element.
  const { formatMessage } = useIntl();
  return (
    <GradientBorderedView
      colors={['#44D8EF', '#B81FFF']}
      startPoint={leftMiddle}
      endPoint={rightMiddle}
      borderRadius={16}
      style={styles.card}
      testID={general.toastContainer}
    >
      <View style={styles.texts}>
        <TextStyles.CalloutL>{title}</TextStyles.CalloutL>
        <TextStyles.Footnote style={styles.subtitle}>{subtitle}</TextStyles.Footnote>
      </View>
      {showClose && action && (
        <TouchableOpacity
          role="button"
          aria-label={formatMessage(messages.close)}
          onPress={action}
          style={touchReach(rem(14))}
        >
          <Icon type={IconType.CROSS} />
        </TouchableOpacity>
      )}
      {!showClose && buttonText && action && (
        <Button
          type={ButtonType.SECONDARY}
          size={ButtonSize.SMALL}
          color={ButtonColor.SEMIWHITE}
          onPress={action}
        >
          {buttonText}
        </Button>
      )}
    </GradientBorderedView>
  );
}

/**
 * `flex: 1` gives the texts the width that is left over, so long ones wrap and the control keeps
 * its place at the end of the row.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(14),
    borderWidth: 1,
    backgroundColor: '#160B2C',
    boxShadow: `0 8px 24px ${Colors.black30}`,
  },
  texts: { flex: 1 },
  subtitle: { color: Colors.white60 },
});
