/*
 * Draws one battle as a card: the prize or the profit, a pill with the status and, for some types,
 * a line about the time left. The item's type picks colours, icon and status from a table, and
 * together with the seconds until expiresAt it picks the wording of the time line. Two things
 * happen by themselves: a countdown that reaches zero calls onExpired, and after a short delay a
 * profit takes the place of the prize. The profit badge then reports through onProfitSeen that it
 * has been shown.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, Icon, IconFilling, IconSize, IconType, rem, TextStyles } from 'src/shared/design';
import { useSecondsUntil } from 'src/shared/hooks/useSecondsUntil';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { BN } from 'src/utils/decimal';
import { splitDuration } from 'src/utils/splitDuration';
import { BC } from '../../exchange/coins';
import { CardType } from '../../friends/cards';
import type { ChallengeCardItem, InvitationCardItem } from '../../hooks/useBattlesLog';
import { PlayerAvatar } from '../Battle/PlayerAvatar';
import { BattleChallengesCardProfit } from './BattleChallengesCardProfit';

const messages = {
  prizeTitle: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCard.prizeTitle',
    defaultMessage: 'Prize',
  },
  prizeValue: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCard.prizeValue',
    defaultMessage: '{prize, number, ::.##}',
  },
};

const statusMessages = {
  expired: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCard.statusMessages.expired',
    defaultMessage: 'Expired',
  },
  seeResults: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCard.statusMessages.seeResults',
    defaultMessage: 'See results',
  },
  completed: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCard.statusMessages.completed',
    defaultMessage: 'Completed',
  },
  deleted: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCard.statusMessages.deleted',
    defaultMessage: 'Deleted',
  },
  pending: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCard.statusMessages.pending',
    defaultMessage: 'Pending',
  },
  battle: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCard.statusMessages.battle',
    defaultMessage: 'Battle',
  },
};

/**
 * The pending text belongs to CardType.ACCEPTED. A card of CardType.PENDING gets expiring or
 * expiresIn instead, depending on the time left.
 */
const expirationMessages = {
  expired: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCard.expirationMessages.expired',
    defaultMessage: 'Expired',
  },
  expiring: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCard.expirationMessages.expiring',
    defaultMessage: 'Expiring',
  },
  expiresIn: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCard.expirationMessages.expiresIn',
    defaultMessage: 'Expires in',
  },
  expirationTimeFormat: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCard.expirationMessages.expirationTimeFormat',
    defaultMessage: '{hours}h:{minutes}m',
  },
  pending: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCard.expirationMessages.pending',
    defaultMessage: 'Battle interrupted. Result coming soon. Avoid app closure during battles.',
  },
};

/**
 * How a card of one type looks. What is left out has a meaning: no icon leaves the text alone in
 * the pill, and no light takes the default.
 */
interface Look {
  status: MessageDescriptor;
  /**
   * Tints the status text and the icon alike.
   */
  color: string;
  /**
   * The background behind the status.
   */
  pill: string;
  icon?: { type: IconType; filling?: IconFilling };
  /** Fades out from the end of the card; without it, white. */
  light?: string;
  /**
   * Gives the pill a minimum width of rem(80), so a short word does not make it narrow.
   */
  isWide?: boolean;
}

/**
 * The Record type makes the compiler ask for an entry as soon as CardType grows. PENDING and
 * ACCEPTED share the word "Pending" and differ in colour, clock and width.
 */
const looks: Record<CardType, Look> = {
  [CardType.EXPIRED]: {
    status: statusMessages.expired,
    color: Colors.white60,
    pill: Colors.white5,
    light: 'rgba(255, 255, 255, 0.1)',
  },
  [CardType.SEE_RESULTS]: {
    status: statusMessages.seeResults,
    color: Colors.tealGreen,
    pill: Colors.tealGreen10,
    icon: { type: IconType.CHEVERON_RIGHT },
    light: 'rgba(90, 234, 178, 0.2)',
  },
  [CardType.COMPLETED]: {
    status: statusMessages.completed,
    color: Colors.yellow,
    pill: Colors.yellow10,
    icon: { type: IconType.TICK_CIRCLE },
    light: 'rgba(255, 223, 116, 0.2)',
  },
  [CardType.DELETED]: {
    status: statusMessages.deleted,
    color: Colors.orange,
    pill: Colors.orange10,
  },
  [CardType.PENDING]: {
    status: statusMessages.pending,
    color: Colors.white,
    pill: Colors.white10,
    icon: { type: IconType.CLOCK },
  },
  [CardType.INVITED]: {
    status: statusMessages.battle,
    color: Colors.white,
    pill: Colors.white10,
    isWide: true,
  },
  [CardType.ACCEPTED]: {
    status: statusMessages.pending,
    color: Colors.white30,
    pill: Colors.darkPurple10,
    isWide: true,
  },
};

/** Below it a countdown has no minutes to show. */
const MINUTE = 60;
/** How long the prize shows before it gives way to what was won or lost. */
const REVEAL_DELAY = 500;

