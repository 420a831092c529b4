/*
 * Chooses the page of a category. The step category shows its introduction until it has a jar, and
 * then the list of jars with header, rewards and rate on top; the other categories show their
 * products. Both scrolling pages are handed onScroll, so the parent can follow either.
 */
import { memo } from 'react';
import { ScrollView } from 'react-native';
import { usePageScroll } from '../../hooks/usePageScroll';
import { useTotalJarsPerCategory } from '../../hooks/usePerCategory';
import { useStepperJarProduct } from '../../hooks/useStepperJar';
import { JarProductCategory } from '../../model/records';
import { JarsList } from '../Product/JarsList';
import { EstimatedReward } from './EstimatedReward';
import { Header } from './Header';
import { Products } from './Products';
import { StepsRate } from './StepsRate';
import { useRateRefresh } from './StepsRate/useRateRefresh';
import { Stepper } from './ZeroState/Stepper';

interface Props {
  category: JarProductCategory;
  onScroll: (y: number) => void;
}

export const CategoryView = memo(function CategoryView({ category, onScroll }: Props) {
  const hasJars = useTotalJarsPerCategory(category).length > 0;
  const stepProduct = useStepperJarProduct();
  // Kept here, so that a look into another category doesn't end it.
  const refresh = useRateRefresh();

  // These returns must stay below the hooks, which React needs in the same order in each render.
  // The key mounts a new page for each category, so none takes over the scroll position of the one
  // before.
  if (category !== JarProductCategory.STEPPER)
    return <ProductsPage key={category} category={category} onScroll={onScroll} />;
  if (!hasJars) return <Stepper />;
  return (
    <JarsList product={stepProduct} onScrollOffset={onScroll}>
      <Header category={category} />
      <EstimatedReward />
      <StepsRate {...refresh} />
    </JarsList>
  );
});

/**
 * A component of its own, so that usePageScroll runs only while this page is mounted.
 */
const ProductsPage = ({ category, onScroll }: Props) => (
  <ScrollView {...usePageScroll(onScroll)}>
    <Header category={category} />
    <Products category={category} />
  </ScrollView>
);
