/*
 * Shows the user's pairs of legs as a carousel and, for the pair in front, its cooldown, level,
 * figures and the button to join a battle. The store holds the pairs and the index of the selected
 * one; swipes and arrows both change it through one function, and everything below the pictures
 * follows from it. The pictures are sized from the measured free area and reach behind the
 * controls, with shades hiding their edges. Actions on a pair go up to the parent with the pair
 * that was in front.
 */
import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useState, type ReactNode } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { mirrored } from 'libs/design-kit/mirrored';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import { Colors, Icon, IconSize, IconType, rem, TextStyles } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { heroScreen, sendSummary } from 'src/shared/testIds';
import { nftEvent } from '../../../../events';
import { useLegsEnergy, useSelectedLegs } from '../../../../hooks/useLegs';
import { useShareNft } from '../../../../hooks/useShareNft';
import { getAllLegs, getSelectedLegsIndex } from '../../../../store/nftsSelectors';
import { nftActions } from '../../../../store/nftsSlice';
import { TooltipType } from '../../../../store/nftGameSlice';
import type { Legs, Player } from '../../../../store/records';
import { UploadIcon } from '../../../icons';
import { JoinBattleButton } from '../../JoinBattleButton';
import { CarouselList, PROPORTION } from './CarouselList';
import { CooldownEnergy } from './CooldownEnergy';
import { LevelProgress } from './LevelProgress';
import { NftItemCarouselListBackground } from './NftItemCarouselListBackground';
import { NftMetaContainer } from './NftMetaContainer';
import { TooltipAnchor } from './ToolTips';

/**
 * The last two are never drawn: they name the arrows for screen readers.
 */
const messages = {
  stats: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.NftHorizontalList.stats',
    defaultMessage: 'Stats',
  },
  share: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.NftHorizontalList.share',
    defaultMessage: 'Share',
  },
  previous: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.NftHorizontalList.previous',
    defaultMessage: 'Previous',
  },
  next: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.NftHorizontalList.next',
    defaultMessage: 'Next',
  },
};

interface Props {
  /**
   * Used only by the button to join a battle.
   */
  player?: Player;
  onJoinBattleTap: (legs: Legs) => void;
  onAdRefillPress: (legs: Legs) => void;
  /**
   * Returns a promise, unlike the other callbacks, and is handed on to the join button as it is.
   */
  onFreeRechargePress: (legs: Legs) => Promise<void>;
  onNftTap: (legs: Legs) => void;
  onStatsPress: (legs: Legs) => void;
  onPowerPress: () => void;
  onEnergyPress: () => void;
  /**
   * Serves both the row's own button and the closing of the tooltip around the row.
   */
  onLevelUpPress: (legs: Legs) => void;
  /**
   * Called by LevelProgress after its last step, and only if the next level is unlocked.
   */
  onLevelUpAvailableAnimationFinished: () => void;
}

