import { getIsRavovozodConnected } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { DisabledMintingRate } from './DisabledMintingRate';
import { MintingRate } from './MintingRate';

/** The rate, or why there is none for this user. @shared */
export const MintingPill = () =>
  useAppSelector(getIsRavovozodConnected) ? <MintingRate /> : <DisabledMintingRate />;
