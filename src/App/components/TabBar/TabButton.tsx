/*
 * Draws one tab with its icon, badge and label, and plays the icon's animation when pressed. Until
 * the first press only a still icon is shown; the press sets the source, which mounts the
 * animation. Its first onDrawn starts it and removes the still icon, and later presses play it
 * through the ref. The selection only changes colours and text style, so choosing a tab by other
 * means moves nothing.
 */
import { useId, useMemo, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Stop } from 'react-native-svg';
import { Animation } from 'platform/animation';
import type { AnimationHandle } from 'platform/animation/types';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useNavigationVersion2 } from 'src/shared/navigation/tabBar';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import type { TabLook } from './useTabLooks';

const animatedIcons = featureFlag('feature_bottom_bar_items_animatable', false);

const UNSELECTED = 'rgb(168, 157, 187)';
/**
 * Names of layers inside the animations, which must match those in the files for the colour to
 * reach them.
 */
const COLOURED_PARTS = [
  ...[1, 2, 3].map((number) => `outlines ${number}`),
  ...[1, 2, 3, 4].map((number) => `Shape Layer ${number}.Fill 1`),
];

interface Props extends TabLook {
  name: string;
  label: string;
  isSelected: boolean;
  onPress: (name: string) => void;
}

export function TabButton({
  name,
  label,
  isSelected,
  onPress,
  tabBarBadge: Badge,
  tabBarIcon,
  tabBarAnimation,
  testID,
}: Props) {
  // Without the flag, or for a tab that has no animation, this is undefined and the plain icon is
  // used throughout.
  const animated = useFeatureFlag(animatedIcons) ? tabBarAnimation : undefined;
  const Icon = animated?.restingIcon ?? tabBarIcon;
  const [wasPressed, setPressed] = useState(false);
  // Set by the first press and kept from then on, also after another tab is chosen.
  const source = wasPressed ? animated?.source : undefined;
  const hasGradient = !useNavigationVersion2() && !isSelected && !animated;
  // Several tabs are on screen at once, and url(#id) must find the gradient of its own button.
  const gradientId = useId();
  const animation = useRef<AnimationHandle>(null);
  // Keeps the still icon in place until the animation has something to show, or the tab would be
  // empty for a moment.
  const [isDrawn, setDrawn] = useState(false);
  const color = isSelected ? Colors.pink : UNSELECTED;
  // Kept between renders, so the filters are a new list only when the colour changes.
  const colorFilters = useMemo(() => COLOURED_PARTS.map((keypath) => ({ keypath, color })), [color]);
  const Label = isSelected ? TextStyles.CalloutM : TextStyles.Footnote;

  const press = () => {
    onPress(name);
    setPressed(true);
    // At the first press the ref is still null and this does nothing; onDrawn makes up for it.
    animation.current?.play();
  };

  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      hitSlop={rem(12)}
      onPress={press}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      testID={testID}
    >
      <View style={styles.icon}>
        {source && (
          <Animation
            ref={animation}
            source={source}
            colorFilters={colorFilters}
            onDrawn={() => {
              // The icon is drawn anew for another colour too, which no press has asked for.
              if (isDrawn) return;
              // Set once and never taken back, so later calls of onDrawn return early and the
              // still icon stays away.
              setDrawn(true);
              animation.current?.play();
            }}
            style={StyleSheet.absoluteFill}
          />
        )}
        {!(source && isDrawn) && Icon && (
          <Icon color={hasGradient ? `url(#${gradientId})` : color}>
            {hasGradient && (
              <Defs>
                <LinearGradient id={gradientId} x1="0" y1="0" x2="0" y2="1">
                  <Stop offset="0" stopColor={Colors.white} />
                  <Stop offset="1" stopColor="#ff99c5" />
                </LinearGradient>
              </Defs>
            )}
          </Icon>
        )}
      </View>
      {Badge && (
        <View style={styles.badge}>
          <Badge isSelected={isSelected} />
        </View>
      )}
      <Label allowFontScaling={false} numberOfLines={1} style={styles.label}>
        {label}
      </Label>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Five of them fit a narrow phone only by giving way.
  button: { width: rem(62), flexShrink: 1, marginHorizontal: rem(4), alignItems: 'center' },
  pressed: { opacity: 0.5 },
  // Icons take no press: they may change under a finger, and a press that began on what has left would be lost.
  icon: {
    width: rem(32),
    height: rem(32),
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  badge: { position: 'absolute', top: 0, end: rem(15), pointerEvents: 'none' },
  label: {
    width: rem(70),
    maxWidth: rem(70),
    height: rem(17),
    lineHeight: rem(17),
    color: Colors.white,
    textAlign: 'center',
    pointerEvents: 'none',
  },
});
