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
  const { onMessage, close } = usePaymentProgress();
  const widget = useRef<WertViewHandle>(null);
  const hasCard = useRef(false);

  // Only the first card counts: the options of a later one would load the page anew, in the middle of a payment.
  useEffect(() => {
    if (!card || hasCard.current) return;
    hasCard.current = true;
    if (isPastPayment(card.state)) replace('BoostersStatus');
    else widget.current?.setOptions(card.options);
  }, [card, replace]);

  return (
    <View style={styles.screen}>
      <NavigationBar title={title} leftButtonType={LeftButtonType.CLOSE} onLeftButtonPress={close} />
      <WertView ref={widget} title={title} onMessage={onMessage} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
