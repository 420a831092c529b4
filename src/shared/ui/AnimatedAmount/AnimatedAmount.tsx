import { memo, useState, type ReactNode, type Ref } from 'react';
import { useIntl } from 'react-intl';
import { Pressable, StyleSheet, TextInput, View, type StyleProp, type ViewStyle } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { keepsFieldFocused } from 'platform/keyboard/fieldFocus';
import { locales } from 'platform/locales';
import { GlidingView } from 'platform/motion';
import { cfs, rem } from 'src/shared/design';
import { DESIGN_WIDTH } from 'src/shared/hooks/useIsNarrow';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { sendSummary } from 'src/shared/testIds';
import type { Tokens } from 'src/utils/decimal';
import { getDecimalSign } from 'src/utils/getDecimalSign';
import { getLogoMargin, RozivLogoSymbol } from '../RozivLogoSymbol';
import { formattedNumber, numberOfDigits } from './amountText';
import { Caret } from './Caret';
import { Characters } from './Characters';
import { AnimatedAmountStyle, Styles, type Look } from './looks';
import { useTokenPrecision } from './tokenPrecision';
import { useField, type InputHandle } from './useField';
import { validate } from './validate';

const fullSizeCharactersFlag = featureFlag('feature_dec_input_count_of_nonscaled_symbols', 6);
const smallestScaleFlag = featureFlag('feature_dec_input_min_font_scale', 0.5);

interface Props {
  /** ASCII digits with at most one point and no separators; empty for none. */
  amount: Tokens;
  inputStyle?: AnimatedAmountStyle;
  tokenSymbol?: string;
  /** Takes the focus whenever the screen around it gains it. */
  autoFocus?: boolean;
  editable?: boolean;
  /** Decimal places in place of the token's. */
  forcedPrecision?: number;
  /** Fills the fraction up with zeros, unless editable. */
  alwaysDisplayFraction?: boolean;
  /** Receives well-formed amounts only. */
  onChange?: (amount: Tokens) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onRenderLeftView?: (scale: number) => ReactNode;
  onRenderRightView?: (scale: number) => ReactNode;
  /** Leaves the place before the digits to `onRenderLeftView`, for Roziv too. */
  omitSymbol?: boolean;
  blurOnSubmit?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<InputHandle>;
}

/** An amount whose digits slide as they change, and a field to type it into. */
export function AnimatedAmount({
  amount,
  inputStyle = AnimatedAmountStyle.DEFAULT,
  tokenSymbol,
  autoFocus = false,
  editable = true,
  forcedPrecision,
  alwaysDisplayFraction = false,
  onChange,
  onRenderLeftView,
  onRenderRightView,
  omitSymbol = false,
  blurOnSubmit = false,
  style,
  testID,
  ...focusing
}: Props) {
  const intl = useIntl();
  const look = Styles[inputStyle];
  const tokenPrecision = useTokenPrecision(tokenSymbol);
  const precision = forcedPrecision ?? tokenPrecision;
  const text = formattedNumber(amount, precision, !editable && alwaysDisplayFraction);
  // On a narrow phone the amount shrinks, as it must never be cut off.
  const narrowing = Math.min(1, useFrameSize().width / DESIGN_WIDTH);
  const shrinking = useShrinking(text);
  const scale = shrinking * narrowing;
  const isHeightLocked = useHasBeenTrue(shrinking === 1);
  const minHeight = isHeightLocked ? cfs(look.Digit.lineHeight * narrowing) : undefined;
  const { isFocused, focus, fieldProps } = useField({ autoFocus, editable, ...focusing });

  const change = (typed: string) => {
    const accepted = validate(typed, amount, precision, getDecimalSign(intl));
    if (accepted !== null) onChange?.(accepted);
  };
  const hasMark = tokenSymbol === 'ROZIV' && !omitSymbol;
  const leftView = hasMark ? <Mark look={look} scale={scale} /> : onRenderLeftView?.(scale);
  const rightView = onRenderRightView?.(scale);

  return (
    <Pressable
      accessible={false}
      focusable={false}
      disabled={!editable}
      onPress={focus}
      style={[styles.row, leftToRight, editable && styles.editable, style]}
      testID={testID}
      {...(editable && keepsFieldFocused)}
    >
      <GlidingView style={[styles.group, { minHeight }]}>
        {leftView && <View style={{ marginRight: rem(look.leftViewGap) }}>{leftView}</View>}
        <Characters
          text={text}
          look={look}
          scale={scale}
          isHidden={editable}
          currency={hasMark ? tokenSymbol : undefined}
          testID={sendSummary.digitsContainer}
        />
      </GlidingView>
      {(editable || rightView) && (
        <GlidingView style={styles.group}>
          {editable && <Caret isVisible={isFocused} />}
          {rightView && <View style={{ marginLeft: rem(look.rightViewGap) }}>{rightView}</View>}
        </GlidingView>
      )}
      {editable && (
        <View style={styles.field}>
          <TextInput
            {...fieldProps}
            value={amount}
            accessibilityLabel={tokenSymbol}
            onChangeText={change}
            inputMode="decimal"
            submitBehavior={blurOnSubmit ? 'blurAndSubmit' : 'submit'}
            caretHidden
            contextMenuHidden
            style={StyleSheet.absoluteFill}
            testID={sendSummary.input}
          />
        </View>
      )}
    </Pressable>
  );
}

const Mark = memo(function Mark({ look, scale }: { look: Look; scale: number }) {
  const size = { width: rem(look.rozivIconWidth * scale), height: rem(look.rozivIconHeight * scale) };
  return (
    <RozivLogoSymbol
      {...size}
      style={{ marginHorizontal: -getLogoMargin(size.width, size.height) }}
      tint={look.rozivIconColor}
      testID={sendSummary.rozivSymbol}
    />
  );
});

/** Long amounts are drawn smaller. */
function useShrinking(text: string): number {
  const fullSizeCharacters = useFeatureFlag(fullSizeCharactersFlag);
  const smallest = useFeatureFlag(smallestScaleFlag);
  return Math.min(1, Math.max(smallest, fullSizeCharacters / numberOfDigits(text)));
}

/** A row that was once drawn at full size keeps its height while its characters shrink. */
function useHasBeenTrue(value: boolean): boolean {
  const [hasBeen, setHasBeen] = useState(value);
  if (value && !hasBeen) setHasBeen(true);
  return hasBeen;
}

// Amounts read from left to right in every language, but stand at the side where lines of the language begin.
// The browser's style sheets refuse to know the first of these properties.
const leftToRight: ViewStyle = {
  direction: 'ltr',
  justifyContent: locales.isRTL() ? 'flex-end' : 'flex-start',
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  editable: { paddingRight: rem(12) },
  group: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  // Around the field: Android's text fields take touches whatever they are told.
  field: { ...StyleSheet.absoluteFill, opacity: 0, pointerEvents: 'none' },
});
