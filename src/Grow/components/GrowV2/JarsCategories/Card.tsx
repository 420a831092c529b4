/*
 * Draws one category as a pressable card in a gradient border, or nothing when the category has no
 * product to show. The user's active jars decide the face: Category when there are some, otherwise
 * StepperEmpty for steps and CategoryEmpty for the rest. A press is tracked and then opens the
 * category's page.
 */
import { StyleSheet, View } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { falling } from '../../shared/looks';
import { useActiveJarsPerCategory, useProductsPerCategory } from '../../../hooks/usePerCategory';
import { useStepperJarProduct } from '../../../hooks/useStepperJar';
import { JarProductCategory } from '../../../model/records';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { Config } from './constants';
import { Category } from './Normal/Category';
import { CategoryEmpty } from './Zero/CategoryEmpty';
import { StepperEmpty } from './Zero/StepperEmpty';

export function Card({ category }: { category: JarProductCategory }) {
  const { navigate } = useAppNavigation();
  // Two cards fit with a glimpse of the next. Taking rem(n) as n, a frame of 375 gives (375 - 32)
  // / 2 - 16 = 155.5. With the row's padding of 16 and gaps of 10, the third card starts at 347
  // and shows 28.
  const width = (useFrameSize().width - rem(32)) / 2 - rem(16);
  const hasJars = useActiveJarsPerCategory(category).length > 0;
  const hasProducts = useProductsPerCategory(category).length > 0;
  const hasStepProduct = useStepperJarProduct() !== undefined;
  const isSteps = category === JarProductCategory.STEPPER;
  // Steps depend on the step product alone, and the others on their product list. Active jars
  // don't keep a card without products. The hooks must stay above this return, since React needs
  // them in the same order on each render.
  if (!(isSteps ? hasStepProduct : hasProducts)) return null;

  const open = () => {
    analytics.trackEvent(event.CATEGORY_CARD_CLICKED, { category });
    navigate('Category', { category });
  };
  return (
    <PressableScale delayAnimation onPress={open} style={{ width }} testID={`category-${category}`}>
      <GradientBorderedView
        colors={Config[category].borders}
        startPoint={falling.start}
        endPoint={falling.end}
        style={styles.frame}
      >
        <View style={styles.body}>
          {hasJars ? (
            <Category category={category} />
          ) : isSteps ? (
            <StepperEmpty onStart={open} />
          ) : (
            <CategoryEmpty category={category} />
          )}
        </View>
      </GradientBorderedView>
    </PressableScale>
  );
}

/**
 * The inner radius is the outer one less the border: 16 - 1 = 15. The body clips the backgrounds
 * and art that its faces position absolutely.
 */
const styles = StyleSheet.create({
  frame: { flexGrow: 1, minHeight: rem(210), borderWidth: 1, borderRadius: rem(16) },
  body: { flexGrow: 1, borderRadius: rem(15), overflow: 'hidden' },
});
