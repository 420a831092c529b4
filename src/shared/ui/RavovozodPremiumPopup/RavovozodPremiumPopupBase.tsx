/*
 * Lays out the promotion popup: a diagonal gradient behind everything, the artwork above, then
 * title, subtitle, button and a small note. It decides nothing itself; words arrive as message
 * descriptors and presses go out through two callbacks.
 */
import { useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import artwork from 'assets/images/home/premium.webp';
import { LinearGradient } from 'platform/gradient';
import { Button, Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from '../FastImage/FastImage';
import { PopupCard } from '../PopupPresenter/PopupCard';

/**
 * The four texts are descriptors rather than strings, so they are put into the user's language
 * here, at each render.
 */
interface Props extends Record<'title' | 'subtitle' | 'action' | 'tooltip', MessageDescriptor> {
  onAction: () => void;
  onClose: () => void;
}

/**
 * The gradient is positioned absolutely and comes first, so it takes no room and the later
 * children are painted over it.
 */
export function RavovozodPremiumPopupBase({ title, subtitle, action, tooltip, onAction, onClose }: Props) {
  const { formatMessage } = useIntl();
  return (
    <PopupCard onClose={onClose}>
      <LinearGradient
        colors={[Colors.darkPurple, Colors.mediumPurple]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <FastImage source={artwork} resizeMode="contain" aria-hidden style={styles.artwork} />
      <View style={styles.content}>
        <TextStyles.TitleS role="heading" style={styles.centred}>
          {formatMessage(title)}
        </TextStyles.TitleS>
        <TextStyles.BodyM style={[styles.centred, styles.subtitle]}>
          {formatMessage(subtitle)}
        </TextStyles.BodyM>
        <Button onPress={onAction}>{formatMessage(action)}</Button>
        <View style={styles.note}>
          <TextStyles.Footnote style={[styles.centred, styles.faint]}>
            {formatMessage(tooltip)}
          </TextStyles.Footnote>
        </View>
      </View>
    </PopupCard>
  );
}

/**
 * The negative margin pulls the text up over the lower part of the artwork. From the top of the
 * artwork's margin the text starts at 32 + 350 - 96 = 286 units instead of 382, so a change to the
 * artwork's height moves it as well.
 */
const styles = StyleSheet.create({
  artwork: { alignSelf: 'center', width: rem(370), height: rem(350), marginTop: rem(32) },
  content: { marginTop: -rem(96), padding: rem(16), paddingTop: 0 },
  centred: { textAlign: 'center' },
  subtitle: { marginTop: rem(8), marginBottom: rem(24), color: Colors.white80 },
  faint: { color: Colors.white80 },
  note: { marginTop: rem(12), padding: rem(8), borderRadius: rem(12), backgroundColor: Colors.white5 },
});
