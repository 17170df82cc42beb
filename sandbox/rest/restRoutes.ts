/*
 * Assembles the REST interface from the route groups of the neighbouring modules. One topic is
 * made from the world and handed to every group, so all of them act on the same state.
 */
import { Hono } from 'hono';
import type { World } from '../world/world';
import { catalogueRoutes } from './catalogueRoutes';
import { chartAndEventRoutes } from './chartAndEventRoutes';
import { contentRoutes } from './contentRoutes';
import { deviceRoutes } from './deviceRoutes';
import { kycRoutes } from './kycRoutes';
import { loginRoutes } from './loginRoutes';
import { marketListRoutes } from './marketListRoutes';
import { optionsChainRoutes } from './optionsChainRoutes';
import { orderRoutes } from './orderRoutes';
import { positionRoutes } from './positionRoutes';
import { profileRoutes } from './profileRoutes';
import { registrationRoutes } from './registrationRoutes';
import { searchRoutes } from './searchRoutes';
import { tickerRoutes } from './tickerRoutes';
import { restTopic } from './topic';
import { walletRoutes } from './walletRoutes';

export function restRoutes(world: World): Hono {
  const topic = restTopic(world);
  // Groups are mounted at the root because their routes already carry full paths such as
  // "/v2/orders". Hono tries handlers in the order of registration, so if two groups ever match
  // the same path, the one mounted earlier answers first; keep this in mind when moving or adding
  // a line.
  const routes = new Hono();
  routes.route('/', catalogueRoutes(topic));
  routes.route('/', tickerRoutes(topic));
  routes.route('/', marketListRoutes(topic));
  routes.route('/', searchRoutes(topic));
  routes.route('/', chartAndEventRoutes(topic));
  routes.route('/', optionsChainRoutes(topic));
  routes.route('/', walletRoutes(topic));
  routes.route('/', orderRoutes(topic));
  routes.route('/', positionRoutes(topic));
  routes.route('/', profileRoutes(topic));
  routes.route('/', loginRoutes(topic));
  routes.route('/', registrationRoutes(topic));
  routes.route('/', kycRoutes(topic));
  routes.route('/', contentRoutes(topic));
  routes.route('/', deviceRoutes(topic));
  return routes;
}
