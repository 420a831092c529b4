import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { Colors, Icon, IconFilling, IconSize, IconType, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { GameLogo } from '../shared/GameLogo';

const messages = {
  feedback: { id: 'Nft.components.Battle.NftBattleTopContainer.feedback', defaultMessage: 'Feedback' },
  information: {
    id: 'Nft.components.Battle.NftBattleTopContainer.information',
    defaultMessage: 'Information',
  },
};

interface Props {
  onFeedbackTap: () => void;
  onInfoIconTap: () => void;
}

export const NftBattleTopContainer = ({ onFeedbackTap, onInfoIconTap }: Props) => (
  <View style={styles.bar}>
    <GameLogo style={styles.logo} testID={heroScreen.heroLogoImage} />
    <View style={styles.group}>
      <TouchableOpacity
        role="button"
        activeOpacity={0.7}
        onPress={onFeedbackTap}
        style={[styles.item, styles.feedback]}
        testID={heroScreen.feedbackItem}
      >
        <View style={styles.reach} />
        <TextStyles.CalloutM allowFontScaling={false}>
          <FormattedMessage {...messages.feedback} />
        </TextStyles.CalloutM>
      </TouchableOpacity>
      <TouchableOpacity
        role="button"
        aria-label={useIntl().formatMessage(messages.information)}
        activeOpacity={0.7}
        onPress={onInfoIconTap}
        style={styles.item}
        testID={heroScreen.infoIcon}
      >
        <View style={styles.reach} />
        <Icon type={IconType.INFO} filling={IconFilling.FILLED} size={IconSize.SMALL} color={Colors.white} />
      </TouchableOpacity>
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: rem(8),
    marginBottom: rem(12),
    paddingHorizontal: rem(16),
    zIndex: 1,
  },
  logo: { width: rem(54), height: rem(32) },
  group: { flexDirection: 'row', gap: rem(4) },
  item: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: rem(32),
    height: rem(32),
    borderRadius: rem(6),
    backgroundColor: Colors.white5,
  },
  feedback: { paddingHorizontal: rem(8) },
  // They are 32 points high, a finger needs 44.
  reach: innerTouchReach(rem(6)),
});
