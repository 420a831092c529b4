import { useAppNavigation } from 'src/shared/navigation/appNavigation';

/** Leads newcomers out to the wallet's home. Behind them the game closes, or it would lie over the play hub for good. */
export function useLeaveGame(): () => void {
  const { navigate, closeFlow } = useAppNavigation();
  return () => {
    navigate('Home');
    closeFlow();
  };
}
