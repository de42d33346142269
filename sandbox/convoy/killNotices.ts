import { CAST } from '../cast/cast';
import { announce } from '../features/chat';
import type { GameWorld } from '../game/GameWorld';
import { guildOf } from '../guild/guilds';
import { KILL_NOTICES } from '../tables/convoy/convoys';

const FIRST_MS = 8000;
const PAUSE_MS = 25_000;
const KILLS = 6;
/** The cast member who beats the others is one of this many of the strongest. */
const STRONGEST = 12;

const newTold = () => ({ until: 0, runs: 0 });

/** While somebody watches the road, one of the cast fights their way along it. */
export function tellOfKills(world: GameWorld): void {
  const told = world.shared(newTold);
  const now = world.now();
  if (told.until > now) return;
  told.until = now + FIRST_MS + KILLS * PAUSE_MS;
  const inGuilds = CAST.filter(({ id }) => guildOf({ id, world }));
  const killer = inGuilds[told.runs++ % STRONGEST];
  if (!killer) return;
  const guild = guildOf({ id: killer.id, world });
  const rivals = inGuilds.slice(STRONGEST).filter(({ id }) => guildOf({ id, world }) !== guild);
  for (const [kill, { name }] of rivals.slice(0, KILLS).entries()) {
    world.at(now + FIRST_MS + kill * PAUSE_MS, () => tellOfKill(world, killer, name, kill + 1));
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
