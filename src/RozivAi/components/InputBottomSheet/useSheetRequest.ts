import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useScreenTransitionEffect } from 'src/shared/hooks/useScreenTransitionEffect';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getBottomSheetState, getQuestionInputText, rozivAiActions } from '../../store/rozivAiSlice';

interface Request {
  /** The text for the sheet. An empty one leaves what it holds. */
  text: string;
  isOpened: boolean;
}

/** A screen that is left may ask the sheet of the next one to open. Only that of the screen in front does, once it stands. */
export function useSheetRequest(apply: (request: Request) => void): void {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const text = useAppSelector(getQuestionInputText);
  const isOpened = useAppSelector(getBottomSheetState) === 'opened';
  const [isInFront, setInFront] = useState(false);
  useScreenTransitionEffect({
    onFocus: () => () => setInFront(false),
    onTransitionEnd: () => setInFront(true),
  });

  const take = useEffectEvent(() => {
    // The screen that asks may have a sheet of its own, and is about to leave.
    if (!navigation.isFocused()) return;
    apply({ text, isOpened });
    dispatch(rozivAiActions.resetBottomSheet());
  });
  const isAsked = isOpened || text !== '';
  useEffect(() => {
    if (isInFront && isAsked) take();
  }, [isInFront, isAsked]);
}
