import { useMemo, type ComponentProps } from 'react';
import { useToast } from 'src/shared/toasts';
import { ActionToast } from '../components/SummaryV2/ActionToast';

const ID = 'lesson-summary';
const DURATION = 10_000;

/** The summary's own notice. It goes with the screen; others, such as that of an unconfirmed payment, stay. */
export function useSummaryToast() {
  const toast = useToast();
  return useMemo(
    () => ({
      show(content: ComponentProps<typeof ActionToast>) {
        toast.hide(ID);
        toast.show({ id: ID, toast: ActionToast, duration: DURATION, ...content });
      },
      hide: () => toast.hide(ID),
    }),
    [toast],
  );
}
