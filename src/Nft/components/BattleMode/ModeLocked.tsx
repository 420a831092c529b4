/*
 * Shows a closed arena with its picture, a lock and a footer that says what opens it. The access
 * protocol picks the caption and the counter; the threshold is the goal of that counter. The arena
 * in progress gets a bar and both numbers, while a later one shows just the goal. An arena that
 * battles can't open has neither number nor bar.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Path } from 'react-native-svg';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { ProgressBar, ProgressBarType } from 'src/shared/ui/ProgressBar';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';
import { ArenaAccessProtocol } from '../../store/enums';
import type { Arena } from '../../store/records';
import { NftBattleIcon } from '../icons';

const messages = {
  battlesToPlayTitle: {
    id: 'Nft.components.BattleMode.ModeLocked.battlesToPlayTitle',
    defaultMessage: '{arenaName} Battles to unlock',
  },
  battlesToWinTitle: {
    id: 'Nft.components.BattleMode.ModeLocked.battlesToWinTitle',
    defaultMessage: '{arenaName} Battle Wins to unlock',
  },
  battlesProgress: {
    id: 'Nft.components.BattleMode.ModeLocked.battlesProgress',
    defaultMessage: '{progress}/{required}',
  },
  disabled: {
    id: 'Nft.components.BattleMode.ModeLocked.disabled',
    defaultMessage: 'Temporarily Disabled',
  },
};

/**
 * For each protocol, the caption and the field of access that holds the player's count. FIXED has
 * none, which leads to the disabled caption and hides the numbers. The const assertion keeps the
 * field names literal, so that they can index access. A new protocol needs an entry here.
 */
const ways = {
  [ArenaAccessProtocol.BATTLE_PROVED]: { caption: messages.battlesToPlayTitle, counted: 'played' },
  [ArenaAccessProtocol.VICTORY_PROVED]: { caption: messages.battlesToWinTitle, counted: 'progress' },
  [ArenaAccessProtocol.FIXED]: undefined,
} as const;

interface Props {
  title: string;
  imageSource: ImageSourcePropType;
  /**
   * Nothing but its access is read here; the name on the card comes from title.
   */
  arena: Arena;
  /** The arena whose battles open this one. */
  arenaNameToPlay?: string;
  /** The next one to open shows how far the player is. */
  isArenaProgressing?: boolean;
  testID?: string;
}

/** An arena that isn't open yet, and what opens it. */
export function ModeLocked({
  title,
  imageSource,
  arena: { access },
  arenaNameToPlay: arenaName,
  isArenaProgressing = false,
  testID,
}: Props) {
  // The caption needs both a way and the name of the arena to play. If one is missing, it reads as
  // temporarily disabled.
  const way = ways[access.protocol];
  const required = access.threshold;
  // Undefined for FIXED, and a number otherwise. The bar takes its share of the threshold: 3 of 5
  // gives 0.6, and 7 of 5 is capped at 1. A threshold of 0 counts as full, which also avoids a
  // division by zero.
  const progress = way && access[way.counted];
  // Compared with undefined because 0 is a real count: a player who has just begun should still
  // see an empty bar and 0/5.
  const isExtended = progress !== undefined && isArenaProgressing;
  return (
    <View style={styles.card} testID={testID}>
      <FastImage
        source={imageSource}
        resizeMode="contain"
        style={styles.image}
        testID={heroScreen.lockedModeBackground}
      />
      <View style={styles.title}>
        <TextStyles.TitleM numberOfLines={1} testID={heroScreen.lockedModeTitle}>
          {title}
        </TextStyles.TitleM>
        <Lock testID={heroScreen.lockedIcon} />
      </View>
      <View style={styles.footer}>
        {isExtended && (
          <ProgressBar
            type={ProgressBarType.DEFAULT}
            value={required > 0 ? Math.min(progress / required, 1) : 1}
            ignoreMargin
          />
        )}
        <View style={styles.row}>
          <TextStyles.BodyM style={styles.caption}>
            <FormattedMessage
              {...(way && arenaName ? way.caption : messages.disabled)}
              values={{ arenaName }}
            />
          </TextStyles.BodyM>
          {progress !== undefined && (
            <>
              <NftBattleIcon size={16} />
              <TextStyles.CalloutL>
                {isArenaProgressing ? (
                  <FormattedMessage {...messages.battlesProgress} values={{ progress, required }} />
                ) : (
                  required
                )}
              </TextStyles.CalloutL>
            </>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The keyhole is a second outline within the body, and the evenodd rule leaves it open, so the
 * card shows through.
 */
const Lock = ({ testID }: { testID?: string }) => (
  <ScalableSvg size={[24, 24]} testID={testID}>
    <Path d="M7.6 10.5V7.6A4.4 4.4 0 0 1 16.4 7.6V10.5" stroke={Colors.white60} strokeWidth={2} fill="none" />
    <Path
      fillRule="evenodd"
      fill={Colors.white60}
      d="M7 10H17Q19 10 19 12V18.5Q19 20.5 17 20.5H7Q5 20.5 5 18.5V12Q5 10 7 10ZM12 13.2A1.5 1.5 0 0 0 11.2 15.9V17.4H12.8V15.9A1.5 1.5 0 0 0 12 13.2Z"
    />
  </ScalableSvg>
);

/**
 * The picture reaches past the end edge, where the card clips it. It is placed by end and not by
 * right, so it changes sides in languages written from right to left.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.white10,
    backgroundColor: Colors.white5,
    overflow: 'hidden',
  },
  image: { position: 'absolute', top: 0, end: -rem(20), width: rem(268), height: rem(125) },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    paddingHorizontal: rem(16),
    paddingTop: rem(78),
    paddingBottom: rem(8),
  },
  footer: {
    paddingVertical: rem(10),
    paddingHorizontal: rem(16),
    borderTopWidth: 1,
    borderTopColor: Colors.white5,
    backgroundColor: Colors.darkPurple30,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(6) },
  caption: { flex: 1, color: Colors.white80 },
});
