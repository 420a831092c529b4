/*
 * Shows the user's active steps rate below a picture of the jar, followed by the future rate and
 * an explanation. The header is built first and handed to StepsPage, so it stays usable while
 * there is no product. The product is read here for its picture and as the condition for the
 * content; the rate components get no props and find their own data.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconSize, IconType, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { looks } from '../components/shared/looks';
import { SquareButton } from '../components/shared/SquareButton';
import { About } from '../components/StepsRate/About';
import { ActiveRate } from '../components/StepsRate/ActiveRate';
import { FutureRate } from '../components/StepsRate/FutureRate';
import { StepsPage } from '../components/StepsRate/StepsPage';
import { useStepperJarProduct } from '../hooks/useStepperJar';

const messages = {
  title: { id: 'Grow.screens.StepsRate.title', defaultMessage: 'Your active rate' },
  close: { id: 'Grow.screens.StepsRate.close', defaultMessage: 'Close' },
};

export function StepsRate() {
  // The close button's label takes a plain string, which formatMessage gives, while the title can
  // be a FormattedMessage element.
  const { formatMessage } = useIntl();
  const { goBack } = useAppNavigation();
  const { top } = useSafeAreaInsets();
  const product = useStepperJarProduct();

  // The top inset is added as a margin at render time, since it depends on the device and can't be
  // part of the static styles.
  const header = (
    <View style={[styles.header, { marginTop: top }]}>
      <TextStyles.TitleS role="heading" style={looks.fill}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      <SquareButton
        icon={IconType.CHEVERON_DOWN}
        iconSize={IconSize.BIG}
        label={formatMessage(messages.close)}
        onPress={goBack}
      />
    </View>
  );
  // Without a product the page has its header and no content, so the user can still close it.
  return (
    <StepsPage header={header} gap={20}>
      {product && (
        <>
          <FastImage
            source={{ uri: product.jar_full_image }}
            resizeMode="contain"
            aria-hidden
            style={styles.jar}
          />
          <ActiveRate />
          <FutureRate />
          <About />
        </>
      )}
    </StepsPage>
  );
}

/**
 * The picture's box keeps a ratio of 10 to 11: for a height of 240 the width is about 218. Change
 * both numbers together, or "contain" will leave empty space around the picture.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    paddingHorizontal: rem(16),
    paddingVertical: rem(12),
  },
  jar: { alignSelf: 'center', width: (rem(240) * 10) / 11, height: rem(240) },
});
