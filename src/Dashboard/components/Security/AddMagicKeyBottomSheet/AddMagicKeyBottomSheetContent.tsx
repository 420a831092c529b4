/*
 * Renders the sheet for adding a social recovery method and switches its content on one state in
 * the store. This component follows that state and resets it at the end, but does not move it
 * forward. It also reports to the statistics and to the campaign that opened the route, if there
 * was one.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { getAddingSocialRecoveryState } from '../../../store/security/securitySelectors';
import { securityActions } from '../../../store/security/securitySlice';
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { useMount } from 'src/shared/hooks/useMount';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { Presence } from '../Presence';
import { SecuritySheet } from '../SecuritySheet';
import { useMoEngageSelfHandledMethods } from './hooks/useMoEngageSelfHandledMethods';
import { ActivatingState } from './states/ActivatingState';
import { DefaultState } from './states/DefaultState';
import { EnabledState } from './states/EnabledState';
import { FailedState } from './states/FailedState';
import { useAddMagicKeyNavigationOptions } from './useAddMagicKeyNavigationOptions';

export function AddMagicKeyBottomSheetContent({ route }: ScreenProps<'AddMagicKey'>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const state = useAppSelector(getAddingSocialRecoveryState);
  const options = useAddMagicKeyNavigationOptions();
  const { onShow, onClick, onDismiss } = useMoEngageSelfHandledMethods(route.params?.inApp);

  // The reset on unmounting lets the next opening start with the default content, not with an
  // enabled or failed result left from the last time.
  useMount(() => {
    analytics.trackEvent(securityEvent.ADD_MAGIC_KEY_SHOWN);
    return () => {
      analytics.trackEvent(securityEvent.ADD_MAGIC_KEY_CLOSED);
      dispatch(securityActions.updateAddingSocialRecoveryState({ state: 'default' }));
    };
  });
  // `onShow` has to keep its identity between renders, as its hook's memo ensures; a new function
  // would run the effect again.
  useFocusEffect(onShow);
  // Going back or popping counts as a dismissal, while other removals, such as a reset, are not
  // reported. The event comes while the route is still in the navigation state, which `onDismiss`
  // checks.
  useEffect(
    () =>
      navigation.addListener(
        'beforeRemove',
        ({ data }) => ['GO_BACK', 'POP'].includes(data.action.type) && onDismiss(),
      ),
    [navigation, onDismiss],
  );

  return (
    <SecuritySheet {...options}>
      <View>
        <Presence isExclusive>
          {state === 'default' && <DefaultState onOptionPress={onClick} />}
          {state === 'activating' && <ActivatingState />}
          {state === 'enabled' && <EnabledState />}
          {state === 'failed' && <FailedState />}
        </Presence>
      </View>
    </SecuritySheet>
  );
}
