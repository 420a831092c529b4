import { Children, useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { entrance, exit } from 'src/shared/ui/motion';
import { rem } from 'src/shared/design';
import { useTimeout } from 'src/shared/hooks/useTimeout';

const DURATION = 250;

interface Props {
  /** Elements, each with a key of its own. */
  children: ReactNode;
  /** The children take each other's place: one that leaves holds no room, and the next comes when it has faded. */
  isExclusive?: boolean;
}

/** Fades its children in when they come, and keeps them until they have faded out when they go. */
export function Presence({ children, isExclusive = false }: Props) {
  const present = Children.toArray(children) as ReactElement[];
  const keys = present.map(({ key }) => key).join();
  const [last, setLast] = useState({ keys, present, shown: present });
  const [firstKeys] = useState(keys);
  const hasChanged = keys !== firstKeys;
  const findPresent = (child: ReactElement) => present.find(({ key }) => key === child.key);

  if (last.keys !== keys) {
    const shown = [...present];
    last.shown.forEach((child, index) => findPresent(child) || shown.splice(index, 0, child));
    setLast({ keys, present, shown });
  }
  useTimeout(
    () => setLast({ ...last, shown: last.present }),
    last.shown.length > last.present.length ? DURATION : undefined,
  );

  return last.shown.map((shown) => {
    const child = findPresent(shown);
    const leaving = [
      exit({ duration: DURATION, rise: isExclusive ? 0 : -rem(24) }),
      styles.leaving,
      isExclusive && styles.over,
    ];
    return (
      <Animated.View
        key={shown.key}
        aria-hidden={!child}
        style={
          child ? entrance({ duration: DURATION, delay: isExclusive && hasChanged ? DURATION : 0 }) : leaving
        }
      >
        {child ?? shown}
      </Animated.View>
    );
  });
}

const styles = StyleSheet.create({
  leaving: { pointerEvents: 'none' },
  over: { position: 'absolute', top: 0, start: 0, end: 0 },
});
