/*
 * Makes a card that opens and closes further content below it when pressed. One flag drives the
 * chevron, the aria-expanded state and Collapsable, so the three can't disagree.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, Icon, IconSize, IconType, rem } from 'src/shared/design';
import { Collapsable } from 'src/shared/ui/Collapsable';
import { Card } from '../Card';

export function CollapsableCard({
  children,
  expandedContent,
}: {
  children: ReactNode;
  expandedContent: ReactNode;
}) {
  // Kept per card and closed at first: opening one card doesn't close another.
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.container}>
      <Card aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
        {children}
        <Icon type={isOpen ? IconType.CHEVERON_UP : IconType.CHEVERON_DOWN} size={IconSize.SMALL} />
      </Card>
      <Collapsable expanded={isOpen}>{expandedContent}</Collapsable>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { borderRadius: rem(16), backgroundColor: Colors.white5 },
});
