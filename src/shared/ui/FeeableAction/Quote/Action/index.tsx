/*
 * Chooses the one control that fits the state of a quote, by a chain of early returns whose order
 * is the rule: cancel, wait, read the balance again, top up, explain a refusal, swipe. The amounts
 * derived from the quote go to the feature's config functions, which may replace the top-up
 * control, the reason and the swipe label. Swipes and cancellations are only reported upwards,
 * where FeeableActionComponent runs them one at a time.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { memo } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { loader18Light } from 'assets/lottie/loader18Light';
import { Animation } from 'platform/animation';
import { Button, ButtonBorderRadius, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { useMetaTransactions } from 'src/shared/relayer/useMetaTransactions';
import { jarCreation } from 'src/shared/testIds/jarCreation';
import { Accessory } from '../../../Accessory';
import { UnreadAction } from '../../../Unread';
import type { QuoteViewProps } from '../../types';
import { BALANCE_DECIMAL_PLACES, useBalances } from '../../useBalances';
import { useQuoteAmounts } from '../useQuoteAmounts';
import { useRises } from '../useRises';

const messages = {
  total: { id: 'shared.ui.FeeableAction.Quote.Action.index.total', defaultMessage: 'Swipe to proceed' },
  cancel: {
    id: 'shared.ui.FeeableAction.Quote.Action.index.cancel',
    defaultMessage: 'Cancel pending transaction',
  },
  topup: { id: 'shared.ui.FeeableAction.Quote.Action.index.topup', defaultMessage: 'Top up to pay gas fee' },
};

type Props = Pick<QuoteViewProps, 'quote' | 'loading' | 'configs' | 'onSwipe' | 'onCancel'>;

/** The one thing that the user can do now about a quote. What is pending comes first: nobody should pay twice. */
export const Action = memo(function Action({ quote, loading = false, configs, onSwipe, onCancel }: Props) {
  const { pending } = useMetaTransactions();
  const { reading, isAvailableForQuote } = useBalances(BALANCE_DECIMAL_PLACES, configs);
  const amounts = useQuoteAmounts(quote);
  // A swipe that began at a lower total starts over.
  const rises = useRises(amounts.total);

  // Stands before the loading check so that the cancel button stays in place and shows the
  // progress itself. The hooks above must all run before this first return, as React needs the
  // same hooks on each draw.
  if (pending.transaction) return <Cancel loading={loading} onPress={onCancel} />;
  if (loading) return <ActionLoader />;
  // Without a known balance it can't be told whether the quote is affordable, so neither topping
  // up nor paying is offered yet.
  if (!reading.isKnown) return <UnreadAction reading={reading} />;
  // A feature's function may return null or undefined to get the usual top-up button.
  if (!isAvailableForQuote(quote)) return configs?.renderTopUp?.(amounts) ?? <TopUp />;

  const isInactive = configs?.isInactive?.(amounts) ?? false;
  // False while the action is active. An inactive action without a reason gets past the next check
  // and ends as a disabled swipe control.
  const reason = isInactive && configs?.renderInactive?.(amounts);
  if (reason) {
    return (
      <View style={[styles.panel, styles.inactive]}>
        <TextStyles.CalloutL style={styles.reason}>{reason}</TextStyles.CalloutL>
      </View>
    );
  }

  // A changed key makes React mount a new control, which drops a half-finished swipe.
  return (
    <Accessory.Swipeable
      key={rises}
      testID={jarCreation.metaSwipeable}
      disabled={isInactive}
      onSwipe={onSwipe}
    >
      {configs?.renderActive?.(amounts) ?? <FormattedMessage {...messages.total} />}
    </Accessory.Swipeable>
  );
});

/**
 * Disabled as well as loading, so that a second press can't ask for another cancellation.
 */
const Cancel = ({ loading, onPress }: { loading: boolean; onPress: () => void }) => (
  <Button
    color={ButtonColor.SEMIWHITE}
    borderRadius={ButtonBorderRadius.ROUNDED_12}
    loading={loading}
    disabled={loading}
    onPress={onPress}
  >
    <FormattedMessage {...messages.cancel} />
  </Button>
);

/**
 * The role and the busy flag tell screen readers of the wait, which the animation alone would not.
 */
export const ActionLoader = () => (
  <View style={[styles.panel, styles.loader]} role="progressbar" aria-busy>
    <Animation source={loader18Light} autoPlay loop style={styles.dots} />
  </View>
);

interface TopUpProps {
  label?: MessageDescriptor;
  /** Puts away a sheet that would lie over the one for topping up. */
  onLeave?: () => void;
}

export function TopUp({ label = messages.topup, onLeave }: TopUpProps) {
  // With this general type the compiler accepts any route name, so renaming the TopUp route would
  // break the button only at run time.
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const open = () => {
    // Comes before the navigation, so that the sheet is already told to close when the other one
    // opens.
    onLeave?.();
    navigation.navigate('TopUp');
  };
  return (
    <Button color={ButtonColor.WHITE} borderRadius={ButtonBorderRadius.ROUNDED_12} onPress={open}>
      <FormattedMessage {...label} />
    </Button>
  );
}

const styles = StyleSheet.create({
  // The panel is as high as the swipe control that it stands in for.
  panel: { minHeight: rem(60), borderRadius: rem(12), alignItems: 'center', justifyContent: 'center' },
  inactive: { padding: rem(12), backgroundColor: Colors.red30 },
  reason: { textAlign: 'center' },
  loader: { backgroundColor: Colors.mediumPurple60 },
  dots: { width: rem(70), height: rem(30) },
});
