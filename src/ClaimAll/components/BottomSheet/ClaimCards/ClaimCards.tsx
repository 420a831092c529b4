import { memo, useEffect, useRef, type ComponentType } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';
import { toListOffset, useCarousel } from 'platform/carousel';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { chunk } from 'src/shared/ui/chunk';
import { claimAllEvent } from '../../../events';
import { useClaimAllCards } from '../../../hooks/useClaimAllCards';
import { useKeptWhileClosing } from '../../../hooks/useKept';
import { getClaimableCards } from '../../../store/cardSelectors';
import type { ClaimingType } from '../../../store/claimings';
import { trackWithTotal } from '../../../store/claimSteps';
import { CARD_WIDTH } from './ClaimCard';
import type { SourceCardProps } from './ClaimCardConfig';
import { ClaimGameCard } from './ClaimGameCard';
import { ClaimJarsCard } from './ClaimJarsCard';
import { ClaimLessonsCard, ClaimQuestsCard, ClaimStepsCard, ClaimWheelCard } from './GuardedCards';

const messages = {
  claimCardsCount: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.ClaimCards.claimCardsCount',
    defaultMessage: '<bold>{count}/{total}</bold> earned',
  },
};

const GAP = rem(10);
const MARGIN = rem(16);

/** The server's list may name a type that came after this build. */
const cards = new Map<ClaimingType, ComponentType<SourceCardProps>>([
  ['STEPS', ClaimStepsCard],
  ['JARS', ClaimJarsCard],
  ['LESSONS', ClaimLessonsCard],
  ['QUESTS', ClaimQuestsCard],
  ['WHEEL', ClaimWheelCard],
  ['TG_GAME', ClaimGameCard],
]);

const bold = chunk(TextStyles.CalloutL, { color: Colors.white80 });

interface Props extends SourceCardProps {
  /** The row scrolls to it. */
  focusedCard?: ClaimingType;
}

/** One card for each source, side by side. */
export const ClaimCards = memo(function ClaimCards({ focusedCard, ...cardProps }: Props) {
  const dispatch = useAppDispatch();
  const types = useClaimAllCards();
  const count = useKeptWhileClosing(useAppSelector(getClaimableCards).length);
  const list = useRef<FlatList<ClaimingType>>(null);
  const carousel = useCarousel(list, {
    onSwiped: () => dispatch(trackWithTotal(claimAllEvent.SOURCES_SCROLL)),
  });
  const shown = types.filter((type) => cards.has(type));

  const position = focusedCard ? shown.indexOf(focusedCard) : -1;
  useEffect(() => {
    if (position >= 0) list.current?.scrollToOffset({ offset: toListOffset(position * (CARD_WIDTH + GAP)) });
  }, [position]);

  return (
    <View>
      <TextStyles.CalloutM style={[styles.faint, styles.count]}>
        <FormattedMessage {...messages.claimCardsCount} values={{ bold, count, total: types.length }} />
      </TextStyles.CalloutM>
      <FlatList
        ref={list}
        {...carousel}
        data={shown}
        initialNumToRender={shown.length}
        keyExtractor={(type) => type}
        renderItem={({ item }) => {
          const Card = cards.get(item)!;
          return (
            <View testID={`claimCard-${item}`}>
              <Card {...cardProps} />
            </View>
          );
        }}
        contentContainerStyle={styles.row}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  faint: { color: Colors.white80 },
  count: { marginHorizontal: MARGIN },
  // Leaves a burning card room to swell.
  row: { gap: GAP, paddingHorizontal: MARGIN, paddingVertical: rem(6) },
});
