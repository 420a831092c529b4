/*
 * One tile in a row of actions: an icon over a one-line title on a faint gradient, with an
 * optional beta badge on its corner.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { LinearGradient } from 'platform/gradient';
import { Badge } from 'src/Dashboard/components/Dashboard/Badge';
import { TextStyles, rem } from 'src/shared/design';

const messages = {
  beta: { id: 'MultichainPortfolio.components.shared.Actions.Button.beta', defaultMessage: 'Beta' },
};

/**
 * The tuple type made by 'as const' keeps the number of colours known to the gradient.
 */
const FILL = ['rgba(255, 255, 255, 0.15)', 'rgba(255, 255, 255, 0.03)'] as const;

interface Props {
  title: MessageDescriptor;
  icon: ReactNode;
  isBeta?: boolean;
  onPress: () => void;
}

/**
 * The badge is a sibling of the gradient box, not a child, so it neither shifts the icon and title
 * nor is clipped by the box.
 */
export const Button = ({ title, icon, isBeta = false, onPress }: Props) => (
  <TouchableOpacity role="button" activeOpacity={0.7} onPress={onPress} style={styles.button}>
    <LinearGradient colors={FILL} style={styles.box}>
      {icon}
      <FittedLine as={TextStyles.CalloutM} maxFontSizeMultiplier={1.3}>
        <FormattedMessage {...title} />
      </FittedLine>
    </LinearGradient>
    {isBeta && <Badge message={messages.beta} style={styles.badge} />}
  </TouchableOpacity>
);

/**
 * With flex 1 and no minimum width, tiles side by side share the row equally, however long a title
 * is. The badge's negative offsets let it stick out a little over the corner.
 */
const styles = StyleSheet.create({
  button: { flex: 1, minWidth: 0 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(4),
    height: rem(64),
    paddingHorizontal: rem(4),
    borderRadius: rem(16),
  },
  badge: { position: 'absolute', top: -rem(3), end: -rem(3) },
});
