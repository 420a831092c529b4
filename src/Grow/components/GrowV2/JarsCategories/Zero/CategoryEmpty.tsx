/*
 * Fills the Offer layout for a category other than steps in which the user has no active jar. The
 * category's products are narrowed to the one with the highest APY, whose rate becomes the
 * headline, while the name and footnote come from Config. Read downwards, the texts form one
 * phrase, such as "Earn up to", "12%", "by growing your $ROZIV".
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { looks } from '../../../shared/looks';
import { useMaxAPYProduct } from '../../../../hooks/useMaxAPYProduct';
import { useProductsPerCategory } from '../../../../hooks/usePerCategory';
import { getProductApy } from '../../../../model/maths';
import { JarProductCategory } from '../../../../model/records';
import { Colors, TextStyles } from 'src/shared/design';
import { Bold } from '../../../shared/textChunks';
import { Config } from '../constants';
import { Offer, pillStyle } from './Offer';

/**
 * The percent sign is plain text and the number is rounded to a whole one, so the APY has to come
 * in percents: 12.6 reads 13%.
 */
const messages = {
  heading: {
    id: 'Grow.components.GrowV2.JarsCategories.Zero.CategoryEmpty.heading',
    defaultMessage: 'Earn up to',
  },
  apy: {
    id: 'Grow.components.GrowV2.JarsCategories.Zero.CategoryEmpty.apy',
    defaultMessage: '{apy, number, ::.}%',
  },
};

export function CategoryEmpty({ category }: { category: JarProductCategory }) {
  // Bold is passed for whichever footnote comes. The anniversaries one has a Bold tag, and the
  // others ignore the extra value.
  const { name, footnote } = Config[category];
  const apy = getProductApy(useMaxAPYProduct(useProductsPerCategory(category)));
  return (
    <Offer
      category={category}
      iconStyle={mirrored}
      pill={
        <View style={styles.pill}>
          <TextStyles.CalloutM style={[looks.dark, looks.shrink]}>
            <FormattedMessage {...name} />
          </TextStyles.CalloutM>
        </View>
      }
      rate={<FormattedMessage {...messages.apy} values={{ apy }} />}
      footer={
        <TextStyles.Footnote style={looks.centredDim}>
          <FormattedMessage {...footnote} values={{ Bold }} />
        </TextStyles.Footnote>
      }
    >
      <TextStyles.Footnote style={looks.centredDim}>
        <FormattedMessage {...messages.heading} />
      </TextStyles.Footnote>
    </Offer>
  );
}

/**
 * The width limit, together with the shrinking text inside, keeps a long category name within the
 * card.
 */
const styles = StyleSheet.create({ pill: { ...pillStyle, maxWidth: '100%', backgroundColor: Colors.white } });
