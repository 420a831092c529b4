/*
 * Shows the gas fee in the card of a NEAR transfer: it hands this card's texts to `NearFee` with
 * the estimate from `useBalance`, which is the same for any amount.
 */
import { useBalance } from '../useBalance';
import { NearFee } from './NearFee';

const messages = {
  title: { id: 'shared.ui.FeeableActionOnNear.GasFees.CompactContent.title', defaultMessage: 'Gas Fee' },
  amount: {
    id: 'shared.ui.FeeableActionOnNear.GasFees.CompactContent.amount',
    defaultMessage: '{amount, number, ::.######}',
  },
  fiatAmount: {
    id: 'shared.ui.FeeableActionOnNear.GasFees.CompactContent.fiatAmount',
    defaultMessage: '{amount, number, ::.######} USD',
  },
  near: { id: 'shared.ui.FeeableActionOnNear.GasFees.CompactContent.near', defaultMessage: 'NEAR' },
};

export const CompactContent = () => <NearFee {...messages} gasFee={useBalance().gasFee} />;
