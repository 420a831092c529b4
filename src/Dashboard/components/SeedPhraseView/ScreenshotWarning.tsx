import { useCallback, useRef, type ComponentType } from 'react';
import {
  PopupPresenter,
  type PopupBodyProps,
  type PopupHandle,
} from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { useDetectScreenshot } from '../../hooks/security/useDetectScreenshot';

/** Presents a popup whenever a screenshot is taken of the screen that holds it. */
export function ScreenshotWarning(props: { component: ComponentType<PopupBodyProps>; onClose?: () => void }) {
  const popup = useRef<PopupHandle>(null);
  useDetectScreenshot(useCallback(() => popup.current?.present(), []));
  return <PopupPresenter ref={popup} {...props} />;
}
