import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { isSameId, type Id } from 'src/utils/ids';
import {
  acceptQuest,
  answerToQuiz,
  getLesson,
  getLessons,
  getQuest,
  getQuestHints,
  getQuests,
} from './learnRequests';
import type { Lesson, QuestContainer, TaskHints } from './records';

/** The page that continues a list: empty before the first one, null after the last. */
export type Cursor = string | null;

export interface LearnState {
  lessons: Lesson[];
  lessonsCursor: Cursor;
  availableLessonsCount: number;
  /** Kept here, as only this phone knows what was read. */
  startedLessons: Id[];
  finishedLessons: Id[];
  /** Ids of pages by the lesson's id. */
  readPages: Record<Id, Id[]>;
  questContainers: QuestContainer[];
  questsCursor: Cursor;
  availableQuestsCount: number;
  selectedLesson?: Lesson;
  selectedQuestContainer?: QuestContainer;
  selectedQuestContainerHints?: TaskHints[];
  isLoadedHints?: boolean;
  /** The lesson that was asked for last. A late answer to an earlier request must not show in its place. */
  openedLesson?: Id;
  openedQuest?: Id;
  /** Direct claims of this run of the app, by the reward's id: their fee is being paid, or their reward awaited. */
  claims?: Record<Id, ClaimStage>;
}

export type ClaimStage = 'paying' | 'paid';

const initialState: LearnState = {
  lessons: [],
  lessonsCursor: '',
  availableLessonsCount: 0,
  startedLessons: [],
  finishedLessons: [],
  readPages: {},
  questContainers: [],
  questsCursor: '',
  availableQuestsCount: 0,
};

const lessonId = ({ id }: Lesson) => id;
const questId = ({ quest }: QuestContainer) => quest.id;

function addOnce(ids: Id[], id: Id) {
  if (!ids.some((known) => isSameId(known, id))) ids.push(id);
}

/** An item that moved to a later page between two requests keeps its place. */
const append = <Item>(list: Item[], page: Item[], getId: (item: Item) => Id) => [
  ...new Map([...list, ...page].map((item) => [String(getId(item)), item])).values(),
];

const replace = <Item>(list: Item[], item: Item, getId: (item: Item) => Id) =>
  list.map((known) => (isSameId(getId(known), getId(item)) ? item : known));

const isOpen = (opened: Id | undefined, id: Id) => opened === undefined || isSameId(opened, id);

const slice = createSlice({
  name: 'learn',
  initialState,
  reducers: {
    setStartedLessonId: (state, { payload }: PayloadAction<Id>) => addOnce(state.startedLessons, payload),
    setFinishedLessonId: (state, { payload }: PayloadAction<Id>) => addOnce(state.finishedLessons, payload),
    setPageAsRead({ readPages }, { payload: { lesson, page } }: PayloadAction<{ lesson: Id; page: Id }>) {
      addOnce((readPages[lesson] ??= []), page);
    },
    resetReadingsForLesson(state, action: PayloadAction<Id>) {
      state.readPages[action.payload] = [];
    },
    setIsLoadedHints(state, action: PayloadAction<boolean>) {
      state.isLoadedHints = action.payload;
    },
    setClaimStage(state, { payload: { id, stage } }: PayloadAction<{ id: Id; stage?: ClaimStage }>) {
      const { [id]: _, ...others } = state.claims ?? {};
      state.claims = stage ? { ...others, [id]: stage } : others;
    },
    resetQuests(state) {
      state.questContainers = [];
      state.questsCursor = '';
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(getLessons.fulfilled, (state, { payload, meta: { arg } }) => {
        // The list has begun anew since this page was asked for, or has it already.
        if (arg.page && arg.page !== state.lessonsCursor) return;
        state.lessons = append(arg.page ? state.lessons : [], payload.data, lessonId);
        state.lessonsCursor = payload.meta.next_page ?? null;
        state.availableLessonsCount = payload.meta.total_available;
      })
      .addCase(getLesson.pending, (state, { meta: { arg } }) => {
        state.openedLesson = arg.id;
      })
      .addCase(getLesson.fulfilled, (state, { payload, meta: { arg } }) => {
        if (isOpen(state.openedLesson, arg.id)) state.selectedLesson = payload.data;
        state.lessons = replace(state.lessons, payload.data, lessonId);
      })
      .addCase(answerToQuiz.fulfilled, (state, { payload }) => {
        const { id, attempts, quiz_latest_attempt } = payload.data;
        for (const lesson of [state.selectedLesson, ...state.lessons]) {
          if (lesson && isSameId(lesson.id, id)) Object.assign(lesson, { attempts, quiz_latest_attempt });
        }
      })
      .addCase(getQuests.fulfilled, (state, { payload, meta: { arg } }) => {
        if (arg.page && arg.page !== state.questsCursor) return;
        state.questContainers = append(arg.page ? state.questContainers : [], payload.data, questId);
        state.questsCursor = payload.meta.next_page ?? null;
        state.availableQuestsCount = payload.meta.total_available;
      })
      .addCase(getQuest.pending, (state, { meta: { arg } }) => {
        state.openedQuest = arg.id;
        const isArgs = (container?: QuestContainer) => isSameId(container?.quest.id, arg.id);
        const open = isArgs(state.selectedQuestContainer) ? state.selectedQuestContainer : undefined;
        if (!open) delete state.selectedQuestContainerHints;
        // A quest that a link has opened may stand on no page of the list. It stays while it is read anew.
        state.selectedQuestContainer = state.questContainers.find(isArgs) ?? open;
      })
      .addCase(getQuestHints.fulfilled, (state, { payload, meta: { arg } }) => {
        if (isOpen(state.openedQuest, arg.id)) state.selectedQuestContainerHints = payload.data;
      })
      .addMatcher(isAnyOf(getQuest.fulfilled, acceptQuest.fulfilled), (state, { payload, meta: { arg } }) => {
        if (isOpen(state.openedQuest, arg.id)) state.selectedQuestContainer = payload.data;
        state.questContainers = replace(state.questContainers, payload.data, questId);
      }),
});

export const learnActions = slice.actions;
export const learnReducer = persistSlice<LearnState>(
  { key: 'learn', version: 1, blacklist: ['claims'] },
  slice.reducer,
);
