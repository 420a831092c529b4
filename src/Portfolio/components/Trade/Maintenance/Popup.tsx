/*
 * Shows the large maintenance content as a popup card over a background image. The card itself is
 * the pressable, and both it and the button call the close function that the popup's owner passes
 * in. The card is kept out of accessibility and focus, which leaves the button as the control that
 * a screen reader or keyboard finds.
 */
import { FormattedMessage } from 'react-intl';
import { Pressable, StyleSheet } from 'react-native';
import { Button, ButtonColor, rem } from 'src/shared/design';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { popupShape } from 'src/shared/ui/PopupPresenter/PopupCard';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import type { MaintenanceType } from '../../../hooks/Trade/useMaintenance';
import { MaintenanceContent } from './Content';

const messages = {
  cta: { id: 'Portfolio.components.Trade.Maintenance.Popup.cta', defaultMessage: 'I understand' },
};

/** Tells once that trading rests. A tap anywhere puts it away. */
export const MaintenancePopup = ({ type, close }: { type: MaintenanceType } & PopupBodyProps) => (
  <Pressable accessible={false} focusable={false} onPress={close} style={[popupShape, styles.popup]}>
    <BackgroundImage style={StyleSheet.absoluteFill} />
    <MaintenanceContent type={type} isLarge />
    <Button color={ButtonColor.SEMIWHITE} onPress={close}>
      <FormattedMessage {...messages.cta} />
    </Button>
  </Pressable>
);

const styles = StyleSheet.create({ popup: { width: '90%', padding: rem(20), gap: rem(20) } });