/** The user's legs, and what can be done with those in front. */
export function NftHorizontalList({
  player,
  onJoinBattleTap,
  onAdRefillPress,
  onFreeRechargePress,
  onNftTap,
  onStatsPress,
  onPowerPress,
  onEnergyPress,
  onLevelUpPress,
  onLevelUpAvailableAnimationFinished,
}: Props) {
  const dispatch = useAppDispatch();
  const { width } = useFrameSize();
  const all = useAppSelector(getAllLegs);
  const selected = useAppSelector(getSelectedLegsIndex);
  // May be undefined. Then the card is left out and presses that go through withLegs do nothing.
  const legs = useSelectedLegs();
  const share = useShareNft(legs);
  // Lives here because the row of a pair is unmounted on a swipe, and its unfinished announcement
  // must survive that. The map is changed in place, which causes no render.
  const [growing] = useState(() => new Map<Legs['id'], number>());
  const { hasEnoughEnergy } = useLegsEnergy(legs?.id);
  // The free room above the buttons. A height that is not above 0 sets no limit, so until it is
  // measured the picture takes its full width.
  const [area, onAreaLayout] = useOnLayout();
  // Picks the lower of two heights. If REACH were 58 and the area 452 high, the limit would be
  // (452 + 58) / 0.85 = 600: the legs then begin 510 above the picture's lower edge, which is just
  // the top of the area.
  const pictureHeight = getPictureHeight(width, area.height);
  // What stays free on each side of a picture lowered by the height limit. On a screen 400 wide, a
  // picture 300 wide leaves 50. At full width it is 0 and the side shades are not drawn.
  const margin = (width - pictureHeight / PROPORTION) / 2;
  // Turns a callback that needs a pair into a press handler, bound to the pair of the current
  // render.
  const withLegs = (act: (legs: Legs) => void) => () => {
    if (legs) act(legs);
  };

  // The one way to change the selection, for the carousel as well as the arrows, so both send the
  // same event.
  const select = (index: number) => {
    // An index that is already selected or lies outside the list, such as -1 or 3 with three
    // pairs, changes nothing and is not counted as a swipe.
    if (index === selected || !all[index]) return;
    dispatch(nftActions.setSelectedLegsIndex(index));
    analytics.trackEvent(nftEvent.NFT_BATTLE_MAINSCREEN_LEGS_SWIPED);
  };
  // Names the pair by its index and not by its id, so it applies to the one selected when this was
  // rendered.
  const restoreEnergy = () => dispatch(nftActions.reduceEnergyCooldown(selected));

  // Later siblings are drawn over earlier ones, so the order matters: the pictures come first and
  // the buttons and the card cover their lower end. LevelProgress has the pair's id as its key
  // because its state must not pass from one pair to another.
  return (
    <View style={styles.list}>
      <View onLayout={onAreaLayout} style={styles.area}>
        <View style={[styles.pictures, { height: pictureHeight }]}>
          <CarouselList legs={all} selected={selected} onSelect={select} onImageTap={withLegs(onNftTap)} />
          {/* The pictures end where nobody sees it. */}
          <View style={styles.above} />
          <LinearGradient colors={[NIGHT, CLEAR]} style={styles.upperShade} />
          <LinearGradient colors={[CLEAR, NIGHT]} style={styles.lowerShade} />
          {margin > 0 && (
            <>
              <SideShade margin={margin} style={styles.left} />
              <SideShade margin={margin} style={styles.right} />
            </>
          )}
          <LinearGradient colors={[NIGHT, CLEAR]} style={styles.below} />
        </View>
        {all.length > 1 && (
          <View style={styles.arrows}>
            <Arrow
              icon={IconType.CHEVERON_LEFT}
              label={messages.previous}
              disabled={selected === 0}
              onPress={() => select(selected - 1)}
            />
            <Arrow
              icon={IconType.CHEVERON_RIGHT}
              label={messages.next}
              disabled={selected === all.length - 1}
              onPress={() => select(selected + 1)}
            />
          </View>
        )}
      </View>

      <View style={styles.buttons}>
        <Tile
          icon={<Icon type={IconType.STATS_UP} />}
          onPress={withLegs(onStatsPress)}
          testID={heroScreen.stats}
        >
          <FormattedMessage {...messages.stats} />
        </Tile>
        <Tile icon={<UploadIcon size={16} />} onPress={() => void share()} testID={sendSummary.shareButton}>
          <FormattedMessage {...messages.share} />
        </Tile>
      </View>

      <View style={styles.details}>
        <View style={styles.cooldown}>
          <TooltipAnchor
            type={TooltipType.ENERGY_COOLDOWN}
            targetProps={{ onTimeUp: undefined, showZero: true }}
          >
            <CooldownEnergy cooldowns={legs?.energy_cooldowns} onTimeUp={restoreEnergy} />
          </TooltipAnchor>
        </View>
        <NftItemCarouselListBackground />
        {legs && (
          <View style={styles.card} testID={heroScreen.detailsContainer}>
            <TooltipAnchor type={TooltipType.LEVEL_UP_READY} onClose={withLegs(onLevelUpPress)}>
              <LevelProgress
                key={legs.id}
                legs={legs}
                growing={growing}
                onLevelUpPress={withLegs(onLevelUpPress)}
                onLevelUpAvailableAnimationFinished={onLevelUpAvailableAnimationFinished}
              />
            </TooltipAnchor>
            <NftMetaContainer nft={legs} onPowerPress={onPowerPress} onEnergyPress={onEnergyPress} />
          </View>
        )}
      </View>

      <TooltipAnchor
        type={TooltipType.JOIN_BATTLE}
        isHeld={hasEnoughEnergy}
        targetProps={{ isGlowing: undefined }}
        style={styles.join}
      >
        <JoinBattleButton
          player={player}
          nftMeta={legs}
          isGlowing={false}
          onTap={onJoinBattleTap}
          onAdRefillPress={onAdRefillPress}
          onFreeRechargePress={onFreeRechargePress}
        />
      </TooltipAnchor>
    </View>
  );
}

/** How far the pictures reach below their area. */
const REACH = rem(58);
/** Where the legs begin in a picture, from below. */
const LEGS_TOP = 0.85;

/** Pictures are as wide as the screen. On a low one they are smaller: nothing that stands above may cover the legs. */
const getPictureHeight = (width: number, areaHeight: number) =>
  Math.min(width * PROPORTION, areaHeight > 0 ? (areaHeight + REACH) / LEGS_TOP : Infinity);

