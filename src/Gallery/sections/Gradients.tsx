/*
 * Shows one bordered frame for each variation in a table, then a row of drawings at their default
 * and at given sizes. Each frame starts from the same amber gradient, running from top to bottom,
 * and its table entry overrides only what it sets.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import { RozivLogoSymbol } from 'src/shared/ui/RozivLogoSymbol';
import { StepsIcon } from 'src/shared/ui/StepsIcon';
import { Page } from '../Shelf';

type Props = ComponentProps<typeof GradientBorderedView>;

/**
 * Gradient points are fractions of the view's size: this one is the middle of the top edge.
 */
const top = { x: 0.5, y: 0 };
const bottom = { x: 0.5, y: 1 };
const amber = ['rgb(255, 215, 12)', 'rgba(255, 120, 70, 0.2)'];
/**
 * Colours and both points are optional here, though the component requires them, because the
 * render below supplies defaults.
 */
const frames: [caption: string, props: Omit<Props, 'colors' | 'startPoint' | 'endPoint'> & Partial<Props>][] =
  [
    ['All corners 12', { borderRadius: 12 }],
    ['Top start corner 4', { borderRadius: 12, borderTopStartRadius: 4 }],
    ['Bottom end corner only', { borderBottomEndRadius: 20 }],
    ['The style’s radius, 3 wide', { style: { borderRadius: 20, borderWidth: 3 } }],
    [
      'Pill, clipping its content',
      { borderRadius: 100, style: { overflow: 'hidden', backgroundColor: Colors.white10 } },
    ],
    [
      'Three colours, corner to corner',
      {
        borderRadius: 16,
        colors: [Colors.pink, Colors.violet, Colors.tealGreen],
        startPoint: { x: 0, y: 0 },
        endPoint: { x: 1, y: 1 },
      },
    ],
  ];

/** Gradient borders, and vector drawings in design units. */
export default function Gradients() {
  // The order of props matters: an entry's props follow the defaults and so replace them. Its
  // style is taken out first and merged last, so a borderWidth of 3 beats the frame's 1 while the
  // padding of the frame stays.
  return (
    <Page>
      {frames.map(([caption, { style, ...props }]) => (
        <GradientBorderedView
          key={caption}
          colors={amber}
          startPoint={top}
          endPoint={bottom}
          {...props}
          style={[styles.frame, style]}
        >
          <TextStyles.BodyM>{caption}</TextStyles.BodyM>
        </GradientBorderedView>
      ))}
      <View style={styles.row}>
        <StepsIcon />
        <StepsIcon width={rem(38)} height={rem(52)} />
        <RozivLogoSymbol />
        <RozivLogoSymbol tint={Colors.tealGreen} width={rem(49)} height={rem(36)} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1, padding: rem(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(24) },
});
