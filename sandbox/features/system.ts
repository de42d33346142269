import { SystemModuleIdx as Idx } from '#net/protocol/SystemModuleIdx';
import { bare, feature } from '../game/feature';
import type { Player } from '../game/Player';

interface Clock {
  /** A game master may turn the clock on. */
  aheadMs: number;
}

const timeOf = ({ aheadMs }: Clock) => Date.now() + aheadMs;
const dayOf = (time: number) => new Date(time).toDateString();

const system = feature<Clock>({
  module: Idx.MODULE,
  state: () => ({ aheadMs: 0 }),
  loginData: (clock, player) => ({ systemTime: timeOf(clock), systemOpen: player.serverOpenedAt }),
  answers: {
    [Idx.GET_SYSTEM_TIME]: (clock) => bare(timeOf(clock)),
    [Idx.MD5_DESCRIPTION]: () => bare(''),
  },
});
export default system;

/** Turns the player's clock on; past midnight a new day begins. */
export function passTime(player: Player, seconds: number): void {
  const clock = player.stateOf(system);
  const before = timeOf(clock);
  clock.aheadMs += seconds * 1000;
  const now = timeOf(clock);
  player.push(Idx.MODULE, dayOf(now) === dayOf(before) ? Idx.PUSH_SYSTEM_TIME : Idx.PUSH_ZERO_HOUR, now);
}
