import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { CloseButton, cfs, Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { PictureProps } from 'platform/picture/types';
import { ARROW_ROOM, TipBackground, type ArrowPosition } from './TipBackground';

/** Where a bubble stands, as its presenter has measured. */
export interface TipPlace {
  arrowPosition: ArrowPosition;
  arrowOffset: number;
  place: ViewStyle;
}

interface Props extends TipPlace {
  title: ReactNode;
  body: ReactNode;
  imageSrc?: PictureProps['source'];
  children?: ReactNode;
  childrenBelowImage?: boolean;
  /** What the cross does. There is none without it. */
  onButtonPress?: () => void;
}

/** A speech bubble that explains what its arrow points at. */
export function Tip({
  arrowPosition,
  arrowOffset,
  place,
  title,
  body,
  imageSrc,
  children,
  childrenBelowImage = false,
  onButtonPress,
}: Props) {
  const room = arrowPosition === 'top' ? { paddingTop: ARROW_ROOM } : { paddingBottom: ARROW_ROOM };
  return (
    <View style={[styles.bubble, place, room]}>
      <TipBackground arrowPosition={arrowPosition} arrowOffset={arrowOffset} />
      <View style={styles.header}>
        <TextStyles.CalloutL role="heading" style={styles.title} testID={heroScreen.toolTipTitle}>
          {title}
        </TextStyles.CalloutL>
        {onButtonPress && <CloseButton padding={8} onPress={onButtonPress} testID={heroScreen.tipButton} />}
      </View>
      <View style={styles.divider} />
      <View style={styles.texts}>
        <TextStyles.Footnote style={styles.body} testID={heroScreen.toolTipBodyText}>
          {body}
        </TextStyles.Footnote>
        {!childrenBelowImage && children}
      </View>
      {imageSrc && (
        <View style={styles.frame}>
          <FastImage source={imageSrc} style={styles.image} testID={heroScreen.toolTipImage} />
        </View>
      )}
      {childrenBelowImage && <View style={styles.texts}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { position: 'absolute', left: rem(16), right: rem(16) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: rem(52),
    paddingVertical: rem(10),
    paddingHorizontal: rem(16),
  },
  title: { flexShrink: 1 },
  divider: { height: 1, backgroundColor: Colors.white5 },
  texts: { gap: rem(12), padding: rem(16) },
  body: { color: Colors.white80, fontSize: cfs(14), lineHeight: cfs(19.6) },
  // A low screen has less room for it. Phones would take a margin below the picture off its height.
  frame: { flexShrink: 1, minHeight: 0, paddingHorizontal: rem(16), paddingBottom: rem(16) },
  image: {
    flexShrink: 1,
    alignSelf: 'center',
    width: '100%',
    minHeight: 0,
    aspectRatio: 313 / 181,
    borderRadius: rem(8),
    overflow: 'hidden',
  },
});
