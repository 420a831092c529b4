import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, ButtonColor, rem, TextStyles } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import { ThumbsUp } from 'src/shared/ui/ThumbsUp';
import { looks } from './looks';

interface Props {
  /** A thumbs-up when absent. */
  picture?: ReactNode;
  title: ReactNode;
  heading: MessageDescriptor;
  /** The card with the figures. */
  children?: ReactNode;
  action: MessageDescriptor;
  onClose: () => void;
}

/** Tells that an operation is done. */
export function Completion({
  picture = <ThumbsUp size={rem(166)} dropShadow />,
  title,
  heading,
  children,
  action,
  onClose,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[looks.fill, { paddingBottom: bottom + rem(16) }]}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.stage}>{picture}</View>
        <View style={styles.texts}>
          <TextStyles.TitleL role="heading" style={looks.centred} testID={jarCreation.unstakeHeader}>
            {title}
          </TextStyles.TitleL>
          <TextStyles.BodyM style={looks.centredDim} testID={jarCreation.unstakeHeading}>
            <FormattedMessage {...heading} />
          </TextStyles.BodyM>
        </View>
        {children}
      </ScrollView>
      <Button
        color={ButtonColor.SEMIWHITE}
        onPress={onClose}
        style={styles.button}
        testID={jarCreation.action}
      >
        <FormattedMessage {...action} />
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: rem(24), padding: rem(16) },
  stage: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  texts: { gap: rem(8) },
  button: { marginTop: rem(8), marginHorizontal: rem(16) },
});
