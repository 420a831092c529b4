/*
 * Fills the bottom sheet in which the user confirms the activation of more networks. The part that
 * acts is not built here: a hook returns it ready to render, and it goes under the picture and the
 * texts. The same `onClose` serves the hook and the close button, while a flag in the store
 * decides whether that button is there.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import picture from 'assets/images/multichain/networks.webp';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { NavigationBarSize, RightButtonType } from 'src/shared/ui/NavigationBar/types';
import { useActivateNetworksMetaTxn } from '../../../hooks/useActivateNetworksMetaTxn';
import { getIsAddingChainKeyToken } from '../../../store/multichainSelectors';

/**
 * `title` goes into the bar, `description` is the heading under the picture, and `body` is the
 * smaller text below it.
 */
const messages = {
  title: {
    id: 'MultichainPortfolio.components.Deposit.ActivationBottomSheet.BottomSheetContent.title',
    defaultMessage: 'Confirm activation',
  },
  description: {
    id: 'MultichainPortfolio.components.Deposit.ActivationBottomSheet.BottomSheetContent.description',
    defaultMessage: 'Multichain activation',
  },
  body: {
    id: 'MultichainPortfolio.components.Deposit.ActivationBottomSheet.BottomSheetContent.body',
    defaultMessage:
      'Activate these networks to start transferring and receiving tokens and upgrade your portfolio',
  },
};

export function BottomSheetContent({ onClose }: { onClose: () => void }) {
  const { bottom } = useSafeAreaInsets();
  // While this is true the bar has no close button, so the sheet can't be left from here in the
  // middle of an activation.
  const isAdding = useAppSelector(getIsAddingChainKeyToken);
  // This is an element, not a function or a status. The hook has to be called on each render, so
  // it stays above the JSX and outside any condition.
  const activation = useActivateNetworksMetaTxn(onClose);
  return (
    <BottomSheetScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(12) }]}
    >
      <NavigationBar
        ignoreSafeArea
        size={NavigationBarSize.SMALL}
        title={<FormattedMessage {...messages.title} />}
        rightButtonType={isAdding ? undefined : RightButtonType.CLOSE}
        onRightButtonPress={onClose}
      />
      <FastImage source={picture} aria-hidden resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <TextStyles.TitleS role="heading" style={styles.centred}>
          <FormattedMessage {...messages.description} />
        </TextStyles.TitleS>
        <TextStyles.BodyS style={[styles.centred, styles.dim]}>
          <FormattedMessage {...messages.body} />
        </TextStyles.BodyS>
      </View>
      <View style={styles.action}>{activation}</View>
    </BottomSheetScrollView>
  );
}

/**
 * `content` has no padding at the sides, so that the picture, at 100% width, reaches the edges of
 * the sheet. The texts and the action bring their own, 24 and 16.
 */
const styles = StyleSheet.create({
  content: { gap: rem(16), paddingTop: rem(16) },
  picture: { width: '100%', height: rem(150) },
  texts: { gap: rem(6), paddingHorizontal: rem(24) },
  centred: { textAlign: 'center' },
  dim: { color: Colors.white60 },
  action: { paddingHorizontal: rem(16) },
});
