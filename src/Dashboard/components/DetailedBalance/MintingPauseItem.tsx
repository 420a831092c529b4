/*
 * Renders the feed's card for a minting pause, with a fixed amount of +0, an explanation and a
 * button to the FAQ. The feed item serves only to identify the pause in analytics; the texts don't
 * depend on it. The FAQ address comes from the internal links at render time. Viewing the card and
 * pressing its button are tracked under the same id, so the two events can be matched.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import type { FeedItem } from 'src/Portfolio/store/feed/types';
import { analytics } from 'src/shared/analytics/analytics';
import { detailedEvent } from 'src/shared/analytics/detailedEvents';
import { ButtonColor, ButtonSize, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { openUrl } from 'src/shared/links/openUrl';
import { AnimatedButton } from 'src/shared/ui/AnimatedButton/AnimatedButton';
import { MintingPauseIcon } from './transactionIcons';

/**
 * The amount is fixed text, not a formatted number, since a pause by definition mints nothing.
 */
const messages = {
  heading: {
    id: 'Dashboard.components.DetailedBalance.MintingPauseItem.heading',
    defaultMessage: 'Minting paused',
  },
  amount: {
    id: 'Dashboard.components.DetailedBalance.MintingPauseItem.amount',
    defaultMessage: '{roziv} +0',
  },
  title: {
    id: 'Dashboard.components.DetailedBalance.MintingPauseItem.title',
    defaultMessage: 'What does it mean?',
  },
  subtitle: {
    id: 'Dashboard.components.DetailedBalance.MintingPauseItem.subtitle',
    defaultMessage:
      'Because you were away for over 60 days, we haven’t minted ROZIV for you. Make sure you open the Roziv Wallet at least once a month to keep minting!',
  },
  button: { id: 'Dashboard.components.DetailedBalance.MintingPauseItem.button', defaultMessage: 'Go to FAQ' },
};

/**
 * Shared by the outer and inner gradient, so that both run from the top start corner to the
 * opposite one and keep their first colour until 37% of the way. The const assertion keeps the
 * locations a tuple rather than a plain array of numbers.
 */
const diagonal = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 }, locations: [0.37, 1] } as const;

interface Props {
  mintingPauseItem: FeedItem<'minting_pause'>;
  style?: StyleProp<ViewStyle>;
}

/** Stands in the feed for a time in which nothing was minted. */
export function MintingPauseItem({ mintingPauseItem, style }: Props) {
  // The resource may be missing; the id is then undefined, and the card still renders and still
  // sends its events.
  const id = mintingPauseItem.resource?.id;
  const { miningPauseFaqLink } = useInternalLinks();
  // Sent once for each mounting of the card, so a list that unmounts and remounts its rows counts
  // a new view each time.
  useMount(() => analytics.trackEvent(detailedEvent.NOT_MINTING_CARD_VIEWED, { id }));

  // The press is tracked first, whether or not a link is available. Without a link nothing opens,
  // and void marks the promise of openUrl as deliberately not awaited.
  const openFaq = () => {
    analytics.trackEvent(detailedEvent.NOT_MINTING_CARD_CLICKED, { id });
    if (miningPauseFaqLink) void openUrl(miningPauseFaqLink);
  };

  // The caller's style goes on the outer View, apart from the card's own margins, so a caller can
  // offset those margins with negative ones. The inner gradient lies over the coloured one and
  // darkens it from fully transparent to 40% black.
  return (
    <View style={style}>
      <LinearGradient {...diagonal} colors={['#230C3B', '#9B0D4D']} style={styles.card}>
        <LinearGradient
          {...diagonal}
          colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.4)']}
          style={styles.content}
        >
          <View style={styles.header}>
            <MintingPauseIcon />
            <TextStyles.CalloutL style={styles.heading}>
              <FormattedMessage {...messages.heading} />
            </TextStyles.CalloutL>
            <TextStyles.TitleS>
              <FormattedMessage {...messages.amount} />
            </TextStyles.TitleS>
          </View>
          <TextStyles.CalloutM>
            <FormattedMessage {...messages.title} />
          </TextStyles.CalloutM>
          <TextStyles.Footnote style={styles.subtitle}>
            <FormattedMessage {...messages.subtitle} />
          </TextStyles.Footnote>
          <AnimatedButton
            type={ButtonType.SECONDARY}
            size={ButtonSize.SMALL}
            color={ButtonColor.WHITE}
            onPress={openFaq}
            style={styles.button}
          >
            <FormattedMessage {...messages.button} />
          </AnimatedButton>
        </LinearGradient>
      </LinearGradient>
    </View>
  );
}

/**
 * Clipping with overflow hidden makes the inner gradient follow the card's rounded corners. The
 * heading's flex takes the spare width of the header and so pushes the amount to the far end.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: rem(16), borderRadius: rem(16), overflow: 'hidden' },
  content: { padding: rem(16) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    marginBottom: rem(12),
    paddingBottom: rem(12),
    borderBottomWidth: 1,
    borderColor: Colors.white10,
  },
  heading: { flex: 1 },
  subtitle: { marginTop: rem(4), color: Colors.white60 },
  button: { alignSelf: 'flex-start', marginTop: rem(12) },
});
