/*
 * Gives a browsed page its controls: back and forward on one side, share and reload on the other.
 * It holds no history of its own. The caller says which directions are open and carries out each
 * press, and the same `canGoBack` and `onBack` also serve the phone's back button.
 */
import { useIsFocused } from '@react-navigation/native';
import { useIntl, type MessageDescriptor } from 'react-intl';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinearGradient } from 'platform/gradient';
import { rem } from 'src/shared/design';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { LeftArrowIcon, ReloadIcon, RightArrowIcon, ShareIcon } from './icons';
import { barGradient } from './RefNavigationBar';

const messages = {
  back: { id: 'Portfolio.components.RefFinance.Toolbar.back', defaultMessage: 'Back' },
  forward: { id: 'Portfolio.components.RefFinance.Toolbar.forward', defaultMessage: 'Forward' },
  share: { id: 'Portfolio.components.RefFinance.Toolbar.share', defaultMessage: 'Share' },
  reload: { id: 'Portfolio.components.RefFinance.Toolbar.reload', defaultMessage: 'Reload' },
};

interface Props {
  canGoBack: boolean;
  canGoForward: boolean;
  onReload: () => void;
  onShare: () => void;
  onBack: () => void;
  onForward: () => void;
}

/** Below the page, as in a browser. The phone's back button goes back within the page, too. */
export function Toolbar({ canGoBack, canGoForward, onReload, onShare, onBack, onForward }: Props) {
  // Goes into the bar's padding, so its gradient reaches the screen's edge while the buttons stay
  // above the inset.
  const { bottom } = useSafeAreaInsets();
  // Both conditions matter. A covered screen stays mounted, and without the focus check it would
  // take the press from the screen above. With no page to go back to, the press is left to other
  // handlers, such as the navigator's.
  useBackPress(useIsFocused() && canGoBack, onBack);

  return (
    <LinearGradient colors={barGradient} style={[styles.bar, { paddingBottom: bottom }]}>
      <Button label={messages.back} disabled={!canGoBack} onPress={onBack}>
        <LeftArrowIcon isEnabled={canGoBack} />
      </Button>
      <Button label={messages.forward} disabled={!canGoForward} onPress={onForward}>
        <RightArrowIcon isEnabled={canGoForward} />
      </Button>
      <View style={styles.space} />
      <Button label={messages.share} onPress={onShare}>
        <ShareIcon />
      </Button>
      <Button label={messages.reload} onPress={onReload}>
        <ReloadIcon />
      </Button>
    </LinearGradient>
  );
}

interface ButtonProps {
  label: MessageDescriptor;
  /**
   * Left out for share and reload, which thus stay enabled whatever the page.
   */
  disabled?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The icons carry no text, so the label becomes the name a screen reader speaks. The remaining
 * props, children among them, go to the touchable as they are.
 */
const Button = ({ label, ...props }: ButtonProps) => (
  <TouchableOpacity
    role="button"
    aria-label={useIntl().formatMessage(label)}
    style={styles.button}
    {...props}
  />
);

/**
 * The growing `space` between the two pairs of buttons pushes them to opposite ends. `direction`
 * is fixed because a right-to-left layout would swap the arrows, and back would then stand where
 * forward belongs.
 */
const styles = StyleSheet.create({
  // The arrows keep their sides in every language.
  bar: { flexDirection: 'row', paddingHorizontal: rem(8), direction: 'ltr' },
  button: { width: rem(52), height: rem(48), alignItems: 'center', justifyContent: 'center' },
  space: { flex: 1 },
});
