/*
 * Lists invitations as cards and clears the mark for received updates whenever the tab gains
 * focus. The type of an item decides whether its card can be pressed and what the press opens.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { TouchableOpacity } from 'react-native';
import { useAppDispatch } from 'src/shared/store/hooks';
import { CardType } from '../../friends/cards';
import type { InvitationCardItem } from '../../hooks/useBattlesLog';
import { nftGameActions } from '../../store/nftGameSlice';
import { BattleChallengesCard } from './BattleChallengesCard';
import { BattleList } from './BattleList';

interface Props {
  items: InvitationCardItem[];
  onRefresh: () => Promise<unknown>;
}

/** What friends have sent. */
export function BattleChallengesReceivedTab({ items, onRefresh }: Props) {
  const dispatch = useAppDispatch();
  // The stable callback matters, because useFocusEffect runs again when it gets a new function
  // while focused. The void keeps the dispatch result from being returned, where it would be taken
  // for a cleanup.
  useFocusEffect(
    useCallback(() => void dispatch(nftGameActions.setHasReceivedBattlesUpdates(false)), [dispatch]),
  );

  return (
    <BattleList isEmpty={items.length === 0} onRefresh={onRefresh}>
      {items.map((item) => {
        const presses = {
          [CardType.INVITED]: item.onShowInvitation,
          [CardType.SEE_RESULTS]: item.onShowResults,
        };
        // The cast opens the table to every card type: a type without an entry yields undefined,
        // which disables the touch and removes the button role.
        const onPress = (presses as Partial<Record<CardType, () => void>>)[item.type];
        return (
          <TouchableOpacity
            key={item.id}
            role={onPress && 'button'}
            activeOpacity={0.7}
            disabled={!onPress}
            onPress={onPress}
          >
            <BattleChallengesCard item={item} player={item.player} />
          </TouchableOpacity>
        );
      })}
    </BattleList>
  );
}
