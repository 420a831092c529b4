import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { MountedSheet, type MountedSheetHandle, type MountedSheetProps } from './MountedSheet';
import type { SheetHandle } from './OverlaySheet';

interface Props extends Omit<MountedSheetProps, 'onClose' | 'ref'> {
  ref?: Ref<SheetHandle>;
}

/**
 * A sheet that is part of its screen, so that other screens and sheets (a top-up, say) open above it. It stands last in
 * the screen, and its content starts afresh each time.
 */
export function ScreenSheet({ ref, ...options }: Props) {
  const sheet = useRef<MountedSheetHandle>(null);
  const [{ opening, phase }, setState] = useState({
    opening: 0,
    phase: 'closed' as 'open' | 'closing' | 'closed',
  });
  useImperativeHandle(ref, () => ({
    present: () =>
      setState((state) => (state.phase === 'open' ? state : { opening: state.opening + 1, phase: 'open' })),
    close() {
      sheet.current?.close();
      setState((state) => (state.phase === 'open' ? { ...state, phase: 'closing' } : state));
    },
  }));

  if (phase === 'closed') return null;
  return (
    <MountedSheet
      key={opening}
      ref={sheet}
      hasFirmBackdrop
      {...options}
      // The next one may have opened while this one slid away.
      onClose={() => setState((state) => (state.opening === opening ? { ...state, phase: 'closed' } : state))}
    />
  );
}
