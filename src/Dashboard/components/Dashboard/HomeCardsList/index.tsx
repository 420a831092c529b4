import { memo } from 'react';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { DynamicHomeCardsList, type DeckProps } from './DynamicHomeCardsList';
import { HardcodedHomeCardsList } from './HardcodedHomeCardsList';

const screenBlocks = featureFlag('roziv_wallet_screen_blocks_enabled', false);

export const HomeCardsList = memo(function HomeCardsList(props: DeckProps) {
  return useFeatureFlag(screenBlocks) ? <DynamicHomeCardsList {...props} /> : <HardcodedHomeCardsList />;
});
