/*
 * Wraps an onboarding page and fills its children slot with a close button, which is why callers
 * can't pass children. Texts, picture and test ids go through untouched.
 */
import { StyleSheet, View } from 'react-native';
import { CloseButton } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { heroScreen } from 'src/shared/testIds';
import { OnboardingPage, type PageProps } from './OnboardingLayout';

/** Explains a part of the game to whoever asked, and leads back. */
export function OnboardingInfo(props: Omit<PageProps, 'children'>) {
  const { goBack } = useAppNavigation();
  useDisableBackNavigation();
  return (
    <OnboardingPage {...props}>
      <View style={styles.close} testID={heroScreen.closeButton}>
        <CloseButton onPress={goBack} />
      </View>
    </OnboardingPage>
  );
}

/**
 * The end side follows the writing direction: right in English, left in Arabic.
 */
const styles = StyleSheet.create({
  close: { position: 'absolute', top: 0, end: 0 },
});
