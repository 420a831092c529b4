import { createContext, use } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { OS } from '../os';
import { getTextGrowth } from '../textGrowth';
import type * as Types from './types';

const isAndroid = OS === 'android';
const IsShrinking = createContext(false);

/**
 * Phones shrink letters until the whole line is as low as its box. Its line height doesn't shrink along: the letters end at
 * 4 points wherever the box lacks a pixel. So neither the text nor those in it have one.
 */
export const FittingText: Types.FittingText = ({ style, children, ...props }) => {
  const isNested = use(IsShrinking);
  if (!isNested && !props.adjustsFontSizeToFit)
    return (
      <Text {...props} style={[style, isAndroid && limitLineHeight(props, style)]}>
        {children}
      </Text>
    );
  const { lineHeight, ...letters } = StyleSheet.flatten(style) ?? {};
  const place = !isNested && props.numberOfLines === 1 && getPlace(props, { ...letters, lineHeight });
  return (
    <Text {...props} style={[letters, place]}>
      <IsShrinking value>{children}</IsShrinking>
    </Text>
  );
};

/** From here on, lines hardly grow since Android 14: held back, too, they would be too low for their letters. */
const LARGE_SIZE = 17;

/** Android holds letters to `maxFontSizeMultiplier`, and lets their lines grow on. */
function limitLineHeight(
  { maxFontSizeMultiplier: most, allowFontScaling = true }: TextProps,
  style: TextProps['style'],
) {
  const growth = getTextGrowth();
  if (!most || most < 1 || growth <= most || !allowFontScaling) return undefined;
  const { fontSize = 0, lineHeight } = StyleSheet.flatten(style) ?? {};
  return lineHeight && fontSize < LARGE_SIZE ? { lineHeight: (lineHeight * most) / growth } : undefined;
}

/** What Inter needs of its size from the top of its letters to their bottom. */
const LETTER_HEIGHT = 1.21;

/** Keeps the line as high as its line height says, and the letters in its middle. */
function getPlace(
  { allowFontScaling = true, maxFontSizeMultiplier }: TextProps,
  {
    fontSize = 0,
    lineHeight = fontSize * LETTER_HEIGHT,
    minHeight,
    margin,
    marginVertical = margin,
    marginTop = marginVertical,
    marginBottom = marginVertical,
    textAlignVertical = 'center',
  }: TextStyle,
): TextStyle {
  const growth = allowFontScaling ? Math.min(getTextGrowth(), maxFontSizeMultiplier ?? Infinity) : 1;
  // Since Android 14 large letters grow less than small ones, and nobody tells how much: they make a line as high as they need.
  const height = lineHeight * (isAndroid ? Math.min(growth, 1) : growth);
  const spare = (height - growth * fontSize * LETTER_HEIGHT) / 2;
  const above = isAndroid ? Math.max(spare, 0) : spare;
  return {
    includeFontPadding: false,
    minHeight: minHeight ?? height,
    // Padding would take room from the letters, and rows don't count it where they align baselines.
    marginTop: add(marginTop, above),
    marginBottom: add(marginBottom, -above),
    // Android centres the letters by itself, also shrunken ones: the margins only tell its rows where the baseline is. A `top`
    // would take this back for rows around the text's parent.
    ...(isAndroid &&
      textAlignVertical === 'center' && { transform: [{ translateY: -above }], textAlignVertical }),
  };
}

const add = (margin: TextStyle['margin'] = 0, more: number) =>
  typeof margin === 'number' ? margin + more : margin;
