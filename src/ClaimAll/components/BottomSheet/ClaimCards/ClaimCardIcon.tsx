import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { ClaimingState } from '../../../store/claimings';
import { GlowingWarningIcon } from '../../WarningIcon';
import error from './assets/error.webp';
import tick from './assets/tick.webp';

export const ClaimCardIcon = ({ state }: { state: ClaimingState }) => (
  <View style={styles.box}>
    {state === ClaimingState.BURNING && <GlowingWarningIcon />}
    {state === ClaimingState.ERROR && <FastImage source={error} style={styles.box} />}
    {state === ClaimingState.CLAIMED && <FastImage source={tick} style={styles.box} />}
    {state === ClaimingState.LOADING && <ActivityIndicator size="large" color={Colors.white} />}
  </View>
);

const styles = StyleSheet.create({
  box: { width: rem(40), height: rem(40), alignItems: 'center', justifyContent: 'center' },
});
