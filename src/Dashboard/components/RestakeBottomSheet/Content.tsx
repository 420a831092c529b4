/*
 * Supplies the texts and the picture of the loyalty offer to a shared offer layout. The two
 * actions pass through unchanged, so the sheet above decides what closing and accepting do.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import loyalJar from 'assets/images/promo/loyal_jar.webp';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { OfferContent } from '../JarOffer/OfferContent';

/**
 * The offer is cut into four parts because they differ in style: a plain line, a struck-through
 * 12%, a larger "16% per year" and another plain line. The layout fixes their order, so a
 * translation has to make sense in that order too. The rates are plain text and do not follow the
 * product that the sheet links to.
 */
const messages = {
  title: {
    id: 'Dashboard.components.RestakeBottomSheet.Content.title',
    defaultMessage: '🙏 Thank you for being loyal 🙏',
  },
  caption: {
    id: 'Dashboard.components.RestakeBottomSheet.Content.caption',
    defaultMessage: 'Limited Jar for loyal users',
  },
  bodyPart1: {
    id: 'Dashboard.components.RestakeBottomSheet.Content.bodyPart1',
    defaultMessage: 'For a limited time, you can earn up to',
  },
  bodyPart2: { id: 'Dashboard.components.RestakeBottomSheet.Content.bodyPart2', defaultMessage: '12%' },
  bodyPart3: {
    id: 'Dashboard.components.RestakeBottomSheet.Content.bodyPart3',
    defaultMessage: '16% per year',
  },
  bodyPart4: {
    id: 'Dashboard.components.RestakeBottomSheet.Content.bodyPart4',
    defaultMessage: 'with The Loyal Jar',
  },
  primaryAction: {
    id: 'Dashboard.components.RestakeBottomSheet.Content.primaryAction',
    defaultMessage: 'Create your Jar now',
  },
};

export const Content = (actions: { onClose: () => void; onAccept: () => void }) => (
  <OfferContent
    {...actions}
    title={<FormattedMessage {...messages.title} />}
    picture={loyalJar}
    caption={<FormattedMessage {...messages.caption} />}
    action={<FormattedMessage {...messages.primaryAction} />}
  >
    <TextStyles.BodyM style={styles.line}>
      <FormattedMessage {...messages.bodyPart1} />
    </TextStyles.BodyM>
    <View style={styles.rates}>
      <TextStyles.TitleM style={styles.before}>
        <FormattedMessage {...messages.bodyPart2} />
      </TextStyles.TitleM>
      <TextStyles.TitleL>
        <FormattedMessage {...messages.bodyPart3} />
      </TextStyles.TitleL>
    </View>
    <TextStyles.BodyM style={styles.line}>
      <FormattedMessage {...messages.bodyPart4} />
    </TextStyles.BodyM>
  </OfferContent>
);

/**
 * Baseline alignment sets the two sizes of rate on one line of writing, and the row wraps when
 * translated texts are too wide for it.
 */
const styles = StyleSheet.create({
  line: { textAlign: 'center', color: Colors.white80 },
  rates: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    gap: rem(8),
  },
  before: { color: Colors.white60, textDecorationLine: 'line-through' },
});
