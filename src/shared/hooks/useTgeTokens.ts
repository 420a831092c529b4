import { getAccount } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';

/** What was locked up for the user at the token's generation. */
export const useTgeTokens = () => useAppSelector((state) => getAccount(state)?.tge_tokens?.human);
