/*
 * Supplies two pairs of text lines for product cards, the term with the name and the rate with its
 * label. Both are fragments without a container, so the parent decides on layout and spacing. The
 * colours and the rate values come from productLook, while the wording of the rate comes from the
 * caller.
 */
import type { ComponentType } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import type { TextProps } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { useDurationOfProduct } from '../../../hooks/useDurationOfProduct';
import type { JarProduct } from '../../../model/records';
import { TextStyles } from 'src/shared/design';
import { growScreen } from 'src/shared/testIds';
import { looks } from '../looks';
import { useRateValues, useProductColors } from './productLook';

/** The product's term above its name. */
export const NameLines = ({ product }: { product: JarProduct }) => (
  <>
    <TextStyles.Footnote style={looks.dim} testID={growScreen.duration}>
      {useDurationOfProduct(product)}
    </TextStyles.Footnote>
    <FittedLine
      as={TextStyles.CalloutL}
      style={{ color: useProductColors(product).name }}
      testID={growScreen.textHeading}
    >
      {product.name}
    </FittedLine>
  </>
);

interface RateProps {
  product: JarProduct;
  /** The text style of the figure. */
  as: ComponentType<TextProps>;
  /**
   * The value message is given apy and suffix. The apy message is given no values, so its text
   * must do without placeholders.
   */
  messages: Record<'value' | 'apy', MessageDescriptor>;
}

/**
 * The prop is renamed to Figure because JSX takes a lower-case tag for a built-in element.
 */
export function RateLines({ product, as: Figure, messages }: RateProps) {
  const values = useRateValues(product);
  return (
    <>
      <Figure style={TextStyles.BlackFont} testID={growScreen.apyJarText}>
        <FormattedMessage {...messages.value} values={values} />
      </Figure>
      <TextStyles.Footnote style={looks.dim}>
        <FormattedMessage {...messages.apy} />
      </TextStyles.Footnote>
    </>
  );
}
