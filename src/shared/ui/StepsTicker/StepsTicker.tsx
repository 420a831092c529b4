/*
 * Turns a number into a row of characters in which each digit is a rolling column and the other
 * signs stand still. The whole part is formatted for the language, the decimals are cut to the
 * wanted precision, and both are joined by the language's decimal sign. That joined text serves as
 * the spoken label and gives each character its place in the gradient. The chosen style supplies
 * the text components, the colours and the manner of rolling.
 */
import MaskedView from '@react-native-masked-view/masked-view';
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { interpolateColor } from 'react-native-reanimated';
import { LinearGradient } from 'platform/gradient';
import { rem } from 'src/shared/design';
import { stepsExchange } from 'src/shared/testIds';
import { BN, type DecimalValue } from 'src/utils/decimal';
import { getDecimalSign } from 'src/utils/getDecimalSign';
import { leftToRight } from '../leftToRight';
import { Ticker } from './Ticker';
import { Styles, type StepsTickerStyle } from './styles';

export { StepsTickerStyle } from './styles';

const messages = {
  value: {
    id: 'shared.ui.StepsTicker.StepsTicker.value',
    defaultMessage: '{value, number, ravovozod_no_digits}',
  },
};

interface Props {
  icon?: ReactNode;
  /**
   * NaN leaves the whole part empty.
   */
  integer: number;
  /** From 0 to below 1. */
  fraction: DecimalValue;
  /** How many decimals show. Further ones are dropped. */
  precision?: number;
  /** Digits roll to their new value; else they jump. */
  animating: boolean;
  /**
   * In milliseconds.
   */
  animationDuration?: number;
  tickerStyle: StepsTickerStyle;
}

/** A number whose digits roll. */
export function StepsTicker({
  icon,
  integer,
  fraction,
  precision = 2,
  animating,
  animationDuration = 350,
  tickerStyle,
}: Props) {
  const intl = useIntl();
  const point = getDecimalSign(intl);
  const { IntegerText, FractionText, colors, isLinearAnimation } = Styles[tickerStyle];
  const whole = Number.isNaN(integer) ? '' : intl.formatMessage(messages.value, { value: integer });
  // Rounding down keeps the decimals from spilling into the whole part: 0.999 at precision 2 gives
  // 99, where rounding to the nearest would give 1.00 and show 00 beside an unchanged integer.
  const [, decimals = ''] = new BN(fraction).toFixed(precision, BN.ROUND_FLOOR).split('.');
  const text = whole + point + decimals;

  // Browsers show the mask itself: there each character takes the gradient's colour at its place.
  const stops = colors.map((_, index) => index / (colors.length - 1));
  // `offset` is the number of characters before this group. In 12.34 the groups start at 0, 2 and
  // 3.
  const draw = (Character: typeof IntegerText, offset: number) => (character: string, index: number) => {
    // Runs from the last colour at the left to the first at the right, like the gradient below. In
    // 12.34 the point has index 2 of 4, so it gets 0.5, the middle. The lower bound of 1 avoids
    // dividing by zero for a single character.
    const color = interpolateColor(1 - (offset + index) / Math.max(1, text.length - 1), stops, [...colors]);
    // The key is the place in the group, so a column outlives a change of its digit and can roll
    // to the new one.
    return /\d/.test(character) ? (
      <Ticker
        key={index}
        value={Number(character)}
        duration={animationDuration}
        textComponent={Character}
        {...{ animating, isLinearAnimation, color }}
      />
    ) : (
      <Character key={index} style={[styles.separator, { color }]}>
        {character}
      </Character>
    );
  };
  // Hidden from screen readers, because a column may hold all ten digits; the row's label speaks
  // for it.
  const digits = (
    <View aria-hidden style={styles.digits}>
      {[...whole].map(draw(IntegerText, 0))}
      {[point].map(draw(IntegerText, whole.length))}
      {[...decimals].map(draw(FractionText, whole.length + 1))}
    </View>
  );
  // Equal colours need no mask, as the characters carry the colour themselves.
  const isMasked = colors.some((color) => color !== colors[0]);

  return (
    <View accessible role="img" aria-label={text} style={[styles.row, leftToRight]}>
      {icon && <View testID={stepsExchange.stepsTicker}>{icon}</View>}
      {isMasked ? (
        <MaskedView androidRenderingMode="software" maskElement={digits}>
          <LinearGradient colors={colors} start={{ x: 1, y: 0 }} end={{ x: 0, y: 1 }} style={styles.digits}>
            <IntegerText style={styles.sizer}>{whole + point}</IntegerText>
            <FractionText style={styles.sizer}>{decimals}</FractionText>
          </LinearGradient>
        </MaskedView>
      ) : (
        digits
      )}
    </View>
  );
}

/**
 * The sizer is the same text made invisible: it gives the gradient its extent behind the mask.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(8), overflow: 'hidden', pointerEvents: 'none' },
  digits: { flexDirection: 'row' },
  separator: { marginRight: -rem(1) },
  sizer: { opacity: 0 },
});
