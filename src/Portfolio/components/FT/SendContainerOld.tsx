/*
 * Lists the recipient's address, the receipt and the NEAR label for a transfer, looking up the
 * token only for its icon.
 */
import type { TransferAmount } from 'src/utils/transferAmount';
import { useToken } from '../../hooks/useTokensData';
import { StepBody } from '../Send/StepBody';
import { AddressRow } from './AddressRow';
import { NearLabel } from './NearLabel';
import { ReceiptRow } from './ReceiptRow';

interface Props {
  address: string;
  amount: TransferAmount;
  selectedToken: string;
}

/** The summary of a direct transfer. */
export function SendContainerOld({ address, amount, selectedToken }: Props) {
  // May be undefined, hence the optional access below: the address row then gets no icon, and the
  // other rows still show.
  const token = useToken(selectedToken);
  return (
    <StepBody>
      <AddressRow address={address} iconUrl={token?.iconUrl} />
      <ReceiptRow amount={amount} selectedToken={selectedToken} />
      <NearLabel extended />
    </StepBody>
  );
}
