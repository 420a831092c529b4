import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Button } from './Button/Button';
import { Colors } from './Colors';
import { rem } from './units';

const SafeAreaInsetsContextConsumer = SafeAreaInsetsContext.Consumer;

interface FooterProps {
  title?: string;
  /** The action is under way: the button takes no presses. */
  loading?: boolean;
  action?: () => void;
}

/** A panel with one button at the lower edge of its parent. */
export const Footer = ({ title, loading = false, action }: FooterProps) => (
  <SafeAreaInsetsContextConsumer>
    {(insets) => (
      <View style={[styles.panel, { paddingBottom: rem(8) + (insets?.bottom ?? 0) }]}>
        <Button loading={loading} disabled={loading} onPress={action}>
          {title}
        </Button>
      </View>
    )}
  </SafeAreaInsetsContextConsumer>
);

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    paddingTop: rem(16),
    paddingHorizontal: rem(16),
    borderTopStartRadius: rem(16),
    borderTopEndRadius: rem(16),
    backgroundColor: Colors.darkBlue,
  },
});
