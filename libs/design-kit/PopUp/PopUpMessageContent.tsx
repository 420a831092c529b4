import type { ReactNode } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';
import { Colors } from '../Colors';
import { TextOrView } from '../TextOrView';
import { TextStyles } from '../TextStyles';
import { rem } from '../units';

interface PopUpMessageContentProps {
  title?: ReactNode;
  body?: ReactNode;
  textAlignment: TextStyle['textAlign'];
}

export function PopUpMessageContent({ title, body, textAlignment }: PopUpMessageContentProps) {
  if (!title && !body) return null;
  const alignment = { textAlign: textAlignment };
  return (
    <View style={styles.block}>
      <TextOrView as={TextStyles.TitleL} style={[styles.title, alignment]}>
        {title}
      </TextOrView>
      <TextOrView as={TextStyles.BodyM} style={[styles.body, alignment]}>
        {body}
      </TextOrView>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: rem(16) },
  title: { color: Colors.darkBlue, marginTop: rem(20) },
  body: { color: Colors.darkBlue80, marginTop: rem(4) },
});
