import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { JarProduct } from '../model/records';

/** Opens the making of a jar at its amount, past the choice of a product. */
export function useStartJar() {
  const { navigate } = useAppNavigation();
  return ({ product_id }: JarProduct) =>
    navigate('CreateGrowNavigator', { screen: 'JarSelectAmount', params: { productId: product_id } });
}
