import type { MartialArtsCommands, MoveRecord } from '#features/martialArts/records';
import { MartialArtsModuleIdx as Idx } from '#net/protocol/MartialArtsModuleIdx';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { MartialArtsZhaoShiLvConfigLO } from '#tables/martialArts/MartialArtsZhaoShiLvConfigLO';
import { MartialArtsZhaoShiSlotConfigLO } from '#tables/martialArts/MartialArtsZhaoShiSlotConfigLO';
import { MartialArtsZhaoShiStageConfigLO } from '#tables/martialArts/MartialArtsZhaoShiStageConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, Refusal, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import type { CostItemResult } from '../game/records';
import { deployedCards, findCard } from '../martialArts/cards';
import martialArts from './martialArts';

/** A veteran's moves: kind, level, stage, and the main slot whose card wears it. */
const VETERAN_MOVES = [
  [13, 12, 2, 1],
  [3, 8, 3, 2],
  [2, 20, 5, 2],
  [7, 6, 1, 3],
  [1, 4, 4],
  [4, 10, 1],
  [6, 2, 1],
  [9, 1, 1],
  [11, 3, 1],
] as const;

const movesOf = (player: Player) => player.stateOf(martialArts).zhaoShiInfoMap;
const findMove = (player: Player, id: number) => movesOf(player)[id] ?? refuse('心法不存在');

function slotsOf(player: Player, cardId: number): number {
  const { star } = findCard(player.stateOf(martialArts), cardId);
  return MartialArtsZhaoShiSlotConfigLO.getAll().filter(({ unlockStar }) => unlockStar <= star).length;
}

const stageRowOf = ({ zhaoShiId, stage }: MoveRecord) =>
  MartialArtsZhaoShiStageConfigLO.getMultiOne(['baseId', 'stage'], [zhaoShiId, stage]);

function attrsOf(move: MoveRecord) {
  const { zhaoShiId, lv } = move;
  const kind = MartialArtsZhaoShiConfigLO.get(zhaoShiId);
  return [
    kind,
    MartialArtsZhaoShiLvConfigLO.getMultiOne(['quality', 'level'], [kind?.quality ?? 0, lv]),
    stageRowOf(move),
  ].flatMap((each) => each?.attrs ?? []);
}

/** The price of a move's next level or stage; nothing at the last. */
const PRICES = {
  lv({ zhaoShiId, lv }: MoveRecord) {
    const levels = MartialArtsZhaoShiLvConfigLO.getMulti(
      ['quality'],
      [MartialArtsZhaoShiConfigLO.get(zhaoShiId)?.quality ?? 0],
    );
    return levels.slice(0, -1).find(({ level }) => level === lv)?.costItems;
  },
  stage({ zhaoShiId, stage }: MoveRecord) {
    const stages = MartialArtsZhaoShiStageConfigLO.getMulti(['baseId'], [zhaoShiId]);
    return stages.slice(0, -1).find((each) => each.stage === stage)?.costItems;
  },
};

/** Raises each move by one step. With `oneKey` it goes round for as long as anything can be paid. */
function raise(player: Player, field: keyof typeof PRICES, ids: number[], oneKey: boolean) {
  const moves = ids.length > 0 ? ids.map((id) => findMove(player, id)) : Object.values(movesOf(player));
  const costs: CostItemResult[] = [];
  const reached: Record<number, number> = {};
  const step = (move: MoveRecord) => {
    try {
      costs.push(...player.take(PRICES[field](move) ?? refuse('已达上限')));
    } catch (error) {
      if (oneKey && error instanceof Refusal) return false;
      throw error;
    }
    reached[move.zhaoShiId] = ++move[field];
    if (field === 'lv') player.tell('ZHAOSHI_UP_LV');
    return oneKey;
  };
  for (let open = moves; open.length > 0; ) open = open.filter(step);
  return costs.length > 0 ? { costs, reached } : refuse(ErrorCode.NOT_ENOUGH);
}

export default feature<object, MartialArtsCommands>({
  module: Idx.MODULE,
  state: () => ({}),
  stages: {
    veteran(_, player) {
      const { mainSlot2Id } = player.stateOf(martialArts);
      for (const [zhaoShiId, lv, stage, slot] of VETERAN_MOVES) {
        movesOf(player)[zhaoShiId] = { zhaoShiId, lv, stage, maId: (slot && mainSlot2Id[slot]) ?? null };
      }
      player.give('2_1921_200,2_1922_18');
    },
  },
  holds: {
    ZHAO_SHI: {
      isOneByOne: true,
      change(_, zhaoShiId, amount, player) {
        const moves = movesOf(player);
        const owned = moves[zhaoShiId];
        if (amount < 0) delete moves[zhaoShiId];
        else moves[zhaoShiId] ??= { zhaoShiId, lv: 1, stage: 1, maId: null };
        const move = moves[zhaoShiId] ?? owned;
        return move ? { ...move } : null;
      },
    },
  },
  attrSource: 'ZHAOSHI',
  attrs: (_, player) => Object.values(movesOf(player)).flatMap(attrsOf),
  extraFight(_, player) {
    const deployed = deployedCards(player.stateOf(martialArts)).map(({ id }) => id);
    return Object.values(movesOf(player))
      .filter(({ maId }) => maId && deployed.includes(maId))
      .reduce((sum, move) => sum + (stageRowOf(move)?.fight ?? 0), 0);
  },
  answers: {
    [Idx.ZHAOSHI_UP_LV](_, { zhaoShiIds, oneKey }, player) {
      const { costs, reached } = raise(player, 'lv', zhaoShiIds ?? [], oneKey);
      return { costs, zhaoShi2Lv: reached };
    },
    [Idx.ZHAOSHI_UP_STAGE](_, { zhaoShiIds, oneKey }, player) {
      const { costs, reached } = raise(player, 'stage', zhaoShiIds ?? [], oneKey);
      return { costs, zhaoShi2Stage: reached };
    },
    [Idx.ZHAOSHI_USE](_, { zhaoShiId2MaId }, player) {
      const moves = { ...movesOf(player) };
      for (const [id, maId] of Object.entries(zhaoShiId2MaId)) {
        moves[Number(id)] = { ...findMove(player, Number(id)), maId };
      }
      const isOverfull = (cardId: number) =>
        Object.values(moves).filter(({ maId }) => maId === cardId).length > slotsOf(player, cardId);
      if (Object.values(zhaoShiId2MaId).some(isOverfull)) refuse('心法栏位已满');
      Object.assign(movesOf(player), moves);
      player.tellReached('ZHAOSHI_WEAR', Object.values(movesOf(player)).filter(({ maId }) => maId).length);
      return {};
    },
    [Idx.ZHAOSHI_TAKE_OFF](_, { zhaoShiIds }, player) {
      for (const id of zhaoShiIds) findMove(player, id).maId = null;
      return bare(0);
    },
  },
});
