/*
 * Renders the waiting step of the sheet: a large spinner above a centred heading and one line of
 * text. It takes no props, reads no store and offers no button, so whatever shows it must also
 * replace it once the work ends.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { Loading } from 'src/shared/ui/Loading/Loading';

const messages = {
  title: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.ActivatingState.title',
    defaultMessage: 'Activating Magic Key',
  },
  body: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.ActivatingState.body',
    defaultMessage: 'This can take a few seconds...',
  },
};

export const ActivatingState = () => (
  <View style={styles.state} aria-busy>
    <Loading size={120} />
    <TextStyles.TitleM role="heading" style={styles.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleM>
    <TextStyles.BodyM style={styles.body}>
      <FormattedMessage {...messages.body} />
    </TextStyles.BodyM>
  </View>
);

/**
 * The gap adds to the title's own margin, so spinner and title stand 8 + 16 = 24 apart, while
 * title and body stand 8 apart.
 */
const styles = StyleSheet.create({
  state: { gap: rem(8), paddingTop: rem(32), paddingBottom: rem(56) },
  title: { marginTop: rem(16), textAlign: 'center' },
  body: { color: Colors.white60, textAlign: 'center' },
});
