import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';
import { useBurnTimer } from '../../../hooks/useBurnTimer';

const messages = {
  warningTitle: {
    id: 'ClaimAll.components.Widget.States.BurningFooterCopies.warningTitle',
    defaultMessage: 'Your {roziv} will start to evaporate',
  },
  warningBody: {
    id: 'ClaimAll.components.Widget.States.BurningFooterCopies.warningBody',
    defaultMessage: 'Claim it before the timer runs{br}out to avoid evaporation.',
  },
  evaporating: {
    id: 'ClaimAll.components.Widget.States.BurningFooterCopies.evaporating',
    defaultMessage: '<Title>Your {roziv} is evaporating!</Title> Claim now before it’s all gone.',
  },
};

const Title = chunk(TextStyles.CalloutM, { color: Colors.darkPurple });

export const BurningFooterCopies = () => (
  <View style={styles.column}>
    {useBurnTimer(({ burnWillStartAfter }) => burnWillStartAfter > 0) ? (
      <>
        <TextStyles.CalloutM style={styles.dark}>
          <FormattedMessage {...messages.warningTitle} />
        </TextStyles.CalloutM>
        <TextStyles.Footnote style={styles.faint}>
          <FormattedMessage {...messages.warningBody} />
        </TextStyles.Footnote>
      </>
    ) : (
      <TextStyles.Footnote style={styles.dark}>
        <FormattedMessage {...messages.evaporating} values={{ Title }} />
      </TextStyles.Footnote>
    )}
  </View>
);

const styles = StyleSheet.create({
  // The timer moves below where it leaves less room than this.
  column: { flexGrow: 1, flexBasis: rem(160), maxWidth: '100%' },
  dark: { color: Colors.darkPurple },
  faint: { color: Colors.darkPurple60 },
});
