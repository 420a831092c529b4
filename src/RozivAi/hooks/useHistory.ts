import { rozivAiApi } from '../store/rozivAiApi';

/** The paid questions that match. What is known of them shows at once, but a like may have changed the list since. */
export const useHistory = (text: string, isLiked: boolean) =>
  rozivAiApi.useGetQuestionsQuery({ text, liked: isLiked || undefined }, { refetchOnMountOrArgChange: true });
