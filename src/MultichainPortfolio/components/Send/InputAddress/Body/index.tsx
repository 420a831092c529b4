/*
 * Fills the address step with a picture, a title that has the token picker beside it, and a
 * sentence asking for the address. It holds no state: the symbol and the tap handler go straight
 * to the picker.
 */
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import picture from 'assets/images/send/address.webp';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Picker } from './Picker';

const messages = {
  title: {
    id: 'MultichainPortfolio.components.Send.InputAddress.Body.index.title',
    defaultMessage: 'Sending',
  },
  body: {
    id: 'MultichainPortfolio.components.Send.InputAddress.Body.index.body',
    defaultMessage: 'Type the wallet name or address you want to send the funds to',
  },
};

interface Props {
  symbol: string;
  /** The user wants to send another token. */
  onPress: () => void;
}

/**
 * With "handled", a tap on the picker works at once while the keyboard is open, where the default
 * would spend that first tap on closing the keyboard.
 */
export const Body = ({ symbol, onPress }: Props) => (
  <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
    <FastImage source={picture} aria-hidden style={styles.picture} />
    <View style={styles.row}>
      <TextStyles.TitleL role="heading">
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleL>
      <Picker symbol={symbol} onPress={onPress} />
    </View>
    <TextStyles.BodyM style={styles.text}>
      <FormattedMessage {...messages.body} />
    </TextStyles.BodyM>
  </ScrollView>
);

/**
 * The growing content is centred when it is shorter than the view and scrolls when it is taller.
 * The row wraps, so a long symbol moves below the title.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: rem(16), paddingVertical: rem(12) },
  picture: { width: rem(120), height: rem(100), marginStart: rem(-12) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: rem(10) },
  text: { marginTop: rem(4), color: Colors.white60 },
});
