import { useAppSelector } from 'src/shared/store/hooks';
import { Maintenance } from '../components/Grow/Maintenance';
import { Container } from '../components/GrowV2/Container';
import { ZeroState } from '../components/GrowV2/ZeroState';
import { KnownJars } from '../components/shared/KnownJars';
import { useGrowVisit } from '../hooks/useGrowVisit';
import { useMaintenanceMode } from '../hooks/useMaintenanceMode';
import { hasAnyJar } from '../store/jarListSelectors';

export function GrowV2() {
  const isInMaintenance = useMaintenanceMode();
  const hasJars = useAppSelector(hasAnyJar);
  useGrowVisit();

  if (isInMaintenance) return <Maintenance />;
  return <KnownJars>{hasJars ? <Container /> : <ZeroState />}</KnownJars>;
}
