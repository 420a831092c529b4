import { StyleSheet, View } from 'react-native';
import { getFrameSize } from 'platform/frame';
import { Colors } from '../Colors';
import { rem } from '../units';
import { PopUpBottomContent, type PopUpBottomContentProps } from './PopUpBottomContent';
import { PopUpCloseButton } from './PopUpCloseButton';
import { PopUpImage, type PopUpPicture } from './PopUpImage';
import { PopUpMessageContent } from './PopUpMessageContent';

type PopUpMessage = Parameters<typeof PopUpMessageContent>[0];

interface PopUpProps extends PopUpBottomContentProps, Partial<PopUpMessage> {
  image?: PopUpPicture;
  showCloseButton?: boolean;
  /** What screen readers call that button. */
  closeButtonLabel?: string;
}

/** The panel of a pop-up. Whoever shows it also takes it away, when `close` is called. */
export const PopUp = ({
  image,
  title,
  body,
  textAlignment = 'center',
  showCloseButton = false,
  closeButtonLabel = 'Close',
  ...bottom
}: PopUpProps) => (
  <View style={styles.panel}>
    <PopUpImage image={image} />
    <PopUpMessageContent title={title} body={body} textAlignment={textAlignment} />
    <PopUpBottomContent {...bottom} />
    {showCloseButton && <PopUpCloseButton label={closeButtonLabel} onPress={bottom.close} />}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    width: getFrameSize().width - 2 * rem(16),
    marginBottom: rem(34),
    borderRadius: rem(24),
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
});
