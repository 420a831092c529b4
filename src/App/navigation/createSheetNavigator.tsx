import {
  StackRouter,
  createNavigatorFactory,
  useNavigationBuilder,
  type ParamListBase,
  type TypedNavigator,
} from '@react-navigation/native';
import type { StackTypeBag } from '@react-navigation/stack';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetContext } from 'src/shared/navigation/SheetContext';

/** Long enough for a sheet to slide out. */
const CLOSING_TIME = 450;

interface Sheet {
  route: { key: string; name: string };
  render: () => ReactNode;
}

/**
 * A stack whose first route is the app and whose other routes are sheets over it. They are drawn in place, not in
 * a window of their own, so that toasts and the screen lock stay in front of them.
 */
function SheetNavigator({ children }: { children: ReactNode }) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, { children });
  const [base, ...open] = state.routes.map(({ key }) => descriptors[key] as Sheet);
  // A sheet whose route has ceased to exist goes at once: what it showed is gone with the user.
  const closing = useClosing(open).filter(({ route }) => state.routeNames.includes(route.name));

  return render(
    <>
      <View style={styles.base} aria-hidden={open.length > 0}>
        {base?.render()}
      </View>
      {[...open, ...closing].map((sheet) => (
        <View
          key={sheet.route.key}
          aria-hidden={sheet !== open.at(-1)}
          style={[StyleSheet.absoluteFill, closing.includes(sheet) ? styles.closing : styles.open]}
        >
          <SheetContext value={closing.includes(sheet) ? 'closing' : 'open'}>{sheet.render()}</SheetContext>
        </View>
      ))}
    </>,
  );
}

/** The sheets that were open a moment ago. */
function useClosing(open: Sheet[]): Sheet[] {
  const keys = open.map(({ route }) => route.key).join();
  const [last, setLast] = useState({ keys, open, closing: [] as Sheet[] });
  if (last.keys !== keys) {
    const closing = [...last.open, ...last.closing].filter(({ route }) => !keys.includes(route.key));
    setLast({ keys, open, closing });
  }

  useEffect(() => {
    if (last.closing.length === 0) return;
    const timer = setTimeout(() => setLast({ ...last, closing: [] }), CLOSING_TIME);
    return () => clearTimeout(timer);
  }, [last]);

  return last.closing;
}

export const createSheetNavigator = (): TypedNavigator<StackTypeBag<ParamListBase, undefined>> =>
  createNavigatorFactory(SheetNavigator)();

const styles = StyleSheet.create({
  base: { flex: 1 },
  open: { overflow: 'hidden' },
  closing: { overflow: 'hidden', pointerEvents: 'none' },
});
