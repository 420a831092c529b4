/*
 * Draws a panel with a button that hands the tap to the caller and, beneath it, a warning that
 * names the chosen network. It slides in when mounted and out when unmounted, so the caller shows
 * or hides it simply by rendering it or not.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { Button, ButtonBorderRadius, Colors, TextStyles, rem } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';

/**
 * The footnote needs two values: the network, which it uses twice, and Bold, which renders the
 * text between the tags of that name.
 */
const messages = {
  action: {
    id: 'MultichainPortfolio.components.Send.InputAddress.Action.index.action',
    defaultMessage: 'Continue',
  },
  footnote: {
    id: 'MultichainPortfolio.components.Send.InputAddress.Action.index.footnote',
    defaultMessage:
      '<Bold>{network}.</Bold> Only send tokens to addresses on {network} or you will lose your funds',
  },
};

/**
 * Made once outside the component, so that renders share it instead of building a new one each
 * time.
 */
const Bold = chunk(TextStyles.CalloutM, { color: Colors.white60 });

/** Leads on to the amount, and warns of other networks. */
export const Action = ({ network, onPress }: { network: string; onPress: () => void }) => (
  <Animated.View entering={FadeInDown.duration(200)} exiting={FadeOutDown.duration(150)} style={styles.panel}>
    <Button borderRadius={ButtonBorderRadius.ROUNDED_16} onPress={onPress}>
      <FormattedMessage {...messages.action} />
    </Button>
    <TextStyles.Footnote style={styles.footnote}>
      <FormattedMessage {...messages.footnote} values={{ network, Bold }} />
    </TextStyles.Footnote>
  </Animated.View>
);

const styles = StyleSheet.create({
  panel: {
    gap: rem(10),
    marginHorizontal: rem(16),
    padding: rem(12),
    borderWidth: 1,
    borderRadius: rem(20),
    borderColor: Colors.white10,
    backgroundColor: Colors.white5,
  },
  footnote: { textAlign: 'center', color: Colors.white60 },
});
