import {
  CommonActions,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';

type Navigator = NavigationProp<ParamListBase>;

const findTabs = (navigator?: Navigator): Navigator | undefined =>
  !navigator || navigator.getState().type === 'tab' ? navigator : findTabs(navigator.getParent());

/** Gives what begins all tabs anew, with the named one in front. */
export function useResetTabs() {
  const screen = useNavigation<Navigator>();
  return (name: string, params?: object) =>
    findTabs(screen)?.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
}
