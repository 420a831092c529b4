/*
 * Plays the onboarding slides as stories on a card between the safe areas. The hook supplies the
 * slides and the flag that says whether to show them; the screen reports how the user left and
 * goes back when that flag is off. The action button, the close button and the system's back press
 * all end in the same function.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { QuitReason } from 'src/shared/api/onboardingApi';
import { rem } from 'src/shared/design';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { openUrl } from 'src/shared/links/openUrl';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { JarStory } from '../components/JarsOnboarding/JarStory';
import { StoryContainer } from '../components/JarsOnboarding/StoryContainer';
import { useOnboarding } from '../hooks/useOnboarding';

export function JarsOnboarding() {
  const { goBack } = useAppNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const {
    shouldShow,
    onboarding: { title, slides },
    closeOnboarding,
  } = useOnboarding();
  // This is the only place that navigates away. Closing just reports a reason, and the screen
  // leaves when shouldShow turns false; it also leaves at once if opened with nothing to show.
  useEffect(() => {
    if (!shouldShow) goBack();
  }, [goBack, shouldShow]);

  // The flag tells whether the user got to the end. The action button counts as completed on any
  // slide, whereas the close button does so only on the last: with 4 slides, closing at index 3 is
  // COMPLETED and at index 2 CANCELED.
  const close = (isCompleted: boolean) =>
    void closeOnboarding(isCompleted ? QuitReason.COMPLETED : QuitReason.CANCELED);
  // The way back closes the stories for good: otherwise the tab would open them again at once.
  useBackPress(useIsFocused(), () => close(false));

  return (
    <View style={[styles.card, { marginTop: top + rem(12), marginBottom: bottom + rem(12) }]}>
      <StoryContainer
        storiesLength={slides.length}
        renderStory={({ progressIndex, onImageLoaded }) => {
          // May be undefined, for instance with an empty list, and then nothing is drawn. The
          // index also serves as the key, so each slide mounts a new story and no state carries
          // over from the one before.
          const slide = slides[progressIndex];
          return (
            slide && (
              <JarStory
                key={progressIndex}
                title={title}
                subtitle={slide.title}
                description={slide.body}
                backgroundImage={{ uri: slide.image }}
                actionLabel={slide.actionLabel}
                onAction={() => {
                  // The closing is started first and not awaited, so the link opens without
                  // waiting for the report. A slide without a URL just closes.
                  close(true);
                  if (slide.actionUrl) void openUrl(slide.actionUrl);
                }}
                onImageLoaded={onImageLoaded}
                onClose={() => close(progressIndex === slides.length - 1)}
              />
            )
          );
        }}
      />
    </View>
  );
}

/**
 * The hidden overflow clips the story's image to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginHorizontal: rem(16),
    borderRadius: rem(24),
    overflow: 'hidden',
    backgroundColor: '#1B0740',
  },
});
