import { getAccount } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';

/** The account record of the signed-in user. */
export const useAccount = () => useAppSelector(getAccount);
