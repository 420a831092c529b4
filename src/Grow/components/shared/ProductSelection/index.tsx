/*
 * Lists the available fixed jar products in a bottom sheet and reports the one that is tapped. The
 * parent owns the sheet's ref and opens it from outside; in here the ref serves only to close it.
 * The products come from the store, so the list follows it while the sheet is mounted. A tap first
 * closes the sheet and then hands the product to the parent, which decides what to do with it.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFrameSize } from 'platform/frame';
import type { JarProduct } from '../../../model/records';
import { getAvailableFixedJarProducts } from '../../../store/productSelectors';
import { IconType, rem, TextStyles } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { BottomSheetBackgroundGradient } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundGradient';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { JarProductView } from '../JarProductView';
import { looks } from '../looks';
import { SquareButton } from '../SquareButton';

const messages = {
  title: { id: 'Grow.components.shared.ProductSelection.index.title', defaultMessage: 'Available Jars' },
  close: { id: 'Grow.components.shared.ProductSelection.index.close', defaultMessage: 'Close' },
};

/**
 * Slightly underdamped: critical damping would be 2 × √(300 × 0.7) ≈ 29, and 20 is below that, so
 * the sheet swings a little past its end before it rests.
 */
const SPRING = { stiffness: 300, mass: 0.7, damping: 20 };

interface Props {
  /**
   * Shared with the parent, and null until the sheet has mounted.
   */
  sheetRef: RefObject<SheetHandle | null>;
  onPress: (product: JarProduct) => void;
}

/** Offers another product for the jar that is being made. */
export function ProductSelection({ sheetRef, onPress }: Props) {
  const { formatMessage } = useIntl();
  // The sheet grows with its content up to 80% of this: in a frame 800 high it stops at 640, and
  // the rest of the list scrolls.
  const { height } = useFrameSize();
  // Added to the padding below the last product, so that it can be scrolled clear of the system's
  // bottom bar.
  const { bottom } = useSafeAreaInsets();
  const products = useAppSelector(getAvailableFixedJarProducts);

  // The optional call makes this do nothing while no sheet is attached to the ref.
  const close = () => sheetRef.current?.close();
  // Closing comes first, so that the sheet is already on its way out when the parent reacts, for
  // instance by navigating.
  const choose = (product: JarProduct) => {
    close();
    onPress(product);
  };
  return (
    <OverlaySheet
      ref={sheetRef}
      animationConfigs={SPRING}
      maxDynamicContentSize={0.8 * height}
      handleComponent={null}
      backgroundComponent={BottomSheetBackgroundGradient}
    >
      <BottomSheetScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <View style={[styles.content, { paddingBottom: bottom + rem(16) }]}>
          <View style={styles.header}>
            <TextStyles.TitleS role="heading" style={looks.fill}>
              <FormattedMessage {...messages.title} />
            </TextStyles.TitleS>
            <SquareButton icon={IconType.CROSS} label={formatMessage(messages.close)} onPress={close} />
          </View>
          {products.map((product) => (
            <JarProductView key={product.id} compact product={product} onPress={() => choose(product)} />
          ))}
        </View>
      </BottomSheetScrollView>
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: rem(12), padding: rem(16) },
  header: { flexDirection: 'row', alignItems: 'center', gap: rem(12), paddingVertical: rem(4) },
});
