import { getIsRavovozodConnected } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { DisabledMintingRate } from './DisabledMintingRate';
import { MintingRate } from './MintingRate';
import type { Covering } from './RateCarousel';

/** The rate, or why there is none for this user. @shared */
export const MintingPill = (props: Covering) =>
  useAppSelector(getIsRavovozodConnected) ? <MintingRate {...props} /> : <DisabledMintingRate />;
