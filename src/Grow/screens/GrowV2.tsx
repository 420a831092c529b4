/*
 * Shows the maintenance page while that mode is on, and otherwise hands the container and its zero
 * state to KnownJars.
 */
import { Maintenance } from '../components/Grow/Maintenance';
import { Container } from '../components/GrowV2/Container';
import { ZeroState } from '../components/GrowV2/ZeroState';
import { KnownJars } from '../components/shared/KnownJars';
import { useGrowVisit } from '../hooks/useGrowVisit';
import { useMaintenanceMode } from '../hooks/useMaintenanceMode';

export function GrowV2() {
  const isInMaintenance = useMaintenanceMode();
  // Stays above the maintenance return, because hooks must run in the same order on each render.
  useGrowVisit();

  if (isInMaintenance) return <Maintenance />;
  return (
    <KnownJars none={<ZeroState />}>
      <Container />
    </KnownJars>
  );
}
