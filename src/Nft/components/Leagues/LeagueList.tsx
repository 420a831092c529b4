/*
 * Lists the ranking of one period as scrolling rows and highlights the row of the current player.
 * Entries come from useGetLeague and are shown in the order they arrive, with nothing sorted here.
 * The space between two rows is normally blank, but three dots take its place where the ranking
 * first skips positions.
 */
import { FormattedMessage } from 'react-intl';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { useGetLeague, type Period } from '../../hooks/useGetLeague';
import { usePlayer } from '../../hooks/usePlayer';
import type { LeagueEntry } from '../../store/records';
import { WhiteInnerStyle } from '../Battle/avatarStyles';
import { PlayerAvatar } from '../Battle/PlayerAvatar';
import { Wins } from './Wins';

/**
 * Both numbers are grouped by locale and shown without fractions, so position 1234 reads #1,234 in
 * English.
 */
const messages = {
  number: { id: 'Nft.components.Leagues.LeagueList.number', defaultMessage: '#{value, number, ::.}' },
  wins: { id: 'Nft.components.Leagues.LeagueList.wins', defaultMessage: '{value, number, ::.} <g>wins</g>' },
};

/** The entry after which places are left out: only the first such gap is marked. */
const findGap = (entries: LeagueEntry[]): LeagueEntry | undefined =>
  entries.find((entry, index) => (entries[index + 1]?.position ?? 0) - entry.position > 1);

/** The ranking of a period, with the player's own place marked. */
export function LeagueList({ type, testID }: { type: Period; testID?: string }) {
  // Undefined while there is no player, in which case no row is marked as own.
  const playerId = usePlayer()?.id;
  // Added to the list's bottom padding so that the last row can scroll clear of the system's
  // bottom inset.
  const { bottom } = useSafeAreaInsets();
  const { data: entries } = useGetLeague(type);
  // Has to stay below the hooks, which must run in the same order on every render. An empty
  // ranking passes this check and gives a list without rows.
  if (!entries) return null;
  // With positions 1, 2, 3, 57, 58 this is the entry at 3, since 57 - 3 is more than 1. Equal
  // positions differ by 0 and make no gap, and the last entry never counts because its absent
  // neighbour is taken as 0. The separator compares by identity, so the result must be an object
  // from this same array.
  const gap = findGap(entries);
  return (
    <FlatList
      data={entries}
      keyExtractor={({ player_id }) => player_id}
      renderItem={({ item }) => <Row entry={item} isOwn={item.player_id === playerId} />}
      ItemSeparatorComponent={({ leadingItem }: { leadingItem?: LeagueEntry }) =>
        leadingItem === gap ? <Dots /> : <View style={styles.space} />
      }
      contentContainerStyle={[styles.list, { paddingBottom: rem(16) + bottom }]}
      testID={testID}
    />
  );
}

/**
 * The row's test ID is the username, so tests can find a player's row directly. The own style
 * comes second in the array and thereby overrides the border and background of an ordinary row.
 */
const Row = ({ entry, isOwn }: { entry: LeagueEntry; isOwn: boolean }) => (
  <View style={[styles.row, isOwn && styles.own]} testID={entry.player_username}>
    <TextStyles.CalloutL style={styles.position} testID={heroScreen.numberText}>
      <FormattedMessage {...messages.number} values={{ value: entry.position }} />
    </TextStyles.CalloutL>
    <PlayerAvatar
      player={{
        username: entry.player_username,
        first_name: '',
        avatar_url: entry.player_avatar_url,
      }}
      size={rem(40)}
      gradientStyle={WhiteInnerStyle}
    />
    <View style={styles.texts}>
      <TextStyles.BodyM numberOfLines={1} testID={heroScreen.username}>
        {entry.player_username}
      </TextStyles.BodyM>
      <Wins message={messages.wins} value={entry.wins} />
    </View>
  </View>
);

/**
 * Stands in for the blank space rather than adding to it, and is taller because of its own
 * padding.
 */
const Dots = () => (
  <View style={styles.dots}>
    {[0, 1, 2].map((dot) => (
      <View key={dot} style={styles.dot} />
    ))}
  </View>
);

/**
 * The position has a minimum width, so names line up behind short numbers while a longer number
 * can still widen its column.
 */
const styles = StyleSheet.create({
  list: { padding: rem(16) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    paddingVertical: rem(8),
    paddingHorizontal: rem(16),
    borderWidth: 1,
    borderRadius: rem(12),
    borderColor: Colors.white10,
    backgroundColor: Colors.white5,
  },
  own: { borderColor: Colors.white60, backgroundColor: Colors.white10 },
  position: { minWidth: rem(38) },
  texts: { flex: 1 },
  space: { height: rem(8) },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: rem(6), paddingVertical: rem(12) },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: Colors.white60 },
});
