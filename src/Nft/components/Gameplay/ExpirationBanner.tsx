/*
 * Shows the minutes and seconds left in a battle, and tells the store when they run out. The
 * hook's remaining seconds feed both the displayed time and isOver, which swaps the title and
 * triggers the dispatch. The banner doesn't stop the run itself: it sets the game's status to
 * EXPIRED, and what follows from that is up to the readers of the store.
 */
import { useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, Icon, IconSize, IconType, rem, TextStyles } from 'src/shared/design';
import { useSecondsUntil } from 'src/shared/hooks/useSecondsUntil';
import { useAppDispatch } from 'src/shared/store/hooks';
import { splitDuration } from 'src/utils/splitDuration';
import { nftGameActions } from '../../store/nftGameSlice';
import { GameStatus } from '../../store/run';

const messages = {
  title: { id: 'Nft.components.Gameplay.ExpirationBanner.title', defaultMessage: 'Battle expires in' },
  expiredTitle: {
    id: 'Nft.components.Gameplay.ExpirationBanner.expiredTitle',
    defaultMessage: 'Battle has expired',
  },
  timeFormat: {
    id: 'Nft.components.Gameplay.ExpirationBanner.timeFormat',
    defaultMessage: '{minutes}m{s}{seconds}s',
  },
};

interface Props {
  /** In Unix seconds. */
  expiresAt: number;
  style?: StyleProp<ViewStyle>;
}

/** Counts down to the battle's deadline, and ends a run that has stopped when that comes. */
export function ExpirationBanner({ expiresAt, style }: Props) {
  const dispatch = useAppDispatch();
  const left = useSecondsUntil(expiresAt);
  // Tests for exactly 0, so it counts on the hook to stop there and not to run on below it.
  const isOver = left === 0;
  // Depends on the flag and not on the seconds, so it doesn't run again at each tick. A banner
  // mounted with no time left dispatches right after its first render. Should the deadline move
  // later, isOver turns false, but the status isn't set back from here.
  useEffect(() => {
    if (isOver) dispatch(nftGameActions.setGameStatus(GameStatus.EXPIRED));
  }, [dispatch, isOver]);

  const { minutes, seconds } = splitDuration(left);
  return (
    <View style={[styles.banner, style]}>
      <View style={styles.title}>
        <TextStyles.FootnoteCaps style={styles.titleText}>
          <FormattedMessage {...(isOver ? messages.expiredTitle : messages.title)} />
        </TextStyles.FootnoteCaps>
      </View>
      <View style={styles.time}>
        <Icon type={IconType.STOPWATCH} size={IconSize.SMALL} color={Colors.white} />
        <TextStyles.TitleS role="timer" style={TextStyles.MonoMediumFont}>
          <FormattedMessage
            {...messages.timeFormat}
            values={{
              minutes,
              seconds,
              s: <TextStyles.TitleS style={styles.separator}>{' : '}</TextStyles.TitleS>,
            }}
          />
        </TextStyles.TitleS>
      </View>
    </View>
  );
}

/**
 * The title and the time have backgrounds of their own, so the banner clips them to its round
 * corners.
 */
const styles = StyleSheet.create({
  banner: { alignSelf: 'stretch', borderRadius: rem(16), overflow: 'hidden' },
  title: { padding: rem(8), backgroundColor: Colors.white10 },
  titleText: { textAlign: 'center' },
  time: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    padding: rem(12),
    backgroundColor: 'rgba(10, 5, 28, 0.6)',
  },
  separator: { color: Colors.white30 },
});
