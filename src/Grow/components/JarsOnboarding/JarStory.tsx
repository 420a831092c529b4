import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Button, ButtonColor, CloseButton, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { looks } from '../shared/looks';

interface Props {
  title: string;
  subtitle: string;
  description: string;
  backgroundImage: ImageSourcePropType;
  actionLabel?: string;
  onAction?: () => void;
  /** Comes when the picture has failed, too. */
  onImageLoaded: () => void;
  onClose: () => void;
}

export const JarStory = ({
  title,
  subtitle,
  description,
  backgroundImage,
  actionLabel,
  onAction,
  onImageLoaded,
  onClose,
}: Props) => (
  <View style={styles.story}>
    <FastImage source={backgroundImage} onLoadEnd={onImageLoaded} style={styles.picture} />
    <View style={looks.row}>
      <TextStyles.CalloutL style={[looks.dim, looks.shrink]}>{title}</TextStyles.CalloutL>
      <CloseButton padding={0} onPress={onClose} />
    </View>
    <TextStyles.TitleL role="heading" style={styles.subtitle}>
      {subtitle}
    </TextStyles.TitleL>
    <TextStyles.BodyM style={looks.dim}>{description}</TextStyles.BodyM>
    {!!actionLabel && onAction && (
      <Button color={ButtonColor.WHITE} onPress={onAction} style={styles.action}>
        {actionLabel}
      </Button>
    )}
  </View>
);

const styles = StyleSheet.create({
  story: { flex: 1, gap: rem(8), padding: rem(16), paddingTop: rem(34) },
  picture: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  subtitle: { marginTop: rem(16) },
  action: { marginTop: 'auto' },
});
