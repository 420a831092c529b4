import type { Ref } from 'react';
import { FormattedMessage } from 'react-intl';
import { Colors, TextStyles } from 'src/shared/design';
import { AnimatedEmojiType } from 'src/shared/ui/AnimatedEmoji/AnimatedEmojiType';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { VerdictSheet } from '../VerdictSheet';

const messages = {
  title: { id: 'Learn.components.Learn.CongratsSheet.title', defaultMessage: 'Congrats!' },
  heading: { id: 'Learn.components.Learn.CongratsSheet.heading', defaultMessage: 'You answered correctly' },
};

export const CongratsSheet = ({ ref }: { ref: Ref<SheetHandle> }) => (
  <VerdictSheet ref={ref} emoji={AnimatedEmojiType.HEART_EYES} frame="right">
    <TextStyles.TitleM role="heading">
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleM>
    <TextStyles.BodyM style={{ color: Colors.white80, textAlign: 'center' }}>
      <FormattedMessage {...messages.heading} />
    </TextStyles.BodyM>
  </VerdictSheet>
);
