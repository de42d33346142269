import type { EquipRecord, MartialArtsCommands } from '#features/martialArts/records';
import { MartialArtsModuleIdx as Idx } from '#net/protocol/MartialArtsModuleIdx';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { MartialArtsEquipConfigLO } from '#tables/martialArts/MartialArtsEquipConfigLO';
import { MartialArtsEquipQualityConfigLO } from '#tables/martialArts/MartialArtsEquipQualityConfigLO';
import { MartialArtsEquipRefineMasterConfigLO } from '#tables/martialArts/MartialArtsEquipRefineMasterConfigLO';
import { MartialArtsEquipSmeltConfigLO } from '#tables/martialArts/MartialArtsEquipSmeltConfigLO';
import { anyOf } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { type Amount, amountsOf, items, merged } from '../game/records';
import { findCard, type School } from '../martialArts/cards';
import {
  addExp,
  addPiece,
  addStage,
  findFree,
  findPiece,
  isFullyRefined,
  kindOf,
  piecesOf,
  removePieces,
  stageRow,
  takeOff,
  totalExpOf,
  wear,
} from '../martialArts/equipment';
import { equipId, equipItem, equipItemId } from '../tables/martialArtsEquip/equips';
import bag from './item';
import { sendMail } from './mail';
import martialArts from './martialArts';

interface Forge {
  /** Every try for a stage adds its chance; one succeeds whenever this reaches 1. */
  luck: number;
}

/** A veteran's worn pieces: two at their last stage, the first card's a level short of their next refine master. */
const VETERAN_WORN = [
  { slot: 1, baseId: equipId(2, 4, 1), level: 14, stage: 2 },
  { slot: 1, baseId: equipId(2, 3, 2), level: 14, stage: 3 },
  { slot: 1, baseId: equipId(2, 4, 3), level: 14, stage: 0 },
  { slot: 1, baseId: equipId(1, 3, 4), level: 14, stage: 1 },
  { slot: 2, baseId: equipId(0, 2, 2), level: 6, stage: 3 },
  { slot: 2, baseId: equipId(1, 3, 3), level: 8, stage: 0 },
  ...[3, 4].flatMap((slot) => [1, 2, 3, 4].map((part) => ({ slot, baseId: equipId(3, 4, part), level: 8, stage: 1 }))),
];
/** A veteran's free pieces: a school, a quality, and the slots. */
const VETERAN_FREE: [number, number, number[]][] = [
  [0, 1, [1, 2, 3, 4, 1, 2]],
  [0, 2, [1, 3, 4]],
  [1, 3, [1, 2, 4]],
  [3, 4, [1]],
  [2, 5, [4]],
];

const schoolOf = (player: Player) => player.stateOf(martialArts);
const worthOf = (itemId: number, useType: string) => {
  const row = ItemConfigLO.get(itemId);
  return row?.useType === useType ? Number(row.useContent) : refuse(ErrorCode.NOT_FOUND);
};

/** Feeds the lowest piece, the plainest items first, until all have reached the next refine master. */
function refineAll(pieces: readonly EquipRecord[], player: Player): Amount[] {
  const lowest = () => pieces.filter((piece) => !isFullyRefined(piece)).sort((a, b) => a.level - b.level)[0];
  const from = lowest()?.level ?? 0;
  const goal = MartialArtsEquipRefineMasterConfigLO.getAll().find(({ id }) => id > from)?.id ?? Infinity;
  const spent: Amount[] = [];
  for (const { id, useContent } of ItemConfigLO.getMulti(['useType'], ['MARTIAL_ARTS_EQUIP_EXP'])) {
    let owned = player.stateOf(bag).itemVos.find(({ baseId }) => baseId === id)?.amount ?? 0;
    for (let piece = lowest(); piece && piece.level < goal && owned > 0; piece = lowest(), owned--) {
      addExp(piece, Number(useContent));
      spent.push(items(id, 1));
    }
  }
  return spent.length > 0 ? merged(spent) : refuse(ErrorCode.NOT_ENOUGH);
}

