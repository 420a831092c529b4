/*
 * Turns a feed section into its heading. A section that begins with a minting pause is titled by
 * the pause's dates; any other by the day of its timestamp, with words for today and yesterday.
 * The component is memoised, so it relies on useDay to render again when the day changes although
 * its section doesn't.
 */
import { isSameDay, isSameYear, isToday, isYesterday } from 'date-fns';
import { memo } from 'react';
import { useIntl, type IntlShape } from 'react-intl';
import { StyleSheet } from 'react-native';
import { getMoment } from 'src/Portfolio/store/feed/daySections';
import type { FeedItem, FeedSection } from 'src/Portfolio/store/feed/types';
import { TextStyles, rem } from 'src/shared/design';
import { useDay } from 'src/shared/hooks/useDay';
import { portfolioScreen } from 'src/shared/testIds';

const messages = {
  today: { id: 'Dashboard.components.DetailedBalance.SectionHeader.today', defaultMessage: 'Today' },
  yesterday: {
    id: 'Dashboard.components.DetailedBalance.SectionHeader.yesterday',
    defaultMessage: 'Yesterday',
  },
  mintingPausePeriod: {
    id: 'Dashboard.components.DetailedBalance.SectionHeader.mintingPausePeriod',
    defaultMessage: '{ dateFrom } - { dateTo }',
  },
};

/**
 * DAY leaves out the year for the start of a pause that ends in the same year, as in "Mar 3 - Mar
 * 5, 2025".
 */
const DAY = { day: 'numeric', month: 'short' } as const;
const DATE = { ...DAY, year: 'numeric' } as const;

/**
 * The times arrive in seconds and are turned into milliseconds. A missing end counts as now, so an
 * ongoing pause gets a later end date each day. A pause within one day gives a single date, and
 * one that crosses a year writes both years: "Dec 30, 2024 - Mar 10, 2025".
 */
function formatPause(intl: IntlShape, { resource }: FeedItem<'minting_pause'>): string {
  if (!resource) return '';
  const start = resource.started_at * 1000;
  const end = resource.ended_at ? resource.ended_at * 1000 : Date.now();
  const dateTo = intl.formatDate(end, DATE);
  if (isSameDay(start, end)) return dateTo;
  const dateFrom = intl.formatDate(start, isSameYear(start, end) ? DAY : DATE);
  return intl.formatMessage(messages.mintingPausePeriod, { dateFrom, dateTo });
}

/**
 * Only the first item is looked at. An empty section has none and falls through to the title,
 * which holds a timestamp rather than text to show.
 */
export function formatSectionTitle(intl: IntlShape, { title, data: [first] }: FeedSection<FeedItem>): string {
  if (first?.type === 'minting_pause') return formatPause(intl, first);
  const moment = getMoment({ timestamp: title });
  if (isToday(moment)) return intl.formatMessage(messages.today);
  return isYesterday(moment) ? intl.formatMessage(messages.yesterday) : intl.formatDate(moment, DATE);
}

/** The day of a section of the feed, or the time of the minting pause that it begins with. @shared */
export const SectionHeader = memo(function SectionHeader({ section }: { section: FeedSection<FeedItem> }) {
  // The result isn't used; the call is there for the re-render it brings. Without it "Today" would
  // stay on screen after midnight.
  useDay();
  return (
    <TextStyles.CalloutM.Plain role="heading" style={styles.header} testID={portfolioScreen.sectionHeader}>
      {formatSectionTitle(useIntl(), section)}
    </TextStyles.CalloutM.Plain>
  );
});

const styles = StyleSheet.create({
  header: { paddingTop: rem(12), paddingBottom: rem(8), paddingHorizontal: rem(16) },
});
