/*
 * Chooses between the server's card order and the app's own by a feature flag, and tells the
 * pictures inside whether the start is over. Only the server's list takes isUnfolded, since the
 * other doesn't fold.
 */
import { memo, type ReactNode } from 'react';
import { LoadsAhead } from 'platform/picture/LoadsAhead';
import { useIsAfterStart } from 'src/shared/afterStart';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { DynamicHomeCardsList, type DeckProps } from './DynamicHomeCardsList';
import { HardcodedHomeCardsList } from './HardcodedHomeCardsList';

/**
 * The default of false means the app's own order.
 */
const screenBlocks = featureFlag('roziv_wallet_screen_blocks_enabled', false);

export const HomeCardsList = memo(function HomeCardsList(props: DeckProps) {
  return (
    <PicturesAfterStart>
      {useFeatureFlag(screenBlocks) ? <DynamicHomeCardsList {...props} /> : <HardcodedHomeCardsList />}
    </PicturesAfterStart>
  );
});

/** A picture that comes during a scroll shows late, and costs a frame. */
const PicturesAfterStart = ({ children }: { children: ReactNode }) => (
  <LoadsAhead value={useIsAfterStart()}>{children}</LoadsAhead>
);
