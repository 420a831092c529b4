/*
 * Moves a highlight to whichever button was pressed last. Each target measures its own place on
 * press and hands the rectangle up, and the page keeps just one rectangle, which the highlighter
 * receives. A new press replaces the old rectangle.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor } from 'src/shared/design';
import { Highlighter, type Highlight } from 'src/shared/ui/Highlighter';
import { measureLayout } from 'src/shared/ui/measure';
import { Page, Shelf } from '../Shelf';

/**
 * The ref is on a plain wrapping view, so it is the wrapper's rectangle that gets measured, not
 * the button's inner parts.
 */
function Target({ name, onPick }: { name: string; onPick: (highlight: Highlight) => void }) {
  const view = useRef<View>(null);
  // Measures at the moment of the press, so scrolling or a new layout before it is accounted for.
  // The page position becomes x and y and the remaining fields pass through: pageX 20, pageY 140,
  // width 90, height 48 gives x 20, y 140, width 90, height 48.
  const pick = () => measureLayout(view, ({ pageX: x, pageY: y, ...size }) => onPick({ x, y, ...size }));
  return (
    <View ref={view}>
      <Button color={ButtonColor.WHITE} onPress={pick}>
        {name}
      </Button>
    </View>
  );
}

export default function Spotlight() {
  // Starts with no area, as nothing has been measured before the first press.
  const [highlight, setHighlight] = useState<Highlight>({ x: 0, y: 0, width: 0, height: 0 });
  return (
    <>
      <Page>
        <Shelf title="the spotlight glides to what is pressed">
          {['First', 'Second', 'Third'].map((name) => (
            <Target key={name} name={name} onPick={setHighlight} />
          ))}
        </Shelf>
      </Page>
      <Highlighter highlight={highlight} style={StyleSheet.absoluteFill} />
    </>
  );
}
