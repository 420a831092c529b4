/*
 * Renders the heading above one day of trade history. The section's title is turned into a moment,
 * which is shown as "Today", "Yesterday" or a formatted date.
 */
import { isToday, isYesterday } from 'date-fns';
import { FormattedDate, FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { TextStyles, rem } from 'src/shared/design';
import { useDay } from 'src/shared/hooks/useDay';
import { getMoment } from '../../../store/feed/daySections';
import type { FeedSection, TradeHistoryItem } from '../../../store/feed/types';

const messages = {
  today: { id: 'Portfolio.components.Trade.History.SectionHeader.today', defaultMessage: 'Today' },
  yesterday: {
    id: 'Portfolio.components.Trade.History.SectionHeader.yesterday',
    defaultMessage: 'Yesterday',
  },
};

/** The day of a section. */
export function SectionHeader({ section }: { section: FeedSection<TradeHistoryItem> }) {
  // The result is not used. The words below depend on the clock at the time of rendering, so a
  // heading that stays on screen past midnight needs a new render to remain right.
  useDay();
  const moment = getMoment({ timestamp: section.title });
  // With neither match this is undefined, and the heading falls back to day, short month and year.
  const known = isToday(moment) ? messages.today : isYesterday(moment) ? messages.yesterday : undefined;
  return (
    <TextStyles.CalloutM.Plain role="heading" style={styles.header}>
      {known ? (
        <FormattedMessage {...known} />
      ) : (
        <FormattedDate value={moment} day="numeric" month="short" year="numeric" />
      )}
    </TextStyles.CalloutM.Plain>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: rem(12), paddingBottom: rem(8), paddingHorizontal: rem(16) },
});