/** Hides where a picture ends that is less wide than the screen. */
const SideShade = ({ margin, style }: { margin: number; style: ViewStyle }) => (
  <View style={[styles.sideShade, { width: margin + SOFTNESS }, style]}>
    <LinearGradient
      colors={[NIGHT, CLEAR]}
      locations={[margin / (margin + SOFTNESS), 1]}
      start={leftMiddle}
      end={rightMiddle}
      style={StyleSheet.absoluteFill}
    />
  </View>
);

interface ArrowProps {
  icon: IconType;
  /**
   * A descriptor and not a text, because the arrow formats it itself for its aria-label.
   */
  label: MessageDescriptor;
  disabled: boolean;
  onPress: () => void;
}

/**
 * The hook inside the attributes runs on every render and must stay unconditional. The icon type
 * doubles as the test id, so the two arrows can be told apart.
 */
const Arrow = ({ icon, label, disabled, onPress }: ArrowProps) => (
  <TouchableOpacity
    role="button"
    aria-label={useIntl().formatMessage(label)}
    activeOpacity={0.7}
    disabled={disabled}
    onPress={onPress}
    style={[styles.arrow, disabled && styles.disabled]}
    testID={icon}
  >
    <View style={mirrored}>
      <Icon type={icon} size={IconSize.SMALL} color={disabled ? Colors.white30 : Colors.white} />
    </View>
  </TouchableOpacity>
);

interface TileProps {
  icon: ReactNode;
  onPress: () => void;
  children: ReactNode;
  testID: string;
}

/**
 * The rest holds the press handler and the test id, which go to the touchable itself.
 */
const Tile = ({ icon, children, ...props }: TileProps) => (
  <TouchableOpacity role="button" activeOpacity={0.7} style={styles.tile} {...props}>
    {icon}
    <TextStyles.CalloutM maxFontSizeMultiplier={1.1}>{children}</TextStyles.CalloutM>
  </TouchableOpacity>
);

/**
 * The same colour as the header pills, so a change here should be made there too.
 */
const glass = 'rgba(42, 30, 74, 0.72)';
/**
 * CLEAR is NIGHT with no opacity. Fading between the two keeps the hue, while a fade to another
 * transparent colour could tint the middle.
 */
const [NIGHT, CLEAR] = ['rgb(14, 7, 38)', 'rgba(14, 7, 38, 0)'] as const;
/**
 * How far a side shade reaches over the picture beyond the margin. With a margin of 50 and a
 * softness of 40 it is 90 wide and stays solid for the first 50 / 90, about 56%.
 */
const SOFTNESS = rem(40);

/**
 * The right shade is the left one flipped by scaleX, so one gradient serves both sides. Large
 * layers that lie over others use none or box-none for pointerEvents; otherwise they would take
 * the touches meant for the carousel beneath.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  area: { flex: 1 },
  // Reaches behind what stands over and under it.
  pictures: { position: 'absolute', bottom: -REACH, width: '100%', pointerEvents: 'box-none' },
  above: {
    position: 'absolute',
    bottom: '100%',
    width: '100%',
    height: rem(400),
    backgroundColor: NIGHT,
    pointerEvents: 'none',
  },
  upperShade: { position: 'absolute', top: 0, width: '100%', height: '24%', pointerEvents: 'none' },
  lowerShade: { position: 'absolute', bottom: 0, width: '100%', height: '28%', pointerEvents: 'none' },
  sideShade: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'none' },
  left: { left: 0 },
  right: { right: 0, transform: [{ scaleX: -1 }] },
  below: { position: 'absolute', top: '100%', width: '100%', height: rem(120), pointerEvents: 'none' },
  arrows: {
    position: 'absolute',
    top: '40%',
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: rem(16),
    pointerEvents: 'box-none',
  },
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(44),
    height: rem(44),
    borderRadius: rem(12),
    backgroundColor: glass,
  },
  disabled: { opacity: 0.4 },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: rem(16),
    marginBottom: rem(12),
    pointerEvents: 'box-none',
  },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(6),
    minWidth: '20%',
    minHeight: rem(44),
    paddingHorizontal: rem(12),
    borderRadius: rem(12),
    backgroundColor: glass,
  },
  details: { marginHorizontal: rem(16) },
  cooldown: { position: 'absolute', top: -rem(52), alignSelf: 'center', zIndex: 1 },
  card: { gap: rem(12), padding: rem(12), paddingTop: rem(30) },
  join: { alignSelf: 'center', marginTop: rem(12) },
});
