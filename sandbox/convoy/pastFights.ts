import type { GuardBattleRecord } from '#features/convoy/records';
import { baseVoOf } from '../features/player';
import type { Player } from '../game/Player';
import type { Guild } from '../guild/Guild';
import type { RoadCart } from './ConvoyRoad';
import { captainOf, rivalsOf } from './raids';

/** The kind of hired guard that the player has met. */
const HIRED = 2;

/** For stages: the player's duels beside the carts of others and, in between, beside `cart`, with a defeat at last. */
export function pastDuels(player: Player, guild: Guild, cart: RoadCart): GuardBattleRecord[] {
  const own = { ...baseVoOf(player) };
  const duels = rivalsOf(guild, own.level, 9).map(({ baseVo }, index) => {
    const win = index % 3 !== 0;
    if (index % 4 === 2) return { attacker: baseVo, defender: own, win };
    return index === 1
      ? { attacker: own, defender: captainOf(HIRED).baseVo, win, guardBodyId: HIRED }
      : { attacker: own, defender: baseVo, win };
  });
  const defences = duels.filter(({ defender }) => defender === own);
  cart.events.push(
    ...defences.map(({ attacker, defender, win }) => ({
      attackerInfo: attacker,
      defenderInfo: defender,
      attackWin: win,
    })),
  );
  return duels;
}
