import type { LeagueEntry } from '../../../src/Nft/store/records';
import { forUser } from '../../wallet/endpoints';
import { DAY } from '../../world/time';
import type { World } from '../../world/World';
import { featsOf } from './arenas';
import { legsOf } from './legs';
import { playerOf } from './players';

const names =
  'Marisol Tomasz Amara Kenji Lucía Henrik Priya Mateo Zofia Idris Noor Felix Chiara Dmitri Aiko Samuel Greta Omar'.split(
    ' ',
  );
const pictures = ['gold_up', 'neon', 'mint_up', 'neon_up', 'gold', 'mint'];
/** How many are shown of the top. Below them a player sees the neighbours. */
const TOP = 10;

/** Who has won how often in a period that a day's wins grow with. */
function rank(world: World, accountId: string, origin: string, days: number): LeagueEntry[] {
  const player = playerOf(world, accountId);
  const since = world.clock.now() - days * DAY;
  const others = names.map((name, index) => ({
    player_id: `player-league-${index}`,
    player_username: name,
    player_avatar_url: null,
    player_legs_url: `${origin}/files/legs/${pictures[index % pictures.length]}.webp`,
    wins: Math.round((26 / (index + 1.4) + 1) * days ** 0.8),
  }));
  const own = {
    player_id: player.id,
    player_username: player.username,
    player_avatar_url: player.avatar_url,
    player_legs_url: `${origin}/files/${legsOf(world, accountId)[0]?.url ?? 'legs/mint.webp'}`,
    wins: featsOf(world, accountId).victories.filter((time) => time > since).length,
  };
  const all = [...others, ...(own.wins > 0 ? [own] : [])]
    .sort((one, other) => other.wins - one.wins)
    .map((entry, index) => ({ ...entry, position: index + 1 }));
  const place = all.findIndex(({ player_id }) => player_id === player.id);
  return all.filter((_entry, index) => index < TOP || (place >= TOP && Math.abs(index - place) <= 1));
}

export const leagueEndpoints = [
  forUser('GET leagues/daily_rankings', ({ world, user, origin }) => rank(world, user.account_id, origin, 1)),
  forUser('GET leagues/weekly_rankings', ({ world, user, origin }) =>
    rank(world, user.account_id, origin, 7),
  ),
  forUser('GET leagues/monthly_rankings', ({ world, user, origin }) =>
    rank(world, user.account_id, origin, 30),
  ),
];
