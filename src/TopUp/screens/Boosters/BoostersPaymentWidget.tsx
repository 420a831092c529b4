import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { WertView, type WertViewHandle } from '../../components/Boosters/Wert/WertView';
import { useBalanceBoostersCard } from '../../hooks/useBalanceBoostersCard';
import { usePaymentProgress } from '../../hooks/usePaymentProgress';
import { isPastPayment } from '../../store/boostersApi';

const message = {
  title: { id: 'TopUp.screens.Boosters.BoostersPaymentWidget.message.title', defaultMessage: 'Buy crypto' },
};

export function BoostersPaymentWidget() {
  const title = useIntl().formatMessage(message.title);
  const { replace } = useAppNavigation();
  const { card } = useBalanceBoostersCard();
  const { onMessage, close, hasBegun } = usePaymentProgress();
  const widget = useRef<WertViewHandle>(null);
  const hasCard = useRef(false);

  // The first card may be a stored one from before an earlier payment. One made on this page ends with the opening.
  const isPaid = isPastPayment(card?.state);
  useEffect(() => {
    if (isPaid && !hasBegun()) replace('BoostersStatus');
  }, [hasBegun, isPaid, replace]);

  // Only the first options count: later ones would load the page anew, in the middle of a payment.
  useEffect(() => {
    if (!card || isPaid || hasCard.current) return;
    hasCard.current = true;
    widget.current?.setOptions(card.options);
  }, [card, isPaid]);

  return (
    <View style={styles.screen}>
      <NavigationBar title={title} leftButtonType={LeftButtonType.CLOSE} onLeftButtonPress={close} />
      <WertView ref={widget} title={title} onMessage={onMessage} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
