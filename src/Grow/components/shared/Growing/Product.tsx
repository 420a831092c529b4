import { useActivePrincipalsPerProduct } from '../../../hooks/usePerProduct';
import { Base } from './Base';

const messages = {
  title: { id: 'Grow.components.shared.Growing.Product.title', defaultMessage: 'Total growing in Jars:' },
};

export const Product = ({ productId }: { productId: string }) => (
  <Base title={messages.title} value={useActivePrincipalsPerProduct(productId).toString()} />
);
