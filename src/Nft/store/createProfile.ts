import type { BattlePlayer, RacerProfile } from './records';

/** The player's side, until a battle names it. */
export const createProfile = ({ player, nft }: Pick<BattlePlayer, 'player' | 'nft'>): RacerProfile => ({
  id: '',
  player_id: player.id,
  player_username: player.username,
  player_first_name: player.first_name,
  player_avatar_url: player.avatar_url,
  physical_steps: player.steps,
  legs_id: nft.id,
  legs_title: nft.title,
  legs_number: nft.number,
  legs_media_url: nft.url,
  legs_rarity: nft.rarity,
  legs_level: nft.level,
  legs_step_boost: nft.step_boost,
});
