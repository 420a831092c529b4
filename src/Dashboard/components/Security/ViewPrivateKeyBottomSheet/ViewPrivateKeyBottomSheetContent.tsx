/*
 * Shows the private key in a bottom sheet, or asks for the secret phrase that unlocks it.
 * `usePrivateKey` holds the state: nothing is drawn until it has loaded, then the form appears,
 * and a successful `unlock` puts the key in its place.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import lights from 'assets/images/security/bg_seed_phrase.webp';
import type { ScreenProps } from 'src/shared/navigation/types';
import { ClosingHandle } from 'src/shared/ui/BottomSheet/ClosingHandle';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { CommonBottomSheetBackground } from '../CommonBottomSheetBackground';
import { Presence } from '../Presence';
import { SecuritySheet } from '../SecuritySheet';
import { DefaultState } from './states/DefaultState';
import { HiddenState } from './states/HiddenState';
import { usePrivateKey } from './usePrivateKey';

export function ViewPrivateKeyBottomSheetContent({ route: { params } }: ScreenProps<'ViewPrivateKey'>) {
  // `progress` keeps `loading`, `isWrong`, `failure` and `resetError`, which go to the form
  // unchanged.
  const { loaded, privateKey, isStored, unlock, ...progress } = usePrivateKey();
  // Either parameter is enough. The extra tap is then asked for a stored key, but not for one that
  // the user has just unlocked by typing its phrase.
  const isOpenedFromOutside = Boolean(params?.isOpenedByLink || params?.inApp);
  return (
    <SecuritySheet
      handleComponent={ClosingHandle}
      keyboardBlurBehavior="restore"
      // Leaves no spare room under the sheet, into which a browser would scroll for the field.
      enableOverDrag={false}
      overDragResistanceFactor={0}
      backgroundComponent={
        privateKey || !loaded ? CommonBottomSheetBackground : ViewPrivateKeyBottomSheetBackground
      }
    >
      <View>
        <Presence isExclusive>
          {privateKey ? (
            <DefaultState key="shown" privateKey={privateKey} needsTap={isOpenedFromOutside && isStored} />
          ) : (
            loaded && <HiddenState key="hidden" {...progress} onPress={unlock} />
          )}
        </Presence>
      </View>
    </SecuritySheet>
  );
}

const ViewPrivateKeyBottomSheetBackground = ({ style }: BottomSheetBackgroundProps) => (
  <CommonBottomSheetBackground style={style}>
    <FastImage source={lights} resizeMode="contain" style={styles.lights} />
  </CommonBottomSheetBackground>
);

/**
 * The height follows from the width: a sheet 375 wide gives the picture a height of 175.
 */
const styles = StyleSheet.create({
  lights: { width: '100%', aspectRatio: 15 / 7 },
});
