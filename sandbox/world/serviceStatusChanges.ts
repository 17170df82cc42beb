/*
 * Moves the exchange in and out of maintenance and tells listeners about it. All paths end in one
 * private function that writes the new fields into the world's status and then publishes the
 * event. Planned maintenance only begins or ends when the plan is checked against the market's
 * clock, so that check has to be repeated as time advances.
 */
import type { AppStatus, StatusEvent } from './serviceStatus';
import { publish, type World } from './world';

/** Announces a maintenance window that begins later. */
export function announceMaintenance(
  world: World,
  { startsInMs, lastsMs }: { startsInMs: number; lastsMs: number },
): void {
  const start = world.market.now + startsInMs;
  change(world, 'maintenance_scheduled', {
    maintenanceStart: start,
    maintenanceEnd: start + lastsMs,
    announcedAt: world.market.now,
  });
}

export function startMaintenance(world: World, lastsMs: number): void {
  const { now } = world.market;
  change(world, 'maintenance_started', {
    status: 'maintenance',
    maintenanceStart: now,
    maintenanceEnd: now + lastsMs,
  });
}

export function finishMaintenance(world: World): void {
  change(world, 'maintenance_finished', { status: 'live', maintenanceStart: 0, maintenanceEnd: 0 });
}

export function cancelMaintenance(world: World): void {
  change(world, 'maintenance_cancelled', { maintenanceStart: 0, maintenanceEnd: 0 });
}

/** Begins and ends maintenance at the announced times. */
export function followMaintenancePlan(world: World): void {
  const { status, market } = world;
  const { maintenanceStart: start, maintenanceEnd: end } = status;
  if (status.status === 'maintenance') {
    // An end of 0 stands for none, so maintenance without a window lasts until somebody ends it.
    if (end > 0 && market.now >= end) finishMaintenance(world);
  } else if (start > 0 && market.now >= start) {
    // The planned length counts from now: a window from 100 to 160 that is noticed at 110 runs
    // until 170.
    startMaintenance(world, end - start);
  }
}

export function changeStatus(world: World, status: AppStatus): void {
  change(world, 'app_status_update', { status });
}

function change(world: World, event: StatusEvent, changes: Partial<World['status']>): void {
  const { status, market } = world;
  // Clients skip a change that is not newer than the last one, even while the clock stands.
  const changedAt = Math.max(market.now, status.changedAt + 1);
  // Written before publishing, because the event carries only its name and listeners must find the
  // new state in the world.
  Object.assign(status, changes, { changedAt });
  publish(world, { kind: 'status', event });
}
