import { useNavigation, type NavigationAction } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { OS } from 'platform/os';

const OUT_OF_SIGHT = -5000;
/** The phone's back button, and the one in the screen's header. */
const GOING_BACK = ['GO_BACK', 'POP'];

/** On Android a refresh indicator stays behind when its screen slides out: it is moved away before the screen leaves. */
export function useProgressViewOffset(): number | undefined {
  const navigation = useNavigation();
  const [heldAction, setHeldAction] = useState<NavigationAction>();

  useEffect(() => {
    if (OS !== 'android') return undefined;
    if (heldAction) return navigation.dispatch(heldAction);
    return navigation.addListener('beforeRemove', (event) => {
      if (!GOING_BACK.includes(event.data.action.type)) return;
      event.preventDefault();
      setHeldAction(event.data.action);
    });
  }, [heldAction, navigation]);

  return heldAction && OUT_OF_SIGHT;
}
