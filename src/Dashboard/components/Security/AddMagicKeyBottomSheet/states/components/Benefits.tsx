/*
 * Renders a fixed list of benefits, each as a row with an icon beside a title and a description.
 * The rows come from one module-level table, so adding a benefit means adding its two messages and
 * one entry there.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { KeyIcon, RecoverIcon } from './icons';

const messages = {
  accessBenefit: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.components.Benefits.accessBenefit',
    defaultMessage: 'Easy access to your wallet',
  },
  accessBenefitDescription: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.components.Benefits.accessBenefitDescription',
    defaultMessage: 'Use Rured Arev to enter your wallet with one click',
  },
  recoveryBenefit: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.components.Benefits.recoveryBenefit',
    defaultMessage: 'Impossible to lose',
  },
  recoveryBenefitDescription: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.components.Benefits.recoveryBenefitDescription',
    defaultMessage: 'Recover your wallet easily, even if you don’t remember the secret phrase',
  },
};

/**
 * The icon elements are created once, when the module loads, and reused by every render. The texts
 * are kept as message descriptors and not as formatted strings, because the language is known only
 * at render time, inside FormattedMessage.
 */
const benefits = [
  { icon: <KeyIcon />, title: messages.accessBenefit, description: messages.accessBenefitDescription },
  {
    icon: <RecoverIcon />,
    title: messages.recoveryBenefit,
    description: messages.recoveryBenefitDescription,
  },
];

/**
 * The title's message id serves as the React key, so two entries must not share a title.
 */
export const Benefits = () => (
  <View style={styles.benefits}>
    {benefits.map(({ icon, title, description }) => (
      <View key={title.id} style={styles.benefit}>
        {icon}
        <View style={styles.texts}>
          <TextStyles.CalloutL>
            <FormattedMessage {...title} />
          </TextStyles.CalloutL>
          <TextStyles.BodyS style={styles.description}>
            <FormattedMessage {...description} />
          </TextStyles.BodyS>
        </View>
      </View>
    ))}
  </View>
);

/**
 * The texts take the width that the icon and the gap of 16 leave over, which makes long
 * translations wrap within the row instead of running past its edge.
 */
const styles = StyleSheet.create({
  benefits: { gap: rem(20), marginTop: rem(28), paddingHorizontal: rem(16) },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: rem(16) },
  texts: { flex: 1, gap: rem(2) },
  description: { color: Colors.white60 },
});