/** How many stones the pieces' experience is worth. */
function stonesIn(pieces: readonly EquipRecord[]): number {
  const exp = pieces.reduce((sum, piece) => sum + totalExpOf(piece), 0);
  return Math.floor(exp / worthOf(equipItemId('STONE'), 'MARTIAL_ARTS_EQUIP_EXP'));
}

function heatFurnace(school: School, exp: number): void {
  school.equipSmeltExp += exp;
  for (const row of MartialArtsEquipSmeltConfigLO.getAll()) {
    if (row.id !== school.equipSmeltLevel || !row.exp || school.equipSmeltExp < row.exp) continue;
    school.equipSmeltExp -= row.exp;
    school.equipSmeltLevel++;
  }
}

/** What cards wear. The pieces themselves stand in the state of the martial arts, whose login data they are part of. */
export default feature<Forge, MartialArtsCommands>({
  module: Idx.MODULE,
  state: () => ({ luck: 0.5 }),
  loginData: () => ({}),
  stages: {
    veteran(_forge, player) {
      const school = schoolOf(player);
      for (const { slot, baseId, level, stage } of VETERAN_WORN) {
        const piece = Object.assign(addPiece(school, baseId), { level });
        while (piece.stage < stage) addStage(piece);
        wear(school, findCard(school, school.mainSlot2Id[slot] ?? 0), piece);
      }
      for (const [style, quality, slots] of VETERAN_FREE) {
        for (const slot of slots) addPiece(school, equipId(style, quality, slot));
      }
      heatFurnace(school, 330);
      const refining = [equipItem('STONE', 60), equipItem('NOTES', 8), equipItem('RELIC', 1)];
      const rising = [equipItem('PAGE', 60), equipItem('TEA', 6), equipItem('INCENSE', 2), equipItem('ESSENCE', 12)];
      player.give([...refining, ...rising].join());
    },
    rich(_forge, player) {
      player.give(
        [equipItem('STONE', 60), equipItem('NOTES', 16), equipItem('RELIC', 2), equipItem('PAGE', 100)].join(),
      );
    },
    /** The next try for a stage fails, unless it is certain. */
    stageFails(forge) {
      forge.luck = 0;
    },
  },
  holds: {
    MARTIAL_ARTS_EQUIP: {
      isOneByOne: true,
      change(_forge, baseId, amount, player) {
        const school = schoolOf(player);
        if (amount > 0) return { ...addPiece(school, baseId) };
        const spare = school.equipVos.find((piece) => piece.baseId === baseId && !piece.wearId);
        if (spare) removePieces(school, [spare]);
        return spare ?? null;
      },
    },
  },
  attrSource: 'MARTIAL_ARTS',
  attrs: (_forge, player) => MartialArtsEquipSmeltConfigLO.get(schoolOf(player).equipSmeltLevel)?.fixedValues ?? [],
  answers: {
    [Idx.EQUIP_WEAR](_forge, { param }, player) {
      const school = schoolOf(player);
      for (const { id, wearIds } of param) {
        for (const pieceId of wearIds) wear(school, findCard(school, id), findPiece(school, pieceId));
      }
      player.tellReached('MARTIAL_ARTS_EQUIP_WEAR', school.equipVos.filter(({ wearId }) => wearId).length);
      return bare(0);
    },
    [Idx.EQUIP_TAKE_OFF](_forge, { equipIds }, player) {
      const school = schoolOf(player);
      for (const piece of equipIds.map((id) => findPiece(school, id))) takeOff(school, piece);
      return bare(0);
    },
    [Idx.EQUIP_REFINE](_forge, { equipId: id, useItems }, player) {
      const equip = findPiece(schoolOf(player), id);
      if (isFullyRefined(equip)) refuse('招式已满级');
      const used = Object.entries(useItems).map(([code, amount]) => items(Number(code), amount));
      const exp = used.reduce((sum, { code, amount }) => sum + amount * worthOf(code, 'MARTIAL_ARTS_EQUIP_EXP'), 0);
      const costs = player.take(used);
      addExp(equip, exp);
      player.tell('MARTIAL_ARTS_EQUIP_REFINE');
      return { costs, equip };
    },
    [Idx.EQUIP_ONEkEY_REFINE](_forge, { mId }, player) {
      const equips = piecesOf(schoolOf(player), mId);
      const levels = equips.map(({ level }) => level);
      const totals = equips.map(totalExpOf);
      const costs = player.take(refineAll(equips, player));
      player.tell(
        'MARTIAL_ARTS_EQUIP_REFINE',
        equips.filter((piece, index) => totalExpOf(piece) !== totals[index]).length,
      );
      const raised = equips.filter(({ level }, index) => level !== levels[index]);
      return { costs, equips, equipChanges: raised.map(({ id }) => ({ id })) };
    },
    [Idx.EQUIP_DECOMPOSE](_forge, { equipIds }, player) {
      const school = schoolOf(player);
      const pieces = findFree(school, equipIds);
      const worth = pieces.reduce((sum, piece) => sum + kindOf(piece).quality ** 2, 0);
      const stones = pieces.length + stonesIn(pieces);
      removePieces(school, pieces);
      heatFurnace(school, 10 * worth);
      const rewardResult = player.give(`${equipItem('PAGE', worth)},${equipItem('STONE', stones)}`);
      return { equipSmeltLevel: school.equipSmeltLevel, equipSmeltExp: school.equipSmeltExp, rewardResult };
    },
    [Idx.EQUIP_STAGE_UP](forge, { equipId: id, itemId }, player) {
      const piece = findPiece(schoolOf(player), id);
      const row = (stageRow(piece, piece.stage + 1) && stageRow(piece)) ?? refuse('招式已满阶');
      const luckyId = row.rate < 1 && itemId;
      const rate = row.rate + (luckyId ? worthOf(luckyId, 'MARTIAL_ARTS_EQUIP_STAGE_RATE') : 0);
      const costs = player.take([...amountsOf(row.costItemList), ...(luckyId ? [items(luckyId, 1)] : [])]);
      forge.luck += Math.min(1, rate);
      const hit = forge.luck >= 1;
      if (hit) {
        forge.luck--;
        addStage(piece);
      }
      player.tell('MARTIAL_ARTS_EQUIP_STAGE_UP');
      player.tellReached('MARTIAL_ARTS_EQUIP_STAGE', piece.stage);
      return { costs, hit, martialArtsEquipVo: piece };
    },
    [Idx.EQUIP_QUALITY_UP](_forge, { equipId: id, costEquipIds }, player) {
      const school = schoolOf(player);
      const piece = findPiece(school, id);
      const { quality, type, nextEquipId } = kindOf(piece);
      const price = MartialArtsEquipQualityConfigLO.get(quality);
      // A piece without a successor becomes any that all cards can wear, since the piece may be worn.
      const plain = MartialArtsEquipConfigLO.getMulti(['quality', 'type'], [quality + 1, type]);
      const next =
        MartialArtsEquipConfigLO.get(nextEquipId) ?? anyOf(plain.filter(({ martialArtsType }) => !martialArtsType));
      if (next.id === piece.baseId || stageRow(piece, piece.stage + 1)) refuse('招式尚不可升品');
      const spent = findFree(school, costEquipIds);
      const fitting = spent.filter((each) => each !== piece && kindOf(each).quality === quality);
      if (fitting.length !== spent.length || spent.length !== price?.costEquips?.get(quality))
        refuse(ErrorCode.NOT_ENOUGH);
      const costs = player.take(price?.costItemList);
      removePieces(school, spent);
      const stones = stonesIn(spent);
      if (stones > 0) {
        const rewards = equipItem('STONE', stones);
        sendMail(player, { title: '招式返还', content: '招式已作他用，其强化所耗，折成磨剑石奉还。', rewards });
      }
      const exp = totalExpOf(piece);
      addExp(Object.assign(piece, { baseId: next.id, level: 0, exp: 0, stage: 0 }), exp);
      player.tell('MARTIAL_ARTS_EQUIP_QUALITY_UP');
      return { costs, martialArtsEquipVo: piece };
    },
  },
});
