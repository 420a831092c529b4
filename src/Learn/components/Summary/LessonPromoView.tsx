/*
 * Passes a lesson's promo on to its view, adding the connection parameter only for a
 * one-click-connect promo, and draws nothing without a promo.
 */
import { useOneClickConnectParam } from 'src/shared/links/useOneClickConnectParam';
import { isOneClickConnect } from '../../store/promos';
import type { Lesson } from '../../store/records';
import { PromoView } from './PromoView';

interface Props {
  lesson: Lesson;
  secondary?: boolean;
  disabled?: boolean;
}

/** The offer at the lesson's end, if it has one. */
export function LessonPromoView({ lesson: { id, title, promo }, ...look }: Props) {
  // Read even when there is no promo, since a hook must not be called conditionally.
  const connection = useOneClickConnectParam();
  return (
    promo && (
      <PromoView
        lessonId={id}
        lessonTitle={title}
        promo={promo}
        actionUriParam={isOneClickConnect(promo) ? connection : undefined}
        {...look}
      />
    )
  );
}
