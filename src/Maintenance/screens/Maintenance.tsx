/*
 * Draws a full page that says the app is down, with a picture, the logo and two texts from a
 * feature flag. It does not decide when it is shown: it only reads the flag for its words.
 */
import { StyleSheet, View } from 'react-native';
import down from 'assets/images/maintenance/down.webp';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { CentredPage } from 'src/shared/ui/CentredPage';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { RozivLogoSymbol } from 'src/shared/ui/RozivLogoSymbol';
import { feature_crypto_maintenance_screen } from '../flags';

export function Maintenance() {
  // Without a flag value the page still renders, only with both texts empty.
  const { title, message } = useFeatureFlag(feature_crypto_maintenance_screen) ?? {};
  return (
    <CentredPage>
      <FastImage source={down} style={styles.picture} />
      <View style={styles.card} testID="maintenance">
        <View style={styles.logo}>
          <RozivLogoSymbol width={rem(44)} height={rem(32)} />
          <TextStyles.TitleL allowFontScaling={false}>Roziv</TextStyles.TitleL>
        </View>
        <TextStyles.TitleM role="heading" style={styles.title}>
          {title}
        </TextStyles.TitleM>
        <TextStyles.BodyM style={styles.message}>{message}</TextStyles.BodyM>
      </View>
    </CentredPage>
  );
}

/**
 * The logo row has a fixed width of 156: the symbol takes 44 and the gap 12, which leaves 100 for
 * the name. That is why the name does not grow with the system's font size.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: rem(222), height: rem(237), marginBottom: rem(24) },
  card: {
    padding: rem(24),
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
    backgroundColor: Colors.darkPurple30,
  },
  logo: { flexDirection: 'row', alignItems: 'center', gap: rem(12), width: rem(156), height: rem(48) },
  title: { marginTop: rem(16), color: Colors.pink },
  message: { marginTop: rem(8), color: Colors.white80 },
});
