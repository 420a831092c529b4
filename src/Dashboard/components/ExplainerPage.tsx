/*
 * Shows a titled page with a picture and a list of headed texts, which slides in from the end side
 * of the screen. It slides out once the surrounding SheetContext reads 'closing'. The page neither
 * starts its closing nor removes itself: onBack passes the wish on, and whoever provides the
 * context must keep the page mounted for the 300 ms of the exit.
 */
import { use, type ReactNode } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { locales } from 'platform/locales';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { SheetContext } from 'src/shared/navigation/SheetContext';
import { Background } from 'src/shared/ui/Background/Background';
import { BackBar } from './BackBar';

interface Props {
  title: MessageDescriptor;
  picture: ReactNode;
  /**
   * The heading's id serves as the React key, so one page must not use the same heading twice.
   */
  sections: [heading: MessageDescriptor, text: MessageDescriptor][];
  onBack: () => void;
  /** Stays below the text. */
  footer?: ReactNode;
}

/** A page that slides over the whole app, and over the claim sheet, which is still there when the user returns. */
export function ExplainerPage({ title, picture, sections, onBack, footer }: Props) {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeAreaInsets();
  // Any other value of the context, including none, selects the entrance.
  const isClosing = use(SheetContext) === 'closing';

  return (
    <Animated.View style={[styles.page, isClosing ? motion.leaving : motion.entering]}>
      <Background />
      <BackBar title={formatMessage(title)} onBack={onBack} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={{ paddingBottom: bottom + rem(24) }}>
        <View aria-hidden style={styles.picture}>
          {picture}
        </View>
        <View style={styles.sections}>
          {sections.map(([heading, text]) => (
            <View key={heading.id}>
              <TextStyles.TitleS role="heading">{formatMessage(heading)}</TextStyles.TitleS>
              <TextStyles.BodyS style={styles.text}>{formatMessage(text)}</TextStyles.BodyS>
            </View>
          ))}
        </View>
      </ScrollView>
      {footer}
    </Animated.View>
  );
}

/**
 * A percentage counts from the page's own width, so 100% is just out of view on any screen. The
 * direction is read once, when the module loads; right to left, the page comes from the left.
 */
const away = { transform: [{ translateX: locales.isRTL() ? '-100%' : '100%' }] } as const;
const there = { transform: [{ translateX: '0%' }] } as const;
/**
 * Filling both ways holds the end states: an entering page does not flash in place before its
 * first frame, and a leaving one stays outside until it is unmounted.
 */
const timing = {
  animationDuration: 300,
  animationTimingFunction: 'ease-out',
  animationFillMode: 'both',
} as const;

/**
 * The exit is the entrance with its two ends swapped.
 */
const motion = css.create({
  entering: { animationName: { from: away, to: there }, ...timing },
  leaving: { animationName: { from: there, to: away }, ...timing },
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { alignItems: 'center' },
  sections: { gap: rem(30), marginHorizontal: rem(36) },
  text: { marginTop: rem(8), color: Colors.white80 },
});
