/*
 * Fills the screen with a notice that the app needs an update, a button that starts it, and
 * BackToHub below the picture. It keeps no state of its own: the update is started through
 * useAppUpdate.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import heroBack from 'assets/images/hero/roziv_hero_back.webp';
import { useAppUpdate } from 'src/AppUpdate/hooks/useAppUpdate';
import { Button, Colors, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { WarningIcon } from '../icons';
import { BackToHub } from './BackToHub';

const messages = {
  title: { id: 'Nft.components.Battle.BattleUpdate.title', defaultMessage: 'Game update available' },
  subtitle: {
    id: 'Nft.components.Battle.BattleUpdate.subtitle',
    defaultMessage: 'Update your Roziv Wallet app now for the best Roziv Hero experience.',
  },
  button: { id: 'Nft.components.Battle.BattleUpdate.button', defaultMessage: 'Update' },
};

/** This build is too old for the game. */
export function BattleUpdate() {
  // The hook returns a tuple, of which only the first entry is needed here. The button drops what
  // startUpdate returns, as onPress has no use for it.
  const [startUpdate] = useAppUpdate();
  return (
    <View style={styles.screen}>
      <View style={styles.column}>
        <WarningIcon size={72} />
        <TextStyles.TitleS role="heading" style={styles.title}>
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleS>
        <TextStyles.BodyM style={styles.subtitle}>
          <FormattedMessage {...messages.subtitle} />
        </TextStyles.BodyM>
        <Button onPress={() => void startUpdate(false)} style={styles.button}>
          <FormattedMessage {...messages.button} />
        </Button>
      </View>
      <FastImage source={heroBack} resizeMode="contain" style={heroBackStyle} />
      <BackToHub />
    </View>
  );
}

/**
 * The height follows from the width: 375 wide gives 443 high, and 750 gives 886. The const
 * assertion keeps '100%' a literal, which the style types ask for. As it is exported, a change
 * here reaches whoever else imports it.
 */
export const heroBackStyle = { width: '100%', aspectRatio: 375 / 443 } as const;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: rem(16) },
  title: { marginTop: rem(12), textAlign: 'center' },
  subtitle: { marginTop: rem(6), color: Colors.white60, textAlign: 'center' },
  button: { minWidth: rem(160), marginTop: rem(32) },
});
