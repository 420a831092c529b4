import { useAppSelector } from 'src/shared/store/hooks';
import { getAreJarsOpen } from '../getAreJarsOpen';

export const useMaintenanceMode = (): boolean => !useAppSelector(getAreJarsOpen);
