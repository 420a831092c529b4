/*
 * Shows either the warning or the hints in a scrolling card, with buttons on a bar that floats
 * over its foot. Which of the two appears depends on the hints in the store, not on local state.
 * Accepting the warning requests the hints and then reloads the quest; the popup turns to the
 * hints by itself when the store has them.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import { Button, ButtonColor, Colors, rem } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { popupShape } from 'src/shared/ui/PopupPresenter/PopupCard';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { getQuest, getQuestHints } from '../../../store/learnRequests';
import { getSelectedQuestContainer, getSelectedQuestContainerHints } from '../../../store/learnSelectors';
import { learnActions } from '../../../store/learnSlice';
import { isQuestHintsUsed } from '../../../store/questRules';
import { Caution } from './Caution';
import { Details } from './Details';

const messages = {
  action: { id: 'Learn.components.Quest.Hint.Popup.action', defaultMessage: 'I want to see the hints' },
  cancel: { id: 'Learn.components.Quest.Hint.Popup.cancel', defaultMessage: 'Cancel' },
  close: { id: 'Learn.components.Quest.Hint.Popup.close', defaultMessage: 'Close' },
};

/** A quest's hints. Reading them is what costs a part of the reward, so it warns first. */
export function Popup({ close }: PopupBodyProps) {
  const dispatch = useAppDispatch();
  const { width, height } = useFrameSize();
  const quest = useAppSelector(getSelectedQuestContainer)?.quest;
  const hints = useAppSelector(getSelectedQuestContainerHints);
  const [isLoading, setLoading] = useState(false);
  // The bar lies over the scrolled content, so its measured height becomes the padding below;
  // without that, the last lines would stay behind the buttons.
  const [bar, onBarLayout] = useOnLayout();
  // An empty list counts as no hints, so the warning and its button stay.
  const hasHints = hints !== undefined && hints.length > 0;

  // Requests the hints, reloads the quest, and requests the hints again if the first answer failed
  // but the quest says they were used. If they failed and weren't used, the flag stays unset and
  // the user can press again.
  const showHints = async () => {
    // Ignores presses while there is no quest or a request is under way.
    if (!quest || isLoading) return;
    const { id } = quest;
    setLoading(true);
    // A dispatched thunk resolves on failure too, so success is read from the action it returns,
    // and the loading state gets cleared at the end either way.
    const areRead = getQuestHints.fulfilled.match(await dispatch(getQuestHints({ id })));
    // Has to follow the hints request, because its answer tells whether that request used up the
    // hints.
    const answer = await dispatch(getQuest({ id }));
    // They cost as much when their answer was lost.
    const arePaid = !areRead && getQuest.fulfilled.match(answer) && isQuestHintsUsed(answer.payload.data);
    if (arePaid) await dispatch(getQuestHints({ id }));
    if (areRead || arePaid) dispatch(learnActions.setIsLoadedHints(true));
    setLoading(false);
  };

  return (
    <View style={[popupShape, styles.card, { width: width * 0.92, maxHeight: height * 0.9 }]}>
      <BackgroundImage />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: bar.height }}>
        {hasHints ? <Details hints={hints} style={styles.content} /> : <Caution style={styles.content} />}
      </ScrollView>
      <LinearGradient
        colors={['rgba(10, 5, 28, 0)', Colors.darkPurple]}
        locations={[0, 0.35]}
        onLayout={onBarLayout}
        style={styles.bar}
      >
        {hasHints ? (
          <Button color={ButtonColor.SEMIWHITE} onPress={close}>
            <FormattedMessage {...messages.close} />
          </Button>
        ) : (
          <>
            <Button loading={isLoading} onPress={showHints}>
              <FormattedMessage {...messages.action} />
            </Button>
            <Button color={ButtonColor.SEMIWHITE} onPress={close}>
              <FormattedMessage {...messages.cancel} />
            </Button>
          </>
        )}
      </LinearGradient>
    </View>
  );
}

/**
 * The bar is taken out of the layout and pinned to the card's bottom; the content's padding makes
 * up for it.
 */
const styles = StyleSheet.create({
  card: { borderRadius: rem(16) },
  content: { padding: rem(16), paddingTop: rem(24) },
  bar: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    gap: rem(8),
    padding: rem(16),
    paddingTop: rem(24),
  },
});
