/*
 * Lists what else the user can do about secret phrases: add one, replace it, or view the private
 * key. Whether the account has a phrase and whether the relayed flow is switched on decide
 * together which cards appear, and a further hook can withhold the replacing card. A press on a
 * card is first recorded for analytics and then opens the matching screen.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type TouchableOpacityProps } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { profileEvent } from 'src/shared/analytics/profileEvents';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { magicKeysMigrationMetatx } from 'src/shared/store/config/sharedFlags';
import { useAppSelector } from 'src/shared/store/hooks';
import { profileScreen } from 'src/shared/testIds';
import { securityScreen } from 'src/shared/testIds/securityScreen';
import { chunk } from 'src/shared/ui/chunk';
import { useChangingSeedPhrase } from '../../hooks/useSeedPhrase';
import { getSeedPhraseMethods } from '../../store/security/securitySelectors';
import { FaintPlate } from './FaintButton';
import { ForwardChevron } from './ForwardChevron';
import { AddIcon } from './icons';
import { Section } from './Section';

const messages = {
  securityMethods: {
    id: 'Dashboard.components.Security.OtherOptions.securityMethods',
    defaultMessage: 'Other options',
  },
  addSecretPhrase: {
    id: 'Dashboard.components.Security.OtherOptions.addSecretPhrase',
    defaultMessage: 'Add secret phrase',
  },
  replaceSecretPhrase: {
    id: 'Dashboard.components.Security.OtherOptions.replaceSecretPhrase',
    defaultMessage: 'Replace secret phrase',
  },
  viewPrivateKey: {
    id: 'Dashboard.components.Security.OtherOptions.viewPrivateKey',
    defaultMessage: 'View private key <Small>(advanced)</Small>',
  },
};

/**
 * Kept outside the component so that the same object serves all renders.
 */
const withSmall = { Small: chunk(TextStyles.Footnote) };

export function OtherOptions() {
  const { navigate } = useAppNavigation();
  const hasPhrase = useAppSelector(getSeedPhraseMethods).length > 0;
  const isRelayed = useFeatureFlag(magicKeysMigrationMetatx);
  const { isEnabled } = useChangingSeedPhrase();
  // With neither a phrase nor the flag there would be no card to offer. Past this line the section
  // can't be empty: without a phrase the flag is on and the adding card shows, and with one the
  // private key card shows. The return has to stay below the hooks, which React needs called in
  // the same order on each render.
  if (!hasPhrase && !isRelayed) return null;

  // Builds a press handler, so the call in onPress runs during render but tracks and navigates
  // nothing until the press.
  const choose = (item: string, open: () => void) => () => {
    analytics.trackEvent(profileEvent.ITEM_CLICKED, { item });
    open();
  };

  // With a phrase and the flag on, just the private key card is left. With a phrase, the flag off
  // and isEnabled true, the replacing card comes above it.
  return (
    <View style={styles.options}>
      <Section heading={<FormattedMessage {...messages.securityMethods} />}>
        {!hasPhrase && (
          <OtherOptionCard
            icon={<AddIcon />}
            onPress={choose('add_secret_phrase', () => navigate('NewSecretPhraseNavigator'))}
            testID={profileScreen.addSecretPhraseOption}
          >
            <FormattedMessage {...messages.addSecretPhrase} />
          </OtherOptionCard>
        )}
        {isEnabled && !isRelayed && (
          <OtherOptionCard
            icon={<AddIcon />}
            onPress={choose('create_phrase', () => navigate('SeedPhraseImprove', { source: 'profile' }))}
            testID={profileScreen.replaceSecretPhraseOption}
          >
            <FormattedMessage {...messages.replaceSecretPhrase} />
          </OtherOptionCard>
        )}
        {hasPhrase && (
          <OtherOptionCard
            onPress={choose('private_key', () => navigate('ViewPrivateKey'))}
            testID={securityScreen.viewPrivateKeyOption}
          >
            <FormattedMessage {...messages.viewPrivateKey} values={withSmall} />
          </OtherOptionCard>
        )}
      </Section>
    </View>
  );
}

/**
 * The activeOpacity of 0.8 reaches FaintPlate among its props and so replaces the 0.7 there. The
 * label stretches, which pushes the chevron to the far edge whether or not there is an icon.
 */
const OtherOptionCard = ({ icon, children, ...props }: TouchableOpacityProps & { icon?: ReactNode }) => (
  <FaintPlate activeOpacity={0.8} style={styles.card} {...props}>
    {icon}
    <TextStyles.CalloutM style={styles.label}>{children}</TextStyles.CalloutM>
    <ForwardChevron />
  </FaintPlate>
);

/**
 * The card's gap and radius override those of the plate: rem(12) instead of rem(8), and rem(12)
 * instead of rem(16).
 */
const styles = StyleSheet.create({
  options: { paddingTop: rem(20), borderTopWidth: 1, borderColor: Colors.white10 },
  card: { gap: rem(12), borderRadius: rem(12) },
  label: { flex: 1 },
});
