/*
 * Puts the introduction on a single page: title, logo line, rising picture and the terms the user
 * agrees to by going on. The picture comes from the first slide, here without the pulse. Opening
 * the terms is left to the parent through onOpenTerms.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { OrderlyLogo } from '../OrderlyLogo';
import { Rising } from './Slide1';

/**
 * The Link tag in the agreement is matched by name to the function in values, so translations must
 * keep it exactly.
 */
const messages = {
  title: { id: 'Portfolio.components.Trade.Intro.Slide1V2.title', defaultMessage: 'Start trading' },
  poweredBy: { id: 'Portfolio.components.Trade.Intro.Slide1V2.poweredBy', defaultMessage: 'Powered by' },
  agreement: {
    id: 'Portfolio.components.Trade.Intro.Slide1V2.agreement',
    defaultMessage:
      'By proceeding with the use of this feature, I acknowledge{br}that this is a third-party API feature and agree to Orderly’s{br}<Link>Terms and Conditions</Link>',
  },
};

/** The whole introduction on one page. */
export const Slide1V2 = ({ onOpenTerms }: { onOpenTerms: () => void }) => (
  <View style={styles.slide}>
    <View style={styles.texts}>
      <TextStyles.TitleL role="heading">
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleL>
      <View style={styles.row}>
        <TextStyles.Footnote style={styles.faint}>
          <FormattedMessage {...messages.poweredBy} />
        </TextStyles.Footnote>
        <OrderlyLogo />
      </View>
    </View>
    <Rising />
    <TextStyles.Footnote style={styles.agreement}>
      <FormattedMessage
        {...messages.agreement}
        values={{
          // Receives the content of the tag and returns it as a pressable text. The key is there
          // because the result becomes one item in a list of message parts.
          Link: (text) => (
            <TextStyles.Footnote key="link" role="link" onPress={onOpenTerms} style={styles.link}>
              {text}
            </TextStyles.Footnote>
          ),
        }}
      />
    </TextStyles.Footnote>
  </View>
);

/**
 * The picture's area stops growing at its maximum height, and the automatic margin then takes the
 * space left over, which holds the agreement at the bottom.
 */
const styles = StyleSheet.create({
  slide: { flex: 1, paddingTop: rem(70), paddingBottom: rem(84), paddingHorizontal: rem(16) },
  texts: { alignItems: 'center', gap: rem(6) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(4) },
  faint: { color: Colors.white80 },
  agreement: { marginTop: 'auto', textAlign: 'center', color: Colors.white60 },
  link: { textDecorationLine: 'underline' },
});
