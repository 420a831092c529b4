/*
 * Draws a promo as a card with a picture, texts and a button, and opens its link when the card or
 * the button is pressed. The link and the button's text are both derived from the promo. One
 * function serves both presses, so each opens the same address and sends the same events.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonColor, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { openUrl } from 'src/shared/links/openUrl';
import { quizSummary } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PressableScale } from 'src/shared/ui/PressableScale';
import type { Id } from 'src/utils/ids';
import { getLessonParams, learnEvent, oneClickConnectEvent } from '../../events';
import { getPromoAction, isOneClickConnect } from '../../store/promos';
import type { LessonPromo } from '../../store/records';

const messages = {
  partner: { id: 'Learn.components.Summary.PromoView.partner', defaultMessage: 'Our partner' },
};

interface Props {
  lessonId: Id;
  lessonTitle: string;
  promo: LessonPromo;
  secondary?: boolean;
  /**
   * Blocks the card and the button alike; blocking just one would leave the other able to open the
   * link.
   */
  disabled?: boolean;
  /** Joined to the link's query. */
  actionUriParam?: string;
}

/** What a lesson's end leads on to. */
export function PromoView({
  lessonId,
  lessonTitle,
  promo,
  secondary = false,
  disabled = false,
  actionUriParam,
}: Props) {
  const { link, text } = getPromoAction(promo);
  // The fallback object lets a promo without an action through, with no disabled text.
  const { disabled_text: disabledText } = promo.action ?? {};

  const open = () => {
    // A link that already has a query gets the parameter after '&', any other after '?': "page"
    // becomes "page?a=1", and "page?b=2" becomes "page?b=2&a=1".
    const mark = link.includes('?') ? '&' : '?';
    void openUrl(actionUriParam ? `${link}${mark}${actionUriParam}` : link);
    // The events report the plain link, without the joined parameter, so the same promo is
    // reported with the same link for all users.
    analytics.trackEvent(learnEvent.ENDING_CLICKED, {
      ...getLessonParams({ id: lessonId, title: lessonTitle }),
      ending_title: text,
      button_link: link,
    });
    // A one-click-connect promo sends this second event on top of the general one.
    if (isOneClickConnect(promo)) analytics.trackEvent(oneClickConnectEvent.connection, { url: link });
  };

  // The disabled text replaces the usual one only if the card is disabled, the promo is a
  // one-click connect and such a text exists. In all other cases the button keeps its normal text.
  return (
    <PressableScale weight="light" disabled={disabled} onPress={open} style={styles.card}>
      <FastImage
        source={{ uri: promo.image_url }}
        aria-hidden
        style={styles.picture}
        testID={quizSummary.image}
      />
      <View style={styles.texts}>
        {promo.type === 'partner' && (
          <TextStyles.FootnoteCaps style={styles.partner}>
            <FormattedMessage {...messages.partner} />
          </TextStyles.FootnoteCaps>
        )}
        <TextStyles.TitleS role="heading" testID={quizSummary.promoTitle}>
          {promo.title}
        </TextStyles.TitleS>
        <TextStyles.BodyS style={styles.description} testID={quizSummary.promoDescription}>
          {promo.description}
        </TextStyles.BodyS>
        <Button
          type={secondary ? ButtonType.SECONDARY : ButtonType.PRIMARY}
          color={secondary ? ButtonColor.WHITE : ButtonColor.COLOURED}
          disabled={disabled}
          onPress={open}
          style={styles.action}
          testID={quizSummary.actionButton}
        >
          {(disabled && isOneClickConnect(promo) && disabledText) || text}
        </Button>
      </View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: Colors.white10,
    borderRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.white5,
  },
  picture: { width: '100%', height: rem(200) },
  texts: { gap: rem(4), padding: rem(16) },
  partner: { color: Colors.pink },
  description: { color: Colors.white80 },
  action: { marginTop: rem(12) },
});
