/*
 * Offers to empty an unlocked jar, and to refill it where its product allows that. Both buttons go
 * through one function that records the press, puts the jar's amount and product into the store
 * and then opens the next screen. The route carries only the jar's index, while the amount and
 * product travel through the store.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import type { Jar } from '../../model/records';
import { jarsActions } from '../../store/jarsSlice';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { Button, ButtonColor, ButtonSize, Colors, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch } from 'src/shared/store/hooks';
import { jarCreation } from 'src/shared/testIds';
import { looks } from '../shared/looks';

const messages = {
  title: { id: 'Grow.components.Grow.JarDescriptionActions.title', defaultMessage: 'Your Jar unlocked!' },
  unstake: { id: 'Grow.components.Grow.JarDescriptionActions.unstake', defaultMessage: 'Empty Jar' },
  restake: { id: 'Grow.components.Grow.JarDescriptionActions.restake', defaultMessage: 'Refill' },
};

/** What can be done with a jar whose term is over. */
export const JarDescriptionActions = memo(function JarDescriptionActions({ jar }: { jar: Jar }) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  // A jar without a product cannot be refilled, as the missing flag turns into false.
  const canRefill = Boolean(jar.product?.allows_restaking);

  // The store is filled before navigating, so that the opened screen finds this jar's amount and
  // product rather than those of an earlier choice. The whole principal is selected.
  const open = (route: 'JarWithdraw' | 'JarTerms', eventName: string) => {
    analytics.trackEvent(eventName, { jar_index: jar.jar_index });
    dispatch(jarsActions.setSelectedAmount(jar.principal_amount.human));
    dispatch(jarsActions.setSelectedJarProductId(jar.contract_product_id));
    navigate(route, { jarIndex: jar.jar_index });
  };

  // The unstake button turns semi-white when the refill button stands beside it, and is plain
  // white when it stands alone.
  return (
    <View style={styles.block}>
      <TextStyles.CalloutL style={styles.title} testID={jarCreation.jarActionsTitle}>
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutL>
      <View style={looks.row}>
        <Button
          size={ButtonSize.SMALL}
          color={canRefill ? ButtonColor.SEMIWHITE : ButtonColor.WHITE}
          onPress={() => open('JarWithdraw', event.UNSTAKE)}
          style={looks.fill}
          testID={jarCreation.unstakeButton}
        >
          <FormattedMessage {...messages.unstake} />
        </Button>
        {canRefill && (
          <Button
            size={ButtonSize.SMALL}
            onPress={() => open('JarTerms', event.RESTAKE)}
            style={looks.fill}
            testID={jarCreation.restakeButton}
          >
            <FormattedMessage {...messages.restake} />
          </Button>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  block: {
    gap: rem(10),
    marginBottom: rem(10),
    paddingBottom: rem(16),
    borderBottomWidth: 1,
    borderColor: Colors.white10,
  },
  title: { textAlign: 'center', color: Colors.tealGreen },
});
