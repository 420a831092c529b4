/*
 * Shows the receiving wallet address under a picture, with controls to copy it, to share it and to
 * open an explanation. It is purely presentational: the address and the handlers come from the
 * caller, and nothing is copied or shared here. The footer is pressable as a whole and holds two
 * buttons of its own; the innermost control takes the touch, so a press on a button does not also
 * count as a press on the address.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import walletPicture from 'assets/images/request/wallet.webp';
import { touchReach } from 'libs/design-kit/touchReach';
import { LinearGradient } from 'platform/gradient';
import {
  Button,
  ButtonColor,
  ButtonSize,
  ButtonType,
  Colors,
  Icon,
  IconType,
  TextStyles,
  rem,
} from 'src/shared/design';
import { general, requestScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { InformationIcon } from 'src/shared/ui/InformationIcon';
import { RozivLogoSymbol } from 'src/shared/ui/RozivLogoSymbol';
import { ShareIcon } from './ShareIcon';

const messages = {
  heading: {
    id: 'Dashboard.components.Request.WalletPanel.heading',
    defaultMessage: 'Receive tokens to wallet',
  },
  information: { id: 'Dashboard.components.Request.WalletPanel.information', defaultMessage: 'Information' },
  footerCaption: {
    id: 'Dashboard.components.Request.WalletPanel.footerCaption',
    defaultMessage: 'WALLET ADDRESS:',
  },
  copyAction: { id: 'Dashboard.components.Request.WalletPanel.copyAction', defaultMessage: 'Copy' },
  shareAction: { id: 'Dashboard.components.Request.WalletPanel.shareAction', defaultMessage: 'Share' },
};

/**
 * Common to both buttons, so that they stay alike. It is spread first, so a prop written after it
 * would win.
 */
const smallButton = { type: ButtonType.SECONDARY, size: ButtonSize.SMALL, color: ButtonColor.WHITE };

interface Props {
  /**
   * May be missing. The footer is then drawn with an empty address line and its handlers still
   * fire, so the caller has to cope with a copy or share that has no address.
   */
  address?: string;
  /**
   * Separate from `onAddressCopy`, so that the caller can tell the button from a press on the
   * address.
   */
  onCopy: () => void;
  onShare: () => void;
  /** A press on the address or around it. */
  onAddressCopy: () => void;
  onInfoPress: () => void;
}

export function WalletPanel({ address, onCopy, onShare, onAddressCopy, onInfoPress }: Props) {
  // Needed beside `FormattedMessage` because `aria-label` takes a string and not an element.
  const intl = useIntl();
  return (
    <View testID={requestScreen.walletPanelContainer}>
      <View style={styles.header}>
        <TextStyles.TitleS role="heading" style={styles.heading}>
          <FormattedMessage {...messages.heading} />
        </TextStyles.TitleS>
        <TouchableOpacity
          role="button"
          aria-label={intl.formatMessage(messages.information)}
          onPress={() => onInfoPress()}
          style={styles.information}
          testID={general.walletPanelInfoIcon}
        >
          <InformationIcon />
        </TouchableOpacity>
      </View>
      <LinearGradient
        colors={[Colors.pink30, 'rgba(255, 13, 117, 0)']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.top}
      >
        <View style={styles.pictureBox}>
          <FastImage
            source={walletPicture}
            aria-hidden
            style={styles.picture}
            testID={requestScreen.walletPanelImage}
          />
        </View>
      </LinearGradient>
      {/* The footer is not one control for screen readers: they could not reach the buttons within it. */}
      <TouchableOpacity
        accessible={false}
        activeOpacity={0.8}
        onPress={() => onAddressCopy()}
        style={styles.footer}
      >
        <RozivLogoSymbol
          width={rem(33.6)}
          height={rem(24)}
          tint={Colors.white30}
          testID={general.rozivSymbol}
        />
        <TextStyles.FootnoteCaps style={styles.caption} testID={requestScreen.footerCaption}>
          <FormattedMessage {...messages.footerCaption} />
        </TextStyles.FootnoteCaps>
        <TextStyles.CalloutL style={styles.address} testID={requestScreen.footerWalletAddress}>
          {address}
        </TextStyles.CalloutL>
        <View style={styles.buttons}>
          <Button
            {...smallButton}
            icon={<Icon type={IconType.COPY} />}
            onPress={onCopy}
            testID={requestScreen.copyButton}
          >
            <FormattedMessage {...messages.copyAction} />
          </Button>
          <Button {...smallButton} icon={<ShareIcon />} onPress={onShare} testID={requestScreen.shareButton}>
            <FormattedMessage {...messages.shareAction} />
          </Button>
        </View>
      </TouchableOpacity>
    </View>
  );
}

/**
 * The panel is two boxes that look like one card: `top` rounds the upper corners and `footer` the
 * lower ones, so their radii have to change together. `pictureBox` gets its height from its width,
 * which keeps the space before the image has loaded: in a panel 350 wide it is 322 wide and 322 ×
 * 220 / 316, about 224, high. `buttons` wraps, so long translations put the second button on a new
 * line.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: rem(16), marginBottom: rem(16) },
  heading: { flex: 1 },
  information: touchReach(rem(10)),
  top: {
    alignItems: 'center',
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
    overflow: 'hidden',
    backgroundColor: Colors.white5,
  },
  pictureBox: { width: '92%', aspectRatio: 316 / 220 },
  picture: { width: '100%', height: '100%' },
  footer: {
    alignItems: 'center',
    padding: rem(20),
    borderBottomLeftRadius: rem(20),
    borderBottomRightRadius: rem(20),
    backgroundColor: Colors.white10,
  },
  caption: { marginTop: rem(12), color: Colors.white60 },
  address: { maxWidth: '100%', marginTop: rem(4), textAlign: 'center' },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: rem(12),
    marginTop: rem(16),
  },
});
