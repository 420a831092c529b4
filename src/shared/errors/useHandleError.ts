import { useCallback } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { openUrl } from 'src/shared/links/openUrl';
import { useToast } from 'src/shared/toasts';
import { LinkChunk } from 'src/shared/ui/LinkChunk';
import { ErrorTypes, getNearErrorType } from 'src/utils/nearErrorHelpers';
import { handleError } from './handleError';

/** Gives what reports any failure of a flow and shows it under the flow's title. An unknown outcome is called that. */
export function useHandleError(flow: string, title: MessageDescriptor): (error: unknown) => void {
  const intl = useIntl();
  const toast = useToast();
  const { lackOfNearFaqLink } = useInternalLinks();

  return useCallback(
    (error) => {
      const hasHelp = lackOfNearFaqLink && getNearErrorType(error) === ErrorTypes.NotEnoughNear;
      const openHelp = hasHelp ? () => void openUrl(lackOfNearFaqLink) : undefined;
      handleError(intl, toast, intl.formatMessage(title), flow, LinkChunk, error, openHelp);
    },
    [intl, toast, lackOfNearFaqLink, flow, title],
  );
}
