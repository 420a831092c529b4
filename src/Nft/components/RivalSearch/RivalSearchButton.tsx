/*
 * Draws one of three faces, picked by `contentState`: a swipe control with the stake, a notice
 * with a spinner, or a notice with a check mark. The swipe does nothing here but call `onConfirm`,
 * so the next face appears once the parent passes another state. The countdown lives in a child of
 * the spinner's notice, and so its hook is mounted just while that face is shown.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useSecondsUntil } from 'src/shared/hooks/useSecondsUntil';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';
import { SwipeableButton } from 'src/shared/ui/Swipeable/SwipeableButton';
import { BattleCoinLogoIcon } from '../shared/BattleCoinLogoIcon';
import { RivalSearchContentState as State } from './states';

/**
 * In `battleCoins` the skeleton `::.##` allows up to two decimals and adds no zeros: in English
 * 12.5 reads "12.5" and 12 reads "12".
 */
const messages = {
  swipeButtonTitle: {
    id: 'Nft.components.RivalSearch.RivalSearchButton.swipeButtonTitle',
    defaultMessage: 'Search for rival',
  },
  loadingButtonTitle: {
    id: 'Nft.components.RivalSearch.RivalSearchButton.loadingButtonTitle',
    defaultMessage: 'Searching for rival...',
  },
  loadingButtonTitleWithCountdown: {
    id: 'Nft.components.RivalSearch.RivalSearchButton.loadingButtonTitleWithCountdown',
    defaultMessage: 'Searching for rival... ({seconds}s)',
  },
  readyButtonTitle: {
    id: 'Nft.components.RivalSearch.RivalSearchButton.readyButtonTitle',
    defaultMessage: 'Rival found, get ready!',
  },
  battleCoins: {
    id: 'Nft.components.RivalSearch.RivalSearchButton.battleCoins',
    defaultMessage: '{amount, number, ::.##}',
  },
};

interface Props {
  /**
   * Decides the face alone. `amount` counts in the first face, `searchExpiresAt` in the second.
   */
  contentState: State;
  /** The stake. */
  amount: number;
  /** In Unix seconds. */
  searchExpiresAt?: number;
  onConfirm: () => void;
}

/** Starts the search by a swipe, and then tells how it goes. */
export function RivalSearchButton({ contentState, amount, searchExpiresAt, onConfirm }: Props) {
  // A stake of 0 leaves just the title. The test is written as `amount > 0` since a bare `amount
  // &&` would put the number 0 into a View, where React Native takes no raw text.
  if (contentState === State.INITIAL) {
    return (
      <SwipeableButton onSwipe={onConfirm}>
        <View style={styles.label}>
          <TextStyles.CalloutL style={styles.swipe}>
            <FormattedMessage {...messages.swipeButtonTitle} />
          </TextStyles.CalloutL>
          {amount > 0 && (
            <>
              <BattleCoinLogoIcon width={rem(16)} height={rem(16)} />
              <TextStyles.CalloutL>
                <FormattedMessage {...messages.battleCoins} values={{ amount }} />
              </TextStyles.CalloutL>
            </>
          )}
        </View>
      </SwipeableButton>
    );
  }
  // Tested by equality, not by order: CANCELLED has the highest value of the enum, and a test for
  // "at least OPPONENT_FOUND" would tell of a rival after a cancelled search.
  if (contentState === State.OPPONENT_SEARCHING || contentState === State.CANCELLED) {
    return (
      <Notice icon={<Loading size={32} />}>
        <Searching expiresAt={searchExpiresAt} />
      </Notice>
    );
  }
  // Takes the states that are left: OPPONENT_FOUND, OPPONENT_NFT_LOADED and BATTLE_CREATED. A
  // member added to the enum would land here too.
  return (
    <Notice icon={<CheckIcon />}>
      <FormattedMessage {...messages.readyButtonTitle} />
    </Notice>
  );
}

function Searching({ expiresAt }: { expiresAt?: number }) {
  // Called before `expiresAt` is tested, because hooks must run in the same order at each render.
  // Without an end the result goes unused.
  const seconds = useSecondsUntil(expiresAt);
  return expiresAt === undefined ? (
    <FormattedMessage {...messages.loadingButtonTitle} />
  ) : (
    <FormattedMessage {...messages.loadingButtonTitleWithCountdown} values={{ seconds }} />
  );
}

const Notice = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <View aria-live="polite" style={styles.notice}>
    {icon}
    <TextStyles.CalloutL style={styles.text}>{children}</TextStyles.CalloutL>
  </View>
);

const CheckIcon = () => (
  <ScalableSvg size={[24, 24]}>
    <Path
      fillRule="evenodd"
      fill={Colors.tealGreen}
      d="M12 2A10 10 0 1 0 12 22A10 10 0 1 0 12 2ZM10.6 16.4L6.4 12.2L7.9 10.7L10.6 13.4L16.1 7.9L17.6 9.4Z"
    />
  </ScalableSvg>
);

/**
 * `tabular-nums` gives the digits one width, so the centred line doesn't shift at each second.
 */
const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rem(6) },
  swipe: { flexShrink: 1, color: Colors.white60, textAlign: 'center' },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    height: rem(60),
    paddingHorizontal: rem(16),
    borderRadius: rem(12),
    backgroundColor: Colors.white10,
  },
  text: { flexShrink: 1, fontVariant: ['tabular-nums'] },
});
