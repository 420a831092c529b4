import { useAppSelector } from 'src/shared/store/hooks';
import { getAreJarsOpen } from '../store/flags';

export const useMaintenanceMode = (): boolean => !useAppSelector(getAreJarsOpen);
