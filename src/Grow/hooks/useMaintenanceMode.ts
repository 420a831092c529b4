import { useAppSelector } from 'src/shared/store/hooks';
import { getAreJarsOpen } from '../flags';

export const useMaintenanceMode = (): boolean => !useAppSelector(getAreJarsOpen);
