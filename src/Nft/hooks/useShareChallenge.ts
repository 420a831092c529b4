import { shareText } from 'platform/share';
import type { Challenge } from '../store/records';
import { usePlayer } from './usePlayer';

/** Invites friends to a battle, over whatever the phone can share with. */
export function useShareChallenge() {
  const name = usePlayer()?.username ?? 'Your friend';
  return ({ invitation_url }: Challenge) =>
    shareText(
      `${name} challenges you to a #RozivHero Battle! Do you have what it takes to win $ROZIV? ⚔️\n` +
        `Tap the link to play now!\n${invitation_url}`,
    );
}
