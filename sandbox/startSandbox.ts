import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createAdaptorServer } from '@hono/node-server';
import type { Hono } from 'hono';
import { type Control, controlFunctions, controlOperations } from './control/control';
import { realTimeFor } from './control/realTime';
import type { RestFault } from './control/restFaults';
import { exchangeApp } from './exchangeApp';
import { openFeed } from './feed/feed';
import { outsidePages } from './site/outsidePages';
import { createWorld, type WorldOptions } from './world/createWorld';
import type { World } from './world/world';

export interface SandboxOptions extends WorldOptions {
  /** 0 takes any free port. */
  port: number;
  outsidePort: number;
  /** Where the built browser client lies. */
  clientDir: string;
  /** Reachable from this machine only, unless told otherwise. */
  host?: string;
}

export interface Sandbox {
  origin: string;
  /** Pages and services that do not belong to the exchange. */
  outsideOrigin: string;
  world: World;
  control: Control;
  close(): Promise<void>;
}

const THIS_MACHINE = '127.0.0.1';

/** Opens the local exchange. Its time runs along with the real one until the clock is stopped. */
export async function startSandbox({
  port,
  outsidePort,
  clientDir,
  host = THIS_MACHINE,
  ...worldOptions
}: SandboxOptions): Promise<Sandbox> {
  const world = createWorld(worldOptions);
  const feed = openFeed(world);
  const realTime = realTimeFor(world);
  const restFaults: RestFault[] = [];
  const operations = controlOperations({ world, feed, restFaults, realTime });

  const exchange = serverFor(
    exchangeApp({
      world,
      clientDir,
      operations,
      restFaults,
      outsidePort: () => portOf(outside),
    }),
  );
  exchange.on('upgrade', feed.upgrade);
  const origin = await listen(exchange, port, host);
  const outside = serverFor(outsidePages(origin, world));
  const outsideOrigin = await listen(outside, outsidePort, host).catch((error) => {
    exchange.close();
    throw error;
  });
  realTime.start();

  return {
    origin,
    outsideOrigin,
    world,
    control: controlFunctions(operations),
    async close() {
      realTime.stop();
      feed.close();
      await Promise.all([closed(exchange), closed(outside)]);
    },
  };
}

function serverFor(app: Hono): Server {
  return createAdaptorServer({ fetch: app.fetch }) as Server;
}

function listen(server: Server, port: number, host: string): Promise<string> {
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, () => {
      resolve(`http://${THIS_MACHINE}:${portOf(server)}`);
    });
  });
}

const portOf = (server: Server) => (server.address() as AddressInfo).port;

function closed(server: Server): Promise<void> {
  return new Promise((resolve) => {
    server.close(() => resolve());
    // Requests that are never to be answered would keep the server open.
    server.closeAllConnections();
  });
}
