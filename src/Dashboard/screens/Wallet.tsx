import { TextStyles } from 'src/shared/design';
import { useAccount } from 'src/shared/hooks/useAccount';

export function Wallet() {
  return <TextStyles.BodyM>{useAccount()?.account_id}</TextStyles.BodyM>;
}
