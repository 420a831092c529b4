/*
 * Gives the security sheets their common frame: background, scrolling, side padding and gaps.
 * Props it doesn't use itself go on to RouteSheet.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { RouteSheet, type SheetOptions } from 'src/shared/navigation/RouteSheet';
import { CommonBottomSheetBackground } from './CommonBottomSheetBackground';

/**
 * Takes the sheet options as well, such as the handleComponent that the secret phrase sheet sets.
 */
interface Props extends SheetOptions {
  children: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A sheet as high as its content, which scrolls where the screen is too small for it. */
export function SecuritySheet({ children, contentStyle, testID, ...options }: Props) {
  // Added to the bottom padding so that the last button clears the system's bar: an inset of 34
  // gives 34 + rem(16). A paddingBottom in contentStyle would replace the sum, as later styles
  // win.
  const { bottom } = useSafeAreaInsets();
  return (
    <RouteSheet hasOwnScrollView backgroundComponent={CommonBottomSheetBackground} {...options}>
      <BottomSheetScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        <View style={[styles.content, { paddingBottom: bottom + rem(16) }, contentStyle]} testID={testID}>
          {children}
        </View>
      </BottomSheetScrollView>
    </RouteSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: rem(20), paddingHorizontal: rem(16), paddingTop: rem(4) },
});
