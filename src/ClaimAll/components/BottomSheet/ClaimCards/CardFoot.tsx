import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { ButtonHPaddingSize, ButtonType, ButtonVPaddingSize, TastyButton } from 'src/shared/ui/TastyButton';
import { MAX_GROWTH } from './ClaimCard';

/** The place of a button, at the bottom of a card. */
export const CardFoot = ({ children }: { children: ReactNode }) => (
  <View style={styles.foot}>{children}</View>
);

export const SecondaryCtaButton = ({
  message,
  onPress,
}: {
  message: MessageDescriptor;
  onPress: () => void;
}) => (
  <CardFoot>
    <TastyButton
      type={ButtonType.SECONDARY}
      vPaddingSize={ButtonVPaddingSize.SMALL}
      hPaddingSize={ButtonHPaddingSize.SMALL}
      onPress={onPress}
    >
      <TextStyles.CalloutS maxFontSizeMultiplier={MAX_GROWTH} style={styles.onWhite}>
        <FormattedMessage {...message} />
      </TextStyles.CalloutS>
    </TastyButton>
  </CardFoot>
);

/** A band that says what a tap on the card does. */
export const Label = ({ message }: { message: MessageDescriptor }) => (
  <View style={styles.band}>
    <TextStyles.CalloutM maxFontSizeMultiplier={MAX_GROWTH} style={styles.label}>
      <FormattedMessage {...message} />
    </TextStyles.CalloutM>
  </View>
);

const styles = StyleSheet.create({
  foot: { position: 'absolute', start: rem(16), end: rem(16), bottom: rem(16) },
  onWhite: { color: Colors.darkPurple },
  band: { marginTop: 'auto', padding: rem(8), backgroundColor: Colors.darkPurple80 },
  label: { color: Colors.white80, textAlign: 'center' },
});
