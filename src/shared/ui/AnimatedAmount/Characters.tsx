import { memo, useEffect, useMemo, useRef, useState, type RefObject } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { isPutAway, SlidingView } from 'platform/motion';
import { LEAVING_TIME } from 'platform/motion/spring';
import { PlainView } from 'platform/plainView';
import { inSpareTime } from 'platform/spareTime';
import { cfs } from 'src/shared/design';
import { getKey, getSigns } from './amountText';
import type { DigitLook, Look } from './looks';

interface Character {
  key: string;
  text: string;
  look: DigitLook;
}

interface PlacedCharacter extends Character {
  left: number;
  top: number;
  isFirst: boolean;
}

interface Props {
  text: string;
  look: Look;
  scale: number;
  /** Screen readers skip it: a field next to it tells them the amount. */
  isHidden: boolean;
  /** The token whose sign stands before the amount. */
  currency?: string;
  testID?: string;
}

/** The characters of an amount. Only those that change move: the old one out of the row, the new one into it. */
export function Characters({ text, look, scale, isHidden, currency = '', testID }: Props) {
  const row = useRef<View>(null);
  const intl = useIntl();
  const signs = useMemo(() => getSigns(intl), [intl]);
  const characters = getCharacters(text, look, signs);
  const label = `${currency} ${characters.map((character) => character.text).join('')}`.trim();
  const { changes, leaving } = useChanges(text, characters, row);
  const height = cfs(look.Digit.lineHeight * scale);

  return (
    <View
      ref={row}
      accessible
      role="img"
      aria-label={label}
      aria-hidden={isHidden}
      style={styles.row}
      testID={testID}
    >
      {characters.map(({ key, ...character }) => (
        <Cell key={key} {...character} scale={scale} slidesIn={changes > 0} height={height} />
      ))}
      {leaving.map(({ key, left, top, isFirst, ...character }) => (
        <View key={key} style={[styles.cell, styles.leaving, { left, top }]} aria-hidden>
          <SlidingView to={isFirst ? -height : height}>
            <Digit {...character} scale={scale} />
          </SlidingView>
        </View>
      ))}
    </View>
  );
}

function getCharacters(
  text: string,
  { Digit: whole, FractionDigit: fraction = whole }: Look,
  signs: ReturnType<typeof getSigns>,
): Character[] {
  const point = text.indexOf('.');
  return [...text].map((character, index) => ({
    key: getKey(index, text),
    text: signs[character] ?? character,
    look: point >= 0 && index >= point ? fraction : whole,
  }));
}

/**
 * The characters that the last changes took away, at the places where they stood. `changes` is 0 until the first one,
 * so that nothing slides when the amount is first shown.
 */
function useChanges(text: string, characters: Character[], row: RefObject<View | null>) {
  const [state, setState] = useState({ text, changes: 0, leaving: [] as PlacedCharacter[] });
  const shown = useRef<PlacedCharacter[]>([]);

  // Characters leave in the same drawing in which others take their places.
  if (state.text !== text) {
    const changes = state.changes + 1;
    const gone = shown.current
      .filter((old) => !characters.some(({ key }) => key === old.key))
      .map((old) => ({ ...old, key: `${old.key} leaving ${changes}` }));
    setState({ text, changes, leaving: [...state.leaving, ...gone] });
  }

  useEffect(() => {
    if (isPutAway(row.current)) {
      // There is nothing to measure. As many digits stand where those before them stood.
      const before = shown.current;
      const hasPlaces = before.length === characters.length;
      shown.current = hasPlaces
        ? characters.map((character, index) => ({ ...before[index]!, ...character }))
        : [];
    } else {
      const places = [...(row.current?.children ?? [])] as View[];
      shown.current = characters.map((character, index) => ({
        ...character,
        left: places[index]?.offsetLeft ?? 0,
        top: places[index]?.offsetTop ?? 0,
        isFirst: index === 0,
      }));
    }
    const parting = state.leaving;
    if (parting.length === 0) return;
    const clear = () =>
      setState((now) => ({ ...now, leaving: now.leaving.filter((old) => !parting.includes(old)) }));
    // They are out of sight by then.
    setTimeout(() => inSpareTime(clear), LEAVING_TIME);
    // The characters, and those that leave, follow from the text.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [text, row]);

  return state;
}

interface DigitProps {
  text: string;
  look: DigitLook;
  scale: number;
}

interface CellProps extends DigitProps {
  slidesIn: boolean;
  height: number;
}

const Cell = memo(function Cell({ slidesIn, height, ...digit }: CellProps) {
  return (
    <PlainView style={styles.cell}>
      <SlidingView from={slidesIn ? height : 0}>
        <Digit {...digit} />
      </SlidingView>
    </PlainView>
  );
});

function Digit({ text, look: { Text, size, lineHeight, color }, scale }: DigitProps) {
  const style = {
    fontSize: cfs(size * scale),
    lineHeight: cfs(lineHeight * scale),
    ...(color && { color }),
  };
  return (
    <Text style={[styles.digit, style]} allowFontScaling={false}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline' },
  // Each cell clips for itself: the row takes its new width at once, while its contents still glide.
  cell: { overflow: 'hidden' },
  leaving: { position: 'absolute' },
  digit: { fontVariant: ['tabular-nums'] },
});
