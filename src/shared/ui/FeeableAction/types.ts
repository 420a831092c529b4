import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Entity } from 'src/shared/relayer/entityTypes';
import type { Quote } from 'src/shared/relayer/metaApi';
import type { RunCallbacks } from 'src/shared/relayer/runQuote';
import type { DecimalValue, UnitsBN, UnitsValue } from 'src/utils/decimal';
import type { ShowToast } from './Toast/types';

/** What a quote costs: its fee, and everything that it moves, the fee included. */
export interface QuoteAmounts {
  gas: UnitsBN;
  total: UnitsBN;
}

/** How a feature shapes the widget. */
export interface FeeableActionConfigs {
  /** Label of the swipe control. */
  renderActive?: (amounts: QuoteAmounts) => ReactNode;
  /** Stands in place of the swipe control while the action is inactive. */
  renderInactive?: (amounts: QuoteAmounts) => ReactNode;
  /** Stands in place of the top-up button while the balance is short. */
  renderTopUp?: (amounts: QuoteAmounts) => ReactNode;
  /** The widget stands as during its run: the feature is about to show how that has ended. */
  isBusy?: boolean;
  /** The action can't run now. */
  isInactive?: (amounts: QuoteAmounts) => boolean;
  shouldHideGasAndTotalForTopUp?: (amounts: QuoteAmounts) => boolean;
  /**
   * What the screen says that this costs, without the relayer's fee. A quote that moves another amount can't be paid: it is
   * asked for again, and the feature is told.
   */
  price?: UnitsValue;
  /** Whether a quote does exactly what the screen says. Another one can't be paid. */
  isExpected?: (quote: Quote) => boolean;
  /** A pending sequence was cancelled: the feature gives its entity type a new quote id. */
  regenerateQuoteId?: () => void;
  /** What counts as available besides the balance. */
  additionalBalance?: DecimalValue;
  /** Counts what each transaction moves on the shown balance at once. */
  shouldUpdateBalanceImmediately?: boolean;
}

export interface FeeableActionCallbacks extends RunCallbacks {
  /** No quote is asked for before this has succeeded. */
  onQuoteBeforeLoaded?: () => Promise<unknown>;
  /** `entity` is there when the server has made one: the feature goes on with that and with the quote's id. */
  onQuoteLoaded?: (quote: Quote, entity?: Entity) => void;
  onLoadQuoteFailed?: (error: unknown) => void;
  /** The screen's price may be an old one: the feature reads it again. */
  onPriceDiffers?: () => void;
}

export interface FeeableActionProps {
  /** The quote's id; also the widget's key, so that a new id begins anew. */
  id: string;
  entity: Entity;
  configs?: FeeableActionConfigs;
  callbacks?: FeeableActionCallbacks;
  style?: StyleProp<ViewStyle>;
}

/**
 * What the engine gives the view of a quote. Views read the rest from hooks: `useDeserialization` (fee and total),
 * `useBalances` (whether the balance covers the quote), `useMetaTransactions` (pending sequence, compact, discounts),
 * `useDebug`, `getAdState(quote.id)`.
 */
export interface QuoteViewProps {
  quote: Quote;
  entity: Entity;
  /** The sequence of the run in progress. */
  transactionId?: string;
  /** A run or a cancellation is under way: no control may start anything. */
  loading?: boolean;
  configs?: FeeableActionConfigs;
  /** Shows a notice at the top edge of the widget. */
  onShowToast: ShowToast;
  /** Pays the quote. Only the user's swipe calls it. */
  onSwipe: () => void;
  /** Cancels the pending sequence. */
  onCancel: () => void;
  /** An ad has ended or was given up: the fee may have changed. */
  onAdClose: () => void;
}
