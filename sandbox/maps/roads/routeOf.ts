import type { CartLand } from '#features/escort/map/CartLand';
import type { Brush } from '../../art/Brush';

/**
 * From one stronghold to so many others, each joined to the next by a road. Nobody turns back on the spot, or to a place
 * again if there is another way.
 */
export function routeOf(land: CartLand, waypoints: number, brush: Brush): number[] {
  const joined = Object.keys(land.roads).map((road) => road.split('_').map(Number) as [number, number]);
  const waysFrom = (id: number) => joined.flatMap(([a, b]) => (a === id ? b : b === id ? a : []));
  const route = [brush.pick(joined)[0]];
  while (route.length <= waypoints) {
    const ways = waysFrom(route.at(-1) as number).filter((id) => id !== route.at(-2));
    const fresh = ways.filter((id) => !route.includes(id));
    route.push(brush.pick(fresh.length > 0 ? fresh : ways));
  }
  // A way round the land is none to send a cart on.
  return route.at(-1) === route[0] ? routeOf(land, waypoints, brush) : route;
}
