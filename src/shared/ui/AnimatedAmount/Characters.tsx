import { memo, useLayoutEffect, useRef, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { SlidingView } from 'platform/motion';
import { LEAVING_TIME } from 'platform/motion/spring';
import { cfs } from 'src/shared/design';
import { getKey } from './amountText';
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
  /** For screen readers, to which a field next to it already tells the amount. */
  isHidden: boolean;
  testID?: string;
}

/** The characters of an amount. Only those that change move: the old one out of the row, the new one into it. */
export function Characters({ text, look, scale, isHidden, testID }: Props) {
  const row = useRef<View>(null);
  const characters = getCharacters(text, look);
  const leaving = useLeavingCharacters(text, characters, row);
  const hasChanged = useHasChanged(text);
  const height = cfs(look.Digit.lineHeight * scale);

  return (
    <View ref={row} role="img" aria-label={text} aria-hidden={isHidden} style={styles.row} testID={testID}>
      {characters.map(({ key, ...character }) => (
        <Cell key={key} {...character} scale={scale} slidesIn={hasChanged} height={height} />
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

function getCharacters(text: string, { Digit: whole, FractionDigit: fraction = whole }: Look): Character[] {
  const point = text.indexOf('.');
  return [...text].map((character, index) => ({
    key: getKey(index, text),
    text: character,
    look: point >= 0 && index >= point ? fraction : whole,
  }));
}

/** False until the first change, so that nothing slides when the amount is first shown. */
function useHasChanged(text: string): boolean {
  const [state, setState] = useState({ text, hasChanged: false });
  if (state.text !== text) setState({ text, hasChanged: true });
  return state.hasChanged;
}

let departures = 0;

/** The characters that the last changes took away, at the places where they stood. */
function useLeavingCharacters(text: string, characters: Character[], row: RefObject<View | null>) {
  const [leaving, setLeaving] = useState<PlacedCharacter[]>([]);
  const shown = useRef<PlacedCharacter[]>([]);

  useLayoutEffect(() => {
    const places = [...(row.current?.children ?? [])] as View[];
    const gone = shown.current.filter((old) => !characters.some(({ key }) => key === old.key));
    shown.current = characters.map((character, index) => ({
      ...character,
      left: places[index]?.offsetLeft ?? 0,
      top: places[index]?.offsetTop ?? 0,
      isFirst: index === 0,
    }));
    if (gone.length === 0) return;
    const departure = ++departures;
    const parting = gone.map((old) => ({ ...old, key: `${old.key} leaving ${departure}` }));
    setLeaving((before) => [...before, ...parting]);
    setTimeout(() => setLeaving((before) => before.filter((old) => !parting.includes(old))), LEAVING_TIME);
    // The characters follow from the text.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [text, row]);

  return leaving;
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
    <View style={styles.cell}>
      <SlidingView from={slidesIn ? height : 0}>
        <Digit {...digit} />
      </SlidingView>
    </View>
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
