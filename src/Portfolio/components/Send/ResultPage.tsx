/*
 * Lays out the page that ends a transfer, for success and failure alike: the caller supplies the
 * picture, what the hand holds, the text and the label of the button. Both ways out, the cross in
 * the bar and the button at the foot, run the same `close`, which asks for new balances and then
 * closes the flow. Losing focus, by whatever way, reports to the send slice that the result was
 * left.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import hand from 'assets/images/send/hand.webp';
import { mirrored } from 'libs/design-kit/mirrored';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { Button, ButtonColor, ButtonType, rem } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch } from 'src/shared/store/hooks';
import { general, sendSummary } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { sendActions } from '../../store/send/sendSlice';

interface Props {
  /**
   * Fills the page behind everything else, blurred and cropped to cover it.
   */
  background: ImageSourcePropType;
  /** Laid over the hand. */
  held: ReactNode;
  /** The room above the hand, in design units. */
  headroom: number;
  /**
   * Names the button at the foot. The cross in the navigation bar does the same but keeps its own
   * test id.
   */
  closeLabel: MessageDescriptor;
  closeTestID?: string;
  children: ReactNode;
}

/** The end of the send flow. There is no way back from it, only out. */
export function ResultPage({ background, held, headroom, closeLabel, closeTestID, children }: Props) {
  // The focus effect below depends on it through `useCallback`. With a new callback on each render
  // its cleanup would run too, and `resultLeft` would be dispatched while the page is still shown.
  const dispatch = useAppDispatch();
  const { closeFlow } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  useDisableBackNavigation();
  // Not when it opens: the app may be in the background by then, and be ended there.
  useFocusEffect(useCallback(() => () => void dispatch(sendActions.resultLeft()), [dispatch]));

  const close = () => {
    // The read at the transfer's end may have come before its block was final.
    dispatch(readBalancesAgain());
    // `resultLeft` isn't dispatched here, because the focus cleanup does so once the page is left.
    closeFlow();
  };

  // The order is the stacking order: the background comes first and so lies beneath the bar, the
  // content and the foot. In the scene `held` follows the hand for the same reason.
  return (
    <View style={styles.page}>
      <FastImage
        source={background}
        resizeMode="cover"
        blurRadius={10}
        aria-hidden
        style={styles.background}
      />
      <NavigationBar
        leftButtonType={LeftButtonType.CLOSE}
        onLeftButtonPress={close}
        testID="navigationBarTitle"
        backButtonTestID={general.navigationBarCloseButton}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View aria-hidden style={[styles.scene, { paddingTop: rem(headroom) }]}>
          <FastImage source={hand} style={[styles.hand, mirrored as object]} testID={sendSummary.handImage} />
          {held}
        </View>
        {children}
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + rem(16) }]}>
        <Button type={ButtonType.SECONDARY} color={ButtonColor.WHITE} onPress={close} testID={closeTestID}>
          <FormattedMessage {...closeLabel} />
        </Button>
      </View>
    </View>
  );
}

/**
 * `flexGrow` makes short content fill the scroll view, so that it can be centred, and still lets
 * long content scroll. The foot stands outside it and stays visible.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  background: { position: 'absolute', width: '100%', height: '100%' },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: rem(16) },
  scene: { alignSelf: 'center' },
  hand: { width: rem(292), height: rem(200) },
  foot: { paddingHorizontal: rem(16), paddingTop: rem(12) },
});
