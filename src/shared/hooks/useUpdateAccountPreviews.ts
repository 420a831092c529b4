import { useCallback } from 'react';
import { appApi, type AccountPreviewType } from 'src/shared/api/appApi';
import { getNewItems } from 'src/shared/store/account/accountSelectors';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';

/**
 * For a screen's focus effect: tells the server that the user has seen these kinds of content, if any of them is
 * marked as new. The callback changes with the mark, so one that is set while the screen is open is cleared too.
 */
export function useUpdateAccountPreviews(...kinds: AccountPreviewType[]): () => void {
  const dispatch = useAppDispatch();
  const hasNews = useAppSelector((state) => kinds.some((kind) => getNewItems(state)[kind]));
  const joined = kinds.join();
  return useCallback(() => {
    if (!hasNews) return;
    void dispatch(appApi.endpoints.setAccountPreviews.initiate(joined.split(',') as AccountPreviewType[]));
  }, [dispatch, hasNews, joined]);
}
