import type { Ref } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { rem, TextStyles } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import { UnreadAmount } from 'src/shared/ui/Unread';
import { cut, type Tokens } from 'src/utils/decimal';
import { useJarsReading } from '../../../hooks/useJarReads';
import { looks } from '../looks';

const messages = {
  value: { id: 'Grow.components.shared.Growing.Base.value', defaultMessage: '{roziv}{value, number, ::.##}' },
};

interface Props {
  title: MessageDescriptor;
  value: Tokens;
  ref?: Ref<View>;
}

export function Base({ title, value, ref }: Props) {
  const reading = useJarsReading();
  return (
    <View ref={ref} collapsable={false} style={styles.block}>
      <TextStyles.FootnoteCaps style={looks.centredDim} testID={jarCreation.growingTitle}>
        <FormattedMessage {...title} />
      </TextStyles.FootnoteCaps>
      {reading.isKnown ? (
        <FittedLine as={TextStyles.TitleL} testID={jarCreation.growingValue}>
          <FormattedMessage {...messages.value} values={{ value: cut(value, 2).toString() }} />
        </FittedLine>
      ) : (
        <UnreadAmount reading={reading} style={styles.unread} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: rem(2) },
  unread: { width: rem(140), height: rem(32) },
});
