import type { DharmaInfo, LentRecord } from '#features/bodhidharmaTrial/records';
import type { Fighter } from '../battles/heroFighter';
import { playerFighter, unarmedFighter } from '../battles/playerFighter';
import martialArts from '../features/martialArts';
import type { Player } from '../game/Player';
import { armWithCards } from './armWithCards';

/** What the monastery lends: kinds with their star. Two of them twice, once as an equal and once as a better one. */
const LENT: readonly (readonly [baseId: number, star: number])[] = [
  [9, 6],
  [17, 6],
  [26, 7],
  [7, 6],
  [15, 5],
  [3, 6],
  [21, 6],
  [18, 6],
  [22, 6],
  [23, 5],
  [24, 7],
  [9, 6],
  [17, 8],
  [11, 5],
  [28, 6],
  [12, 5],
  [30, 6],
  [31, 6],
];
const LEVEL = 60;
const FIRST_ID = 9001;

export const lentArts = (): Record<number, LentRecord> =>
  Object.fromEntries(
    LENT.map(([baseId, star], index) => {
      const uuid = FIRST_ID + index;
      return [uuid, { uuid, baseId, star, level: LEVEL, stage: LEVEL / 10 }];
    }),
  );

/** The player, who uses the lent martial arts once one of them stands in a main slot. */
export function borrower(player: Player, { maInfoss, mainSlot2Id, assistSlot2Id }: DharmaInfo): Fighter {
  const fighter = playerFighter(player);
  if (Object.keys(mainSlot2Id).length === 0) return fighter;
  const lent = unarmedFighter(player);
  const vos = Object.values(maInfoss).map(({ uuid: id, ...card }) => ({ id, ...card, tierLv: 0 }));
  armWithCards({ ...player.stateOf(martialArts), vos, mainSlot2Id, assistSlot2Id }, lent);
  const { battleMAInfoVos, skillIds } = lent.units[0];
  Object.assign(fighter.units[0], { battleMAInfoVos, skillIds });
  return fighter;
}
