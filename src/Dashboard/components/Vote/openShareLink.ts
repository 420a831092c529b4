import { openUrl } from 'src/shared/links/openUrl';
import type { PollRecord } from '../../store/polls/records';

/** A page of a social network, or a screen of the app. */
export function openShareLink({ share }: PollRecord): void {
  if (/^(https?:\/)?\//i.test(share.share_link ?? '')) void openUrl(share.share_link);
}
