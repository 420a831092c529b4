import { getAccount } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';

export const useIsTelegramConnected = (): boolean =>
  useAppSelector((state) => Boolean(getAccount(state)?.current_user_telegram_account));
