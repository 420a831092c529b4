/*
 * Wraps arbitrary tiles in an overlay sheet with a fixed title above a scrolling body. Opening is
 * left to the caller, through ref or isDue.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextStyles, rem } from 'src/shared/design';
import { tradeScreen } from 'src/shared/testIds';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { BottomSheetBackground } from '../../BottomSheetBackground';

interface Props {
  title: MessageDescriptor;
  children: ReactNode;
  /**
   * Heights as shares of the available space. They alone set the size, as sizing by content is
   * turned off, so a long list scrolls and does not stretch the sheet.
   */
  snapPoints?: string[];
  /** Opens it by itself whenever this turns true. */
  isDue?: boolean;
  titleTestID?: string;
  ref?: Ref<SheetHandle>;
}

/**
 * Shared by all sheets that give no snap points, so the default is not a new array on every
 * render.
 */
const HALF = ['50%'];

/** A sheet from which a token or currency is chosen. */
export function TokenSelectionBottomSheet({
  title,
  children,
  snapPoints = HALF,
  isDue,
  titleTestID,
  ref,
}: Props) {
  // The top inset keeps the sheet below the status bar; the bottom one is added to the padding so
  // that the last tile can scroll clear of the system area.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <OverlaySheet
      {...{ ref, isDue, snapPoints }}
      enableDynamicSizing={false}
      topInset={top}
      backgroundComponent={BottomSheetBackground}
    >
      <TextStyles.CalloutL role="heading" style={styles.title} testID={titleTestID}>
        <FormattedMessage {...title} />
      </TextStyles.CalloutL>
      <BottomSheetScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(24) }]}
        testID={tradeScreen.bottomSheetScrollView}
      >
        {children}
      </BottomSheetScrollView>
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', marginBottom: rem(16) },
  content: { paddingHorizontal: rem(16), gap: rem(6) },
});
