/*
 * Hands the shared fee component the wording for a swap's gas fee.
 */
import { NearFee } from 'src/shared/ui/FeeableActionOnNear/GasFees/NearFee';

/**
 * Spread as props, so these keys must match the names `NearFee` takes. At most six decimals show:
 * 0.00123456 reads 0.001235 in English.
 */
const messages = {
  title: {
    id: 'Portfolio.components.RefFinance.NearSwap.GasFees.CompactContent.title',
    defaultMessage: 'Gas Fee',
  },
  amount: {
    id: 'Portfolio.components.RefFinance.NearSwap.GasFees.CompactContent.amount',
    defaultMessage: '{amount, number, ::.######}',
  },
  fiatAmount: {
    id: 'Portfolio.components.RefFinance.NearSwap.GasFees.CompactContent.fiatAmount',
    defaultMessage: '{amount, number, ::.######} USD',
  },
  near: {
    id: 'Portfolio.components.RefFinance.NearSwap.GasFees.CompactContent.near',
    defaultMessage: 'NEAR',
  },
};

export const CompactContent = ({ gasFee }: { gasFee: string }) => <NearFee {...messages} gasFee={gasFee} />;
