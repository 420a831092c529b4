import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import heroBack from 'assets/images/hero/roziv_hero_back.webp';
import { LinearGradient } from 'platform/gradient';
import { usePlayHub } from 'src/PlayHub/flags';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { feature_nft_maintenance_screen } from '../../flags';
import { GameLogo } from '../shared/GameLogo';
import { BackToHub } from './BackToHub';
import { heroBackStyle } from './BattleUpdate';

/** The server says in its own words what is being done. */
export function NftMaintenance() {
  const maintenance = useFeatureFlag(feature_nft_maintenance_screen);
  const tabBar = useTabBarInset();
  const bottom = (usePlayHub() ? 0 : tabBar) - rem(15);
  return (
    <View style={styles.screen}>
      <SafeAreaView style={styles.texts}>
        <GameLogo style={styles.logo} />
        <TextStyles.TitleS role="heading" style={styles.centred}>
          {maintenance?.title}
        </TextStyles.TitleS>
        <TextStyles.BodyM style={[styles.centred, styles.message]}>{maintenance?.message}</TextStyles.BodyM>
      </SafeAreaView>
      <FastImage source={heroBack} resizeMode="contain" style={heroBackStyle} />
      <LinearGradient colors={['rgba(10, 5, 28, 0)', 'rgb(10, 5, 28)']} style={[styles.shade, { bottom }]} />
      <BackToHub />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between' },
  texts: { alignItems: 'center', marginTop: rem(60), marginHorizontal: rem(16) },
  logo: { width: rem(124), height: rem(74), marginBottom: rem(16) },
  centred: { textAlign: 'center' },
  message: { marginTop: rem(4), color: Colors.white60 },
  shade: { position: 'absolute', width: '100%', aspectRatio: 375 / 130, pointerEvents: 'none' },
});
