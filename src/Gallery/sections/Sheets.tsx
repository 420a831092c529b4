/*
 * Opens bottom sheets with different backdrops and backgrounds, and shows one picture in every
 * resize mode, with and without the image feature turned on. The chosen sheet's name is the state
 * that ties the page together: it is the button's label, the key into the table of props and the
 * title in the sheet. Choosing a name mounts that sheet, and its onClose resets the name, which
 * takes it away again.
 */
import BottomSheet, { BottomSheetView, type BottomSheetProps } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import gift from 'assets/images/gift.webp';
import { Button, ButtonColor, Colors, TextStyles } from 'src/shared/design';
import { Backdrop } from 'src/shared/ui/BottomSheet/Backdrop';
import { BottomSheetBackground } from 'src/shared/ui/BottomSheet/BottomSheetBackground';
import { BottomSheetBackgroundGradient } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundGradient';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { ImageBackground } from 'src/shared/ui/FastImage/ImageBackground';
import { imageSize } from 'src/shared/ui/FastImage/imageSize';
import { ResizeMode } from 'src/shared/ui/FastImage/resizeMode';
import { FeatureFlags } from '../FeatureFlags';
import { Page, Shelf } from '../Shelf';

/**
 * The entries hold only what differs; what the sheets have in common is set where they are
 * rendered.
 */
const sheets: Record<string, Omit<BottomSheetProps, 'children'>> = {
  'Closes by a tap behind it': { backdropComponent: ModalBackdrop, snapPoints: [320] },
  'Has no stop to collapse to': {
    // Collapse moves a sheet to its first stop. With 320 as the only stop it is already there, so
    // a tap has nowhere lower to send it.
    backdropComponent: (props) => <ModalBackdrop {...props} pressBehavior="collapse" />,
    backgroundComponent: BottomSheetBackgroundGradient,
    snapPoints: [320],
  },
  'Dims from its second stop on': { backdropComponent: Backdrop, snapPoints: [160, 480] },
  'Stays when tapped behind': {
    // The backdrop's own props are spread first, so the behaviour and opacity given here win.
    backdropComponent: (props) => <ModalBackdrop {...props} pressBehavior="none" opacity={0.2} />,
    backgroundComponent: BottomSheetBackground,
    snapPoints: [480],
  },
};

const cachedImages = { feature_expo_image: true };

/**
 * Rendered twice by the page, the second time under a nested FeatureFlags that turns the image
 * feature on.
 */
function Pictures() {
  // All the pictures in the row write to this one text, so it shows the size from whichever loaded
  // last.
  const [size, setSize] = useState('');
  return (
    <>
      <View style={styles.row}>
        {Object.values(ResizeMode).map((resizeMode) => (
          <FastImage
            key={resizeMode}
            source={gift}
            resizeMode={resizeMode}
            style={styles.picture}
            onLoad={(event) => {
              const { width, height } = imageSize(event);
              setSize(`${width} x ${height}`);
            }}
          />
        ))}
      </View>
      <TextStyles.Footnote>{size}</TextStyles.Footnote>
    </>
  );
}

export default function Sheets() {
  const [name, setName] = useState('');
  // Lets the button inside the sheet close it by way of the sheet's own close, so that onClose
  // resets the name afterwards. Resetting it directly would unmount the sheet without its closing
  // movement.
  const sheet = useRef<BottomSheet>(null);
  // The key gives each choice a new sheet rather than new props on the old one. Dynamic sizing is
  // off because it would add a stop at the content's height to the listed ones. The entry is
  // spread last, so it can override the shared props.
  return (
    <FeatureFlags>
      <Page>
        <Shelf title="sheets">
          {Object.keys(sheets).map((each) => (
            <Button key={each} onPress={() => setName(each)}>
              {each}
            </Button>
          ))}
        </Shelf>
        <Shelf title="pictures">
          <Pictures />
        </Shelf>
        <Shelf title="pictures, kept on the phone">
          <FeatureFlags features={cachedImages}>
            <Pictures />
          </FeatureFlags>
        </Shelf>
        <ImageBackground source={gift} blurRadius={10} style={styles.framed}>
          <TextStyles.CalloutL>On a picture</TextStyles.CalloutL>
        </ImageBackground>
      </Page>
      {name && (
        <BottomSheet
          key={name}
          ref={sheet}
          enablePanDownToClose
          enableDynamicSizing={false}
          handleComponent={BottomSheetHandle}
          backgroundStyle={styles.sheet}
          onClose={() => setName('')}
          {...sheets[name]}
        >
          <BottomSheetView style={styles.content}>
            <TextStyles.TitleS>{name}</TextStyles.TitleS>
            <Button color={ButtonColor.WHITE} onPress={() => sheet.current?.close()}>
              Close
            </Button>
          </BottomSheetView>
        </BottomSheet>
      )}
    </FeatureFlags>
  );
}

/**
 * Pictures share the row equally at a fixed height, so the resize modes are compared in boxes of
 * one size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  picture: { flex: 1, height: 100, backgroundColor: Colors.white10 },
  framed: { height: 120, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  sheet: { backgroundColor: Colors.violet },
  content: { gap: 16, padding: 16 },
});
