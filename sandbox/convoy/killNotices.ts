import { CAST } from '../cast/cast';
import { announce } from '../features/chat';
import type { GameWorld } from '../game/GameWorld';
import { KILL_NOTICES } from '../tables/convoy/convoys';

const FIRST_MS = 8000;
const PAUSE_MS = 25_000;
const KILLS = 6;

const newTold = () => ({ until: 0 });

/** While somebody watches the road, the cast fights on it. */
export function tellOfKills(world: GameWorld): void {
  const told = world.shared(newTold);
  const now = world.now();
  if (told.until > now) return;
  told.until = now + FIRST_MS + KILLS * PAUSE_MS;
  for (let kill = 0; kill < KILLS; kill++) {
    const [killer, victim] = [CAST[kill * 3], CAST[kill * 5 + 20]];
    if (killer && victim)
      world.at(now + FIRST_MS + kill * PAUSE_MS, () => tellOfKill(world, killer, victim.name, kill + 1));
  }
}

/** `count` victims in a row. */
function tellOfKill(world: GameWorld, { baseVo }: (typeof CAST)[number], victim: string, count: number): void {
  const { id, name, icon, iconOutLine: frame } = baseVo;
  announce(world, KILL_NOTICES[count > 1 ? 1 : 0], {
    player: [{ id, name, icon, frame }, { name: victim }],
    number: count,
  });
}
