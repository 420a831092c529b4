/*
 * Fills the shared offer layout with the texts of one promotion. Apart from the translations, the
 * picture is the one thing that can vary, while both handlers pass through unchanged.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import premiumJar from 'assets/images/promo/premium_jar.webp';
import { Colors, TextStyles } from 'src/shared/design';
import { OfferContent } from '../JarOffer/OfferContent';

/**
 * The year, the rate and the jar's name are fixed in these texts. A different picture or link does
 * not alter them, so a new promotion needs new messages here.
 */
const messages = {
  title: {
    id: 'Dashboard.components.JarsPromoBottomSheet.Content.title',
    defaultMessage: '🎉 Celebrate 2024 with us 🎉',
  },
  caption: {
    id: 'Dashboard.components.JarsPromoBottomSheet.Content.caption',
    defaultMessage: 'Limited-time Jar available',
  },
  body: { id: 'Dashboard.components.JarsPromoBottomSheet.Content.body', defaultMessage: '24% per year' },
  footnote: {
    id: 'Dashboard.components.JarsPromoBottomSheet.Content.footnote',
    defaultMessage: 'with The Premium Jar',
  },
  primaryAction: {
    id: 'Dashboard.components.JarsPromoBottomSheet.Content.primaryAction',
    defaultMessage: 'Create your Jar now',
  },
};

interface Props {
  /** A picture that takes the place of the app's own. */
  imageUrl?: string;
  onClose: () => void;
  onAccept: () => void;
}

/**
 * The rest props carry onClose and onAccept to the layout. Without an address for the picture, the
 * bundled one is used, so the offer does not depend on a configured image.
 */
export const Content = ({ imageUrl, ...actions }: Props) => (
  <OfferContent
    {...actions}
    title={<FormattedMessage {...messages.title} />}
    picture={imageUrl ? { uri: imageUrl } : premiumJar}
    caption={<FormattedMessage {...messages.caption} />}
    action={<FormattedMessage {...messages.primaryAction} />}
  >
    <TextStyles.TitleL style={styles.line}>
      <FormattedMessage {...messages.body} />
    </TextStyles.TitleL>
    <TextStyles.Footnote style={[styles.line, styles.faint]}>
      <FormattedMessage {...messages.footnote} />
    </TextStyles.Footnote>
  </OfferContent>
);

/**
 * The card centres the lines as boxes; a line that wraps also needs its text centred.
 */
const styles = StyleSheet.create({
  line: { textAlign: 'center' },
  faint: { color: Colors.white80 },
});
