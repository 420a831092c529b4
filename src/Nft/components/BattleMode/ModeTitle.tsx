/*
 * Sets a title and a subtitle beside a button that opens the explanation of the mode. The caller
 * supplies the texts as message descriptors, which are translated here, and decides what the
 * button opens.
 */
import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { InformationIcon } from 'src/shared/ui/InformationIcon';

/**
 * Read out for the button, which has no text of its own.
 */
const messages = {
  information: { id: 'Nft.components.BattleMode.ModeTitle.information', defaultMessage: 'How it works' },
};

interface Props {
  title: MessageDescriptor;
  subtitle: MessageDescriptor;
  onInfoPress: () => void;
  /**
   * Comes from the caller, so that the button of each mode can be told apart in tests; the ids of
   * the two texts are the same for every heading.
   */
  infoTestID: string;
  /**
   * Stands between the texts and the button. The texts take up the spare width, which pushes it to
   * the end of the row.
   */
  children?: React.ReactNode;
}

/** Heads the cards of a battle mode, and leads to its explanation. */
export function ModeTitle({ title, subtitle, onInfoPress, infoTestID, children }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.title}>
      <View style={styles.texts}>
        <TextStyles.TitleM role="heading" testID={heroScreen.battleModeTitle}>
          <FormattedMessage {...title} />
        </TextStyles.TitleM>
        <TextStyles.BodyM style={styles.subtitle} testID={heroScreen.battleModeSubtitle}>
          <FormattedMessage {...subtitle} />
        </TextStyles.BodyM>
      </View>
      {children}
      <TouchableOpacity
        role="button"
        aria-label={formatMessage(messages.information)}
        onPress={onInfoPress}
        style={touchReach(rem(10))}
        testID={infoTestID}
      >
        <InformationIcon fillColor={Colors.white60} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: rem(12), marginTop: rem(4) },
  texts: { flex: 1 },
  subtitle: { color: Colors.white60 },
});
