/*
 * Shows a pressable card with a short login hint and opens a popup with the longer explanation.
 * One flag holds whether the popup is open: a press sets it, which mounts the presenter, and the
 * presenter's onClose clears it, which unmounts it again.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PopupPresenter } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import magicKeys from '../../assets/magic_keys.webp';
import { HintPopup } from './HintPopup';

const messages = {
  body: {
    id: 'Authentication.components.UniversalLogin.HintBanner.body',
    defaultMessage: 'You can login to your account by typing one of the accepted methods.',
  },
};

export function HintBanner() {
  // Must go back to false on every close. If it stayed true, the next press would set the same
  // value, React would see no change and the popup would not be mounted afresh.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <TouchableOpacity role="button" activeOpacity={0.8} onPress={() => setOpen(true)} style={styles.card}>
        <FastImage source={magicKeys} resizeMode="cover" style={styles.picture} />
        <TextStyles.Footnote style={styles.body}>
          <FormattedMessage {...messages.body} />
        </TextStyles.Footnote>
      </TouchableOpacity>
      {isOpen && (
        <PopupPresenter
          component={HintPopup}
          autoPresent
          swipeToClose
          tapBackgroundToClose
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(12),
    borderWidth: 1,
    borderRadius: rem(20),
    borderColor: Colors.white10,
    backgroundColor: '#1d18304c',
  },
  picture: { width: rem(48), height: rem(40) },
  body: { flex: 1, color: Colors.white60 },
});
