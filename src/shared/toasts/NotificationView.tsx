import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { LinearGradient } from 'platform/gradient';
import { Colors, Icon, IconSize, IconType, rem, TextStyles } from 'src/shared/design';
import { general } from 'src/shared/testIds';
import { NotificationEventType } from './NotificationEventType';
import { toastCard } from './toastCard';

interface Look {
  startIcon: { type: IconType; color: string; bgColors: readonly [string, string] };
  endIcon: { type: IconType; color: string } | null;
}

const { white, white10 } = Colors;
const plain = { type: IconType.TICK, color: white, bgColors: [white10, white10] } as const;
const good = { type: IconType.TICK, color: white, bgColors: ['#65A696', '#91E6BC'] } as const;
const bad = {
  type: IconType.CROSS,
  color: white,
  bgColors: ['rgba(255, 68, 68, 1)', 'rgba(164, 26, 100, 1)'],
} as const;
const doubtful = { type: IconType.ALERT, color: white, bgColors: ['#C4661B', '#F0A53A'] } as const;
const arrow = { type: IconType.ARROW_RIGHT, color: white };

const Config: Record<NotificationEventType, Look> = {
  [NotificationEventType.DEFAULT]: { startIcon: plain, endIcon: null },
  [NotificationEventType.SUCCESS]: { startIcon: good, endIcon: null },
  [NotificationEventType.FAILURE]: { startIcon: bad, endIcon: null },
  [NotificationEventType.IN_DOUBT]: { startIcon: doubtful, endIcon: null },
  [NotificationEventType.TOP_UP]: { startIcon: plain, endIcon: null },
  [NotificationEventType.TRADE_FAILED]: { startIcon: bad, endIcon: arrow },
  [NotificationEventType.TRADE_COMPLETED]: { startIcon: good, endIcon: arrow },
};

// The type comes from push messages: any text is possible, "constructor" too.
const getLook = (eventType?: string) =>
  Object.hasOwn(Config, eventType ?? '') ? Config[eventType as NotificationEventType] : Config.default;

interface NotificationViewProps {
  title?: ReactNode;
  message?: ReactNode;
  eventType?: string;
}

export function NotificationView({ title, message, eventType }: NotificationViewProps) {
  const { startIcon, endIcon } = getLook(eventType);
  return (
    <View style={[toastCard.card, toastCard.row]} testID={general.notificationContainer}>
      <LinearGradient
        colors={startIcon.bgColors}
        end={{ x: 1, y: 0 }}
        start={{ x: 0, y: 0 }}
        style={[styles.badge, styles.round]}
      >
        <Icon color={startIcon.color} size={IconSize.SMALL} type={startIcon.type} />
      </LinearGradient>
      <View style={toastCard.texts}>
        {title ? <TextStyles.CalloutM testID={general.notificationTitle}>{title}</TextStyles.CalloutM> : null}
        {message ? <TextStyles.Footnote>{message}</TextStyles.Footnote> : null}
      </View>
      {endIcon && (
        <View style={[styles.badge, styles.square, mirrored]}>
          <Icon color={endIcon.color} size={IconSize.SMALL} type={endIcon.type} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { width: rem(32), height: rem(32), alignItems: 'center', justifyContent: 'center' },
  round: { borderRadius: rem(16), overflow: 'hidden' },
  square: { borderRadius: rem(10), backgroundColor: Colors.darkPurple30 },
});
