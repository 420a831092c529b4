import { appApi } from 'src/shared/api/appApi';
import { FRESH } from 'src/shared/api/fresh';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import { useAppDispatch } from 'src/shared/store/hooks';

const { getAccountPreviews, setAccountPreviews } = appApi.endpoints;

/** Keeps the marks of new content up to date. Sections that the server has no record of start as seen. */
export function useAccountPreviews(): void {
  const dispatch = useAppDispatch();
  useRefreshWhileSignedIn(async () => {
    const request = dispatch(getAccountPreviews.initiate([], FRESH));
    const { data = [] } = await request;
    const unrecorded = data.filter(({ no_record }) => no_record).map(({ type }) => type);
    if (unrecorded.length > 0) await dispatch(setAccountPreviews.initiate(unrecorded));
  });
}
