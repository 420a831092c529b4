/*
 * Puts a title bar over the countdown and joins both into one card.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { ExpirationTimer } from './ExpirationTimer';

const messages = {
  title: { id: 'Nft.components.SendChallenge.ExpirationView.title', defaultMessage: 'Battle expires in' },
};

interface Props {
  /** In Unix seconds. */
  endsAt: number;
  onExpired: () => void;
}

/**
 * The props are spread whole, so they have to fit those of ExpirationTimer, and a prop added here
 * reaches it as well.
 */
export const ExpirationView = (props: Props) => (
  <View style={styles.box}>
    <View style={styles.header}>
      <TextStyles.FootnoteCaps style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.FootnoteCaps>
    </View>
    <ExpirationTimer {...props} />
  </View>
);

/**
 * `overflow` clips the header's lighter ground to the card's upper corners.
 */
const styles = StyleSheet.create({
  box: { borderRadius: rem(16), overflow: 'hidden', backgroundColor: Colors.white5 },
  header: { padding: rem(8), backgroundColor: Colors.white10 },
  title: { textAlign: 'center' },
});
