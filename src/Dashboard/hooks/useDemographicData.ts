import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { appApi, type DemographicData } from 'src/shared/api/appApi';
import { readAfterChange } from 'src/shared/api/fresh';
import { useAppDispatch } from 'src/shared/store/hooks';

/** What the user has told of themselves, read whenever the screen comes to the front. */
export function useDemographicData(): Partial<DemographicData> | null | undefined {
  const dispatch = useAppDispatch();
  const [data, setData] = useState<Partial<DemographicData> | null>();
  useFocusEffect(
    useCallback(() => {
      let isWanted = true;
      void dispatch(readAfterChange(appApi.endpoints.getDemographicData, undefined)).then((answer) => {
        if (isWanted && answer.isSuccess) setData(answer.data);
      });
      return () => void (isWanted = false);
    }, [dispatch]),
  );
  return data;
}
