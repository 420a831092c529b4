/*
 * Calls `regenerateId` once on mount and draws whatever the claim hook renders; loading is
 * reported through `setIsLoading`.
 */
import { useMount } from 'src/shared/hooks/useMount';
import { useTgeClaimMetaTransaction } from '../../hooks/TgeClaim/useTgeClaimMetaTransaction';

export function MetaTransaction({ setIsLoading }: { setIsLoading: (isLoading: boolean) => void }) {
  const { render, regenerateId } = useTgeClaimMetaTransaction(setIsLoading);
  useMount(regenerateId);
  return render();
}
