import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { appApi, type DemographicData } from 'src/shared/api/appApi';
import { readAfterChange } from 'src/shared/api/fresh';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';

/** Under this key the store knows what became of the questionnaire. */
export const QUESTIONNAIRE = 'questionnaire';

/** What the user has told of themselves, read whenever the screen comes to the front. */
function useDemographicData(): Partial<DemographicData> | null | undefined {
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

/** Whether the user has filled the questionnaire in: known at once after it was sent, not only with the next reading. */
export function useHasDemographicData(): boolean {
  const isSent = useAppSelector(
    (state) => appApi.endpoints.submitDemographicData.select(QUESTIONNAIRE)(state).isSuccess,
  );
  return Boolean(useDemographicData()) || isSent;
}