/** A friends battle in the log. */
export function BattleChallengesCard({
  item: { type, prize, profit, expiresAt, onExpired, onProfitSeen },
  player,
}: {
  /**
   * Either kind of item will do, since the card reads just the fields named above. The tab of sent
   * battles passes no player, and its cards then have no avatar.
   */
  item: ChallengeCardItem | InvitationCardItem;
  /** Who has sent the invitation. */
  player?: InvitationCardItem['player'];
}) {
  const left = useSecondsUntil(expiresAt);
  // Remembers the first render only, as useState ignores its argument later on. A card mounted
  // with 90 seconds left keeps true and can report its end; one mounted at 0 keeps false, so a
  // battle that was over from the start does not call onExpired.
  const [wasRunning] = useState(left > 0);
  const isUp = wasRunning && left === 0;
  // Calls the latest onExpired without making it a dependency; otherwise a new function from the
  // parent would run the effect again while the time is up.
  const expire = useEffectEvent(onExpired);
  // Tied to isUp alone, so further renders at zero do not report the end a second time.
  useEffect(() => {
    if (isUp) expire();
  }, [isUp]);

  const [isRevealed, setRevealed] = useState(false);
  // A missing profit and a profit of 0 both leave the delay undefined, and the condition in the
  // markup keeps the prize in place for them. With a profit of -20 the prize shows for
  // REVEAL_DELAY and then makes room for the badge.
  useTimeout(() => setRevealed(true), profit ? REVEAL_DELAY : undefined);

  // DELETED, PENDING, INVITED and ACCEPTED have no light in the table and take the white one from
  // here.
  const { status, color, pill, icon, light = 'rgba(255, 255, 255, 0.2)', isWide } = looks[type];
  // Undefined means that the card has no time line; its row is then centred and gets the larger
  // bottom padding, because nothing follows below.
  const expiration = getExpiration(type, left);
  // The light starts in the top right corner and fades towards the bottom left. The hours and
  // minutes are left out below a minute and for ACCEPTED, whose text is a whole sentence that no
  // time could follow.
  return (
    <LinearGradient
      colors={[light, Colors.white5]}
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 1 }}
      style={styles.card}
    >
      <View style={[styles.row, !expiration && styles.only]}>
        <View style={styles.result}>
          {isRevealed && profit ? (
            <BattleChallengesCardProfit profit={profit} onAppear={onProfitSeen} />
          ) : (
            <Prize prize={prize} player={player} />
          )}
        </View>
        <View style={[styles.pill, isWide && styles.wide, { backgroundColor: pill }]}>
          <TextStyles.CalloutM style={{ color }}>
            <FormattedMessage {...status} />
          </TextStyles.CalloutM>
          {icon && <Icon {...icon} size={IconSize.SMALL} color={color} />}
        </View>
      </View>
      {expiration && (
        <View style={styles.expiration}>
          <TextStyles.Footnote style={styles.faint}>
            <FormattedMessage {...expiration} />
          </TextStyles.Footnote>
          {left >= MINUTE && type !== CardType.ACCEPTED && <TimeLeft seconds={left} />}
        </View>
      )}
    </LinearGradient>
  );
}

/**
 * Picks the words of the time line. For PENDING and INVITED the limit is the same MINUTE that the
 * card uses to show the countdown: at 59 seconds it reads "Expiring" with no time, at 60 "Expires
 * in" with the time after it. The two conditions have to change together, or "Expires in" could
 * stand alone.
 */
function getExpiration(type: CardType, left: number): MessageDescriptor | undefined {
  if (type === CardType.ACCEPTED) return expirationMessages.pending;
  if (type === CardType.DELETED) return expirationMessages.expired;
  // Turns away EXPIRED, COMPLETED and SEE_RESULTS, for which time no longer matters.
  if (type !== CardType.PENDING && type !== CardType.INVITED) return undefined;
  return left < MINUTE ? expirationMessages.expiring : expirationMessages.expiresIn;
}

/**
 * The left side of the card until a profit replaces it. It returns a fragment, so the avatar and
 * the prize become direct children of the result row and take their gap from it.
 */
function Prize({ prize, player }: { prize: number; player?: InvitationCardItem['player'] }) {
  // BC takes a BN and gives back the coin to draw and the balance to write; the balance becomes a
  // plain number again for the message's number format.
  const { balance, coin } = BC(new BN(prize));
  return (
    <>
      {player && <PlayerAvatar isNamed player={player} size={rem(48)} />}
      <View>
        <TextStyles.Footnote style={styles.faint}>
          <FormattedMessage {...messages.prizeTitle} />
        </TextStyles.Footnote>
        <View style={styles.prize}>
          {coin.logo(24)}
          <TextStyles.TitleL>
            <FormattedMessage {...messages.prizeValue} values={{ prize: balance.toNumber() }} />
          </TextStyles.TitleL>
        </View>
      </View>
    </>
  );
}

/**
 * The card mounts it from MINUTE upwards only, so the last seconds, which the format has no place
 * for, need no handling here.
 */
function TimeLeft({ seconds }: { seconds: number }) {
  const { allHours, minutes } = splitDuration(seconds);
  return (
    <TextStyles.Footnote role="timer" style={[styles.faint, styles.time]}>
      <FormattedMessage
        {...expirationMessages.expirationTimeFormat}
        values={{ hours: String(allHours), minutes }}
      />
    </TextStyles.Footnote>
  );
}

/**
 * In the result style, minHeight is larger than both the avatar of rem(48) and the profit badge of
 * rem(44), so the row does not jump when the badge replaces the prize. The only style comes after
 * row in the array and so overrides its alignment and bottom padding.
 */
const styles = StyleSheet.create({
  card: { borderRadius: rem(16), overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: rem(8),
    paddingTop: rem(16),
    paddingBottom: rem(8),
    paddingHorizontal: rem(16),
  },
  only: { alignItems: 'center', paddingBottom: rem(16) },
  result: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: rem(12), minHeight: rem(54) },
  prize: { flexDirection: 'row', alignItems: 'center', gap: rem(6) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(4),
    height: rem(32),
    paddingHorizontal: rem(12),
    borderRadius: rem(100),
  },
  wide: { minWidth: rem(80) },
  faint: { color: Colors.white60 },
  expiration: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: rem(4),
    marginHorizontal: rem(16),
    paddingVertical: rem(10),
    borderTopWidth: 1,
    borderColor: Colors.white5,
  },
  time: { ...TextStyles.MonoRegularFont, fontSize: rem(12), lineHeight: rem(16) },
});
