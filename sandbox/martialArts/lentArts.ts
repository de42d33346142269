import type { DharmaInfo, LentRecord } from '#features/bodhidharmaTrial/records';
import { shuffled } from '#framework/core/numbers';
import { DharmaMaConfigLO } from '#tables/bodhidharmaTrial/DharmaMaConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import type { Fighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { withStates } from '../battles/withStates';
import martialArts from '../features/martialArts';
import { anyOf } from '../game/anyOf';
import type { Player } from '../game/Player';

/** What the monastery lends: kinds with their star. Two of them twice, once as an equal and once as a better one. */
const LENT: readonly (readonly [baseId: number, star: number])[] = [
  [9, 5],
  [17, 6],
  [26, 7],
  [7, 6],
  [15, 5],
  [3, 5],
  [21, 6],
  [18, 6],
  [22, 6],
  [23, 5],
  [24, 7],
  [9, 5],
  [17, 8],
  [11, 5],
  [28, 6],
  [12, 5],
  [30, 6],
  [31, 6],
];
const LEVEL = 60;
const FIRST_ID = 9001;

export const lentArts = (kinds = LENT, firstId = FIRST_ID): Record<number, LentRecord> =>
  Object.fromEntries(
    kinds.map(([baseId, star], index) => {
      const uuid = firstId + index;
      return [uuid, { uuid, baseId, star, level: LEVEL, stage: LEVEL / 10 }];
    }),
  );

/** Other lent arts, by chance, in place of these. */
export function otherLentArts(before: Readonly<Record<number, LentRecord>>): Record<number, LentRecord> {
  const kinds = shuffled(DharmaMaConfigLO.getAll()).slice(0, LENT.length);
  const starOf = (baseId: number) =>
    anyOf(MartialArtsStarConfigLO.getMulti(['baseId'], [baseId]).filter(({ star }) => star >= 5 && star <= 8)).star;
  return lentArts(
    kinds.map(({ maId }) => [maId, starOf(maId)]),
    Math.max(...Object.keys(before).map(Number)) + 1,
  );
}

interface Loan extends DharmaInfo {
  /** By move, the lent card that wears it. */
  moves: Readonly<Record<number, number>>;
}

/** The player, who uses the lent martial arts once one of them stands in a main slot. */
export function borrower(player: Player, { maInfoss, mainSlot2Id, assistSlot2Id, moves }: Loan): Fighter {
  if (Object.keys(mainSlot2Id).length === 0) return playerFighter(player);
  const school = player.stateOf(martialArts);
  const vos = Object.values(maInfoss).map(({ uuid: id, ...card }) => ({ id, ...card, tierLv: 0 }));
  const zhaoShiInfoMap = Object.fromEntries(
    Object.entries(school.zhaoShiInfoMap).map(([id, move]) => [id, { ...move, maId: moves[move.zhaoShiId] }]),
  );
  const lent = { ...school, vos, mainSlot2Id, assistSlot2Id, zhaoShiInfoMap };
  return playerFighter(player, withStates(player, new Map([[martialArts, lent]])));
}
