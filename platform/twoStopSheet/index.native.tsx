import BottomSheet, {
  BottomSheetScrollView,
  type BottomSheetProps,
  type BottomSheetScrollViewMethods,
} from '@gorhom/bottom-sheet';
import { useImperativeHandle, useMemo, useRef } from 'react';
import type { TwoStopSheet as Sheet } from './types';

/** The direction in which a finger first goes this far decides whether it lifts the sheet. */
const firstMove = { activeOffsetY: [-10, 10], failOffsetX: [-10, 10] } satisfies Partial<BottomSheetProps>;

export const TwoStopSheet: Sheet = ({ ref, restingHeight, background, style, contentStyle, children }) => {
  const sheet = useRef<BottomSheet>(null);
  const list = useRef<BottomSheetScrollViewMethods>(null);
  const snapPoints = useMemo(() => [restingHeight, '100%'], [restingHeight]);
  useImperativeHandle(
    ref,
    () => ({
      reset() {
        list.current?.scrollTo({ y: 0, animated: false });
        sheet.current?.collapse({ duration: 1 });
      },
    }),
    [],
  );

  return (
    <BottomSheet
      ref={sheet}
      accessible={false}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      animateOnMount={false}
      // Room for it would be laid out anew at every frame of a drag.
      enableOverDrag={false}
      overDragResistanceFactor={0}
      handleComponent={null}
      backgroundComponent={background}
      {...firstMove}
    >
      <BottomSheetScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        style={style}
        contentContainerStyle={contentStyle}
      >
        {children}
      </BottomSheetScrollView>
    </BottomSheet>
  );
};
