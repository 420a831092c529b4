/*
 * Shows what the user holds in one category: the total principal and the number of active jars,
 * over the category's own ground and art. Both figures come from hooks keyed by the category,
 * while Config supplies the name and pictures. The layers are drawn in source order, so the texts
 * lie over the art and the Footer strip over both.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { mirrored } from 'libs/design-kit/mirrored';
import { looks } from '../../../shared/looks';
import { useActiveJarsPerCategory, useActivePrincipalsPerCategory } from '../../../../hooks/usePerCategory';
import { JarProductCategory } from '../../../../model/records';
import { rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Config } from '../constants';
import { Footer } from './Footer';

/**
 * The amount keeps at most four decimals and drops trailing zeros: in English 1250.56789 reads
 * 1,250.5679 and 1250.5 reads 1,250.5. Its roziv placeholder isn't among the values given below,
 * so it has to come from the provider's default rich text elements.
 */
const messages = {
  amount: {
    id: 'Grow.components.GrowV2.JarsCategories.Normal.Category.amount',
    defaultMessage: '{roziv} {amount, number, ::.####}',
  },
  jars: {
    id: 'Grow.components.GrowV2.JarsCategories.Normal.Category.jars',
    defaultMessage: '{number, plural, one {JAR} other {JARS}}',
  },
};

/** The face of a category in which the user has active jars. */
export function Category({ category }: { category: JarProductCategory }) {
  const { name, bg, image } = Config[category];
  const amount = useActivePrincipalsPerCategory(category).toString();
  // Printed as it is and also used to pick the plural: 1 gives JAR, 3 gives JARS. Card shows this
  // face only when the count is above zero.
  const number = useActiveJarsPerCategory(category).length;
  return (
    <>
      <FastImage source={bg} style={StyleSheet.absoluteFill} />
      <View style={[styles.art, mirrored]}>
        <FastImage source={image} style={looks.fill} />
      </View>
      <View style={styles.texts}>
        <TextStyles.CalloutM style={looks.dim}>
          <FormattedMessage {...name} />
        </TextStyles.CalloutM>
        <FittedLine as={TextStyles.TitleS}>
          <FormattedMessage {...messages.amount} values={{ amount }} />
        </FittedLine>
        <TextStyles.SecondaryHeadline style={styles.count}>{number}</TextStyles.SecondaryHeadline>
        <TextStyles.CalloutM style={looks.dim}>
          <FormattedMessage {...messages.jars} values={{ number }} />
        </TextStyles.CalloutM>
      </View>
      <Footer category={category} />
    </>
  );
}

/**
 * The bottom padding of 48 keeps the texts clear of the Footer, whose strip is at least 34 high,
 * and leaves the usual 14 between them. The automatic top margin pushes the count and its label
 * down to that edge, however tall the card grows.
 */
const styles = StyleSheet.create({
  art: { position: 'absolute', bottom: 0, end: 0, width: '66%', aspectRatio: 10 / 13 },
  texts: { flexGrow: 1, alignItems: 'flex-start', padding: rem(14), paddingBottom: rem(48) },
  count: { marginTop: 'auto', lineHeight: rem(40) },
});
