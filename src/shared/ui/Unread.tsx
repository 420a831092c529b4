// What stands in for something that has not been read. It says whether that is on its way, and offers another try when
// it could not be read. Nothing else may be told of it meanwhile: no 0, no empty list, no invitation to buy.
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Reading } from '../store/reading';
import { AmountPlaceholder } from './AmountPlaceholder';
import { Loading } from './Loading/Loading';
import { ReloadPill } from './ReloadPill';
import { ErrorFace, messages } from './StateFace';
import { Button, ButtonBorderRadius, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';

interface Props {
  reading: Reading;
  style?: StyleProp<ViewStyle>;
}

/** Stands in for a figure, whose size the style gives. */
export const UnreadAmount = ({ reading, style }: Props) =>
  reading.hasFailed ? (
    <ReloadPill onPress={reading.reload} style={[style, styles.pill]}>
      <FormattedMessage {...messages.retry} />
    </ReloadPill>
  ) : (
    <AmountPlaceholder style={style} />
  );

/** Stands in for a button or a swipe, which would go by what is not known. */
export const UnreadAction = ({ reading, style }: Props) =>
  reading.hasFailed ? (
    <View style={[styles.failure, style]}>
      <TextStyles.BodyS style={styles.text}>
        <FormattedMessage {...messages.errorDescription} />
      </TextStyles.BodyS>
      <Button
        color={ButtonColor.SEMIWHITE}
        borderRadius={ButtonBorderRadius.ROUNDED_12}
        onPress={() => void reading.reload()}
      >
        <FormattedMessage {...messages.retry} />
      </Button>
    </View>
  ) : (
    <AmountPlaceholder style={[styles.action, style]} />
  );

/** Stands in for a list or a screen. */
export const UnreadPage = ({ reading, style }: Props) =>
  reading.hasFailed ? (
    <ErrorFace onRetry={reading.reload} style={style} />
  ) : (
    <Loading style={[styles.page, style]} />
  );

const styles = StyleSheet.create({
  pill: { width: 'auto', height: 'auto', alignSelf: 'flex-start' },
  failure: { gap: rem(12) },
  text: { textAlign: 'center', color: Colors.white60 },
  action: { width: '100%', height: rem(60) },
  page: { flexGrow: 1 },
});
