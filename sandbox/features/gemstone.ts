import type { GemRecord, GemstoneCommands, GemstoneLoginInfo, StyleInfo } from '#features/gemstone/records';
import { elementsOf } from '#features/martialArts/model/elements';
import { GemstoneModuleIdx as Idx } from '#net/protocol/GemstoneModuleIdx';
import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { GemstoneStyleConfigLO } from '#tables/gemstone/GemstoneStyleConfigLO';
import { GemstoneTransformConfigLO } from '#tables/gemstone/GemstoneTransformConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf, merged } from '../game/records';
import { deployedCards, findCard } from '../martialArts/cards';
import { ownFightOf } from '../martialArts/schoolAttrs';
import { gemItem, gems, OPEN_LEVEL } from '../tables/gemstone/gemstones';
import martialArts from './martialArts';
import playerFeature from './player';

interface GemCase extends GemstoneLoginInfo {
  lastId: number;
  /** Every attempt adds its chance; one succeeds whenever this reaches 1. */
  luck: number;
  /** The outcome of the next attempt, whatever its chance. */
  forced?: boolean;
}

const SLOTS = 3;
const GEMS_PER_ATTEMPT = 3;
/** A failed attempt spares one of its gems. */
const LOST_BY_FAILURE = 2;
/** What a veteran has: free gems of each kind with one attribute, by level, and what a rich one has besides. */
const VETERAN_GEMS = [2];
const HOARDED_GEMS = [12, 8, 4, 2, 1];

const levelRow = ({ baseId, level }: Pick<GemRecord, 'baseId' | 'level'>) =>
  GemstoneLevelConfigLO.getMultiOne(['baseId', 'level'], [baseId, level]) ?? refuse(ErrorCode.NOT_FOUND);
const styleRow = (baseId: number, level: number) =>
  GemstoneStyleConfigLO.getMultiOne(['baseId', 'level'], [baseId, level]);
const kindOf = (baseId: number) => GemstoneConfigLO.get(baseId) ?? refuse(ErrorCode.NOT_FOUND);
const onlyIdOf = ({ id, baseId }: GemRecord) => `${kindOf(baseId).isDoubleAttr ? 1 : 0}_${id}`;
const styleOf = (gemCase: GemCase, cardId: number) => gemCase.gemstoneStyleInfo[cardId] ?? refuse('请先选择流派');
const freeCount = ({ amount, isInlay }: GemRecord) => amount ?? Number(!isInlay);

function findGem({ singleVos, doubledVos }: GemCase, onlyId: string): GemRecord {
  return [...singleVos, ...doubledVos].find((gem) => onlyIdOf(gem) === onlyId) ?? refuse(ErrorCode.NOT_FOUND);
}

function findStack(gemCase: GemCase, id: number, needed: number): GemRecord {
  const stack = findGem(gemCase, `0_${id}`);
  return needed > 0 && freeCount(stack) >= needed ? stack : refuse(ErrorCode.NOT_ENOUGH);
}

function changeFree(gem: GemRecord, step: number): void {
  if (gem.amount === undefined) gem.isInlay = step < 0;
  else gem.amount += step;
}

function addGem(gemCase: GemCase, baseId: number, level: number, amount = 1): GemRecord {
  if (kindOf(baseId).isDoubleAttr) {
    const gem = { _cls_: 'gemstone.model.GemstoneVo', id: ++gemCase.lastId, baseId, level, isInlay: false };
    gemCase.doubledVos.push(gem);
    return gem;
  }
  const known = gemCase.singleVos.find((stack) => stack.baseId === baseId && stack.level === level);
  const stack = known ?? {
    _cls_: 'gemstone.model.SingleAttrGemstoneVo',
    id: ++gemCase.lastId,
    baseId,
    level,
    amount: 0,
  };
  if (!known) gemCase.singleVos.push(stack);
  changeFree(stack, amount);
  return stack;
}

function addGems(gemCase: GemCase, amounts: readonly number[]): void {
  for (const { id, isDoubleAttr } of GemstoneConfigLO.getAll()) {
    if (isDoubleAttr) continue;
    for (const [index, amount] of amounts.entries()) addGem(gemCase, id, index + 1, amount);
  }
}

function succeeds(gemCase: GemCase, rate: number): boolean {
  const { forced } = gemCase;
  delete gemCase.forced;
  if (forced !== undefined) return forced;
  gemCase.luck += rate;
  const isSuccess = gemCase.luck >= 1;
  if (isSuccess) gemCase.luck--;
  return isSuccess;
}

const wornBy = (gemCase: GemCase, cardId: number) =>
  Object.values(gemCase.gemstoneInlayInfo[cardId] ?? {}).map((onlyId) => findGem(gemCase, onlyId));

function styleInEffect({ gemstoneStyleInfo }: GemCase, cardId: number) {
  const style = gemstoneStyleInfo[cardId];
  return style?.active ? styleRow(style.baseId, style.curLevel) : undefined;
}

/** The highest level of the style that the card's gems allow; −1 for none. */
function reachedLevel(gemCase: GemCase, cardId: number, { baseId }: StyleInfo): number {
  const worn = wornBy(gemCase, cardId);
  const total = worn.length < SLOTS ? 0 : worn.reduce((sum, { level }) => sum + level, 0);
  return (
    GemstoneStyleConfigLO.getMulti(['baseId'], [baseId])
      .filter((row) => row.unlockLevel <= total)
      .at(-1)?.level ?? -1
  );
}

/** Sets a gem into a slot, or without one empties the slot. */
function setSlot(gemCase: GemCase, cardId: number, slot: number, gem?: GemRecord): void {
  const style = styleOf(gemCase, cardId);
  const { [slot]: before, ...others } = gemCase.gemstoneInlayInfo[cardId] ?? {};
  if (before) changeFree(findGem(gemCase, before), 1);
  if (gem) changeFree(gem, -1);
  gemCase.gemstoneInlayInfo[cardId] = gem ? { ...others, [slot]: onlyIdOf(gem) } : others;
  style.curLevel = Math.min(style.maxLevel, reachedLevel(gemCase, cardId, style));
}

/** Frees the card's gems and forgets its style. */
function strip(gemCase: GemCase, cardId: number): void {
  for (const gem of wornBy(gemCase, cardId)) changeFree(gem, 1);
  delete gemCase.gemstoneInlayInfo[cardId];
  delete gemCase.gemstoneStyleInfo[cardId];
}

function meditate(gemCase: GemCase, { maId }: { maId: number }, player: Player) {
  const style = styleOf(gemCase, maId);
  const next = styleRow(style.baseId, Math.max(0, style.maxLevel) + 1) ?? refuse('流派已满级');
  if (reachedLevel(gemCase, maId, style) < next.level) refuse('注解总等级不足');
  const costs = player.take(next.costItems);
  Object.assign(style, { active: true, curLevel: next.level, maxLevel: next.level });
  return costs;
}

/** The gems of the martial arts. The client counts those that replies move or use up: they come without records. */
export default feature<GemCase, GemstoneCommands>({
  module: Idx.MODULE,
  state: () => ({ lastId: 0, luck: 0.5, singleVos: [], doubledVos: [], gemstoneInlayInfo: {}, gemstoneStyleInfo: {} }),
  loginData: ({ lastId, luck, forced, ...loginInfo }) => loginInfo,
  stages: {
    /** The first card has an active style that can be raised, the second has only begun one, the fourth has one too. */
    veteran(gemCase, player) {
      const { 1: first = 0, 2: second = 0, 4: fourth = 0 } = player.stateOf(martialArts).mainSlot2Id;
      addGems(gemCase, VETERAN_GEMS);
      gemCase.gemstoneStyleInfo[first] = { baseId: 1, curLevel: 2, maxLevel: 2, active: true };
      gemCase.gemstoneStyleInfo[second] = { baseId: 2, curLevel: -1, maxLevel: -1, active: false };
      setSlot(gemCase, first, 1, addGem(gemCase, 1, 5));
      setSlot(gemCase, first, 2, addGem(gemCase, 3, 4));
      setSlot(gemCase, first, 3, addGem(gemCase, 2, 2));
      setSlot(gemCase, second, 1, addGem(gemCase, 4, 3));
      gemCase.gemstoneStyleInfo[fourth] = { baseId: 2, curLevel: 3, maxLevel: 3, active: true };
      for (const slot of [1, 2, 3]) setSlot(gemCase, fourth, slot, addGem(gemCase, 4, 3));
      addGem(gemCase, 6, 5);
      player.give([gemItem('STONE', 15), gemItem('INK', 20), gemItem('CANDLE', 6), gemItem('WATER', 20)].join());
    },
    rich(gemCase, player) {
      addGems(gemCase, HOARDED_GEMS);
      player.give([gemItem('STONE', 225), gemItem('INK', 20), gemItem('CANDLE', 54)].join());
    },
    /** After `veteran`: at the level that opens the gems, with the last slot still locked. */
    gemSlotLocked(_gemCase, player) {
      player.stateOf(playerFeature).playerVo.level = OPEN_LEVEL;
    },
    gemFails(gemCase) {
      gemCase.forced = false;
    },
    gemSucceeds(gemCase) {
      gemCase.forced = true;
    },
  },
  holds: {
    GEMSTONE: {
      // A gem with two attributes has a record of its own.
      isOneByOne: (code) => kindOf(GemstoneLevelConfigLO.get(code)?.baseId ?? 0).isDoubleAttr,
      change(gemCase, code, amount) {
        const { baseId, level } = GemstoneLevelConfigLO.get(code) ?? refuse(ErrorCode.NOT_FOUND);
        return amount > 0 ? { ...addGem(gemCase, baseId, level, amount) } : null;
      },
    },
  },
  attrSource: 'MARTIAL_ARTS',
  attrs: (gemCase, player) =>
    deployedCards(player.stateOf(martialArts))
      .flatMap(({ id }) => [styleInEffect(gemCase, id), ...wornBy(gemCase, id).map(levelRow)])
      .flatMap((row) => row?.baseAttrs ?? []),
  /** A share of what each card of the main slots is worth by itself. */
  extraFight(gemCase, player) {
    const school = player.stateOf(martialArts);
    const { level } = player.stateOf(playerFeature).playerVo;
    const extraOf = (cardId: number) => {
      const rows = [styleInEffect(gemCase, cardId), ...wornBy(gemCase, cardId).map(levelRow)];
      const share = rows.reduce((sum, row) => sum + (row?.addPerFight ?? 0), 0);
      return share && Math.floor(share * ownFightOf(school, cardId, level));
    };
    return Object.values(school.mainSlot2Id).reduce((sum, cardId) => sum + extraOf(cardId), 0);
  },
  arms(gemCase, fighter) {
    for (const art of fighter.units[0].battleMAInfoVos ?? []) {
      const worn = wornBy(gemCase, art.id ?? 0);
      const level = styleInEffect(gemCase, art.id ?? 0);
      art.gemstoneInfos = worn.map((gem) => ({ baseId: gem.baseId, lv: gem.level }));
      art.gemstoneStyleBaseId = level?.baseId ?? 0;
      art.gemstoneStyleLevel = level?.level ?? 0;
      const given = [level, ...worn.map(levelRow)].flatMap((row) => row?.baseAttrs ?? []);
      art.attrs = worn.length > 0 ? elementsOf(given) : {};
    }
  },
  hears(gemCase, { what }, player) {
    if (what !== 'MARTIAL_ARTS_SPENT') return;
    const owned = new Set(player.stateOf(martialArts).vos.map(({ id }) => id));
    for (const id of Object.keys(gemCase.gemstoneStyleInfo).map(Number)) if (!owned.has(id)) strip(gemCase, id);
  },
  answers: {
    [Idx.SELECT_STYLE](gemCase, { maId, styleId }, player) {
      findCard(player.stateOf(martialArts), maId);
      if (gemCase.gemstoneStyleInfo[maId]) refuse('该功法已有流派');
      gemCase.gemstoneStyleInfo[maId] = { baseId: styleId, curLevel: -1, maxLevel: -1, active: false };
      player.tellReached('GEMSTONE_STYLE', Object.keys(gemCase.gemstoneStyleInfo).length);
      return bare(0);
    },
    [Idx.SINGLE_INLAY](gemCase, { maId, slot, inlayGemId }, player) {
      const gem = findGem(gemCase, inlayGemId);
      if (freeCount(gem) < 1) refuse(ErrorCode.NOT_ENOUGH);
      if (kindOf(gem.baseId).styleBaseId !== styleOf(gemCase, maId).baseId) refuse('注解与流派不符');
      setSlot(gemCase, maId, slot, gem);
      player.tellReached('GEMSTONE_INLAY', wornBy(gemCase, maId).length);
      return [];
    },
    [Idx.UNLOAD](gemCase, { maId, slot }) {
      setSlot(gemCase, maId, slot);
      return [];
    },
    [Idx.STYLE_UNLOCK]: meditate,
    [Idx.STYLE_LEVEL_UP]: meditate,
    [Idx.STYLE_RESET](gemCase, { maId }, player) {
      const { baseId, maxLevel } = styleOf(gemCase, maId);
      const paid = GemstoneStyleConfigLO.getMulti(['baseId'], [baseId]).filter(({ level }) => level <= maxLevel);
      strip(gemCase, maId);
      return player.give(merged(paid.flatMap((row) => amountsOf(row.costItems))));
    },
    [Idx.SYNTHESIS](_gemCase, { baseId, count }, player) {
      const result = player.trade(kindOf(baseId).costItems ?? refuse(ErrorCode.NOT_FOUND), gems(baseId, 1, 1), count);
      player.tell('GEMSTONE_COMPOSE', count);
      return result;
    },
    [Idx.LEVEL_UP](gemCase, { gemstoneId, num }, player) {
      const stack = findStack(gemCase, gemstoneId, num * GEMS_PER_ATTEMPT);
      const { baseId, level, successRate } = levelRow({ ...stack, level: stack.level + 1 });
      const successes = Array.from({ length: num }, () => succeeds(gemCase, successRate)).filter(Boolean).length;
      const reduce = successes * GEMS_PER_ATTEMPT + (num - successes) * LOST_BY_FAILURE;
      changeFree(stack, -reduce);
      player.tell('GEMSTONE_COMPOSE', num);
      return { successes, reduce, ...(successes > 0 && { vo: addGem(gemCase, baseId, level, successes) }) };
    },
    [Idx.DOUBLE_ATTR_SYNTHESIS](gemCase, { baseId, gemstoneIds }, player) {
      const stacks = gemstoneIds.map((id) => findStack(gemCase, id, 1));
      if (`${stacks.map((stack) => kindOf(stack.baseId).type)}` !== `${kindOf(baseId).attrBaseTypes}`)
        refuse('材料与配方不符');
      const row = levelRow({ baseId, level: stacks.reduce((sum, { level }) => sum + level, 0) });
      const costs = player.take(row.costItems);
      for (const stack of stacks) changeFree(stack, -1);
      player.tell('GEMSTONE_COMPOSE');
      const isMade = succeeds(gemCase, row.successRate);
      return { costs, costIds: gemstoneIds, ...(isMade && { gemstoneVo: addGem(gemCase, baseId, row.level) }) };
    },
    [Idx.GEMSTONE_TRANSFORM](gemCase, { gemstoneId, targetBaseId, amount }, player) {
      const stack = findStack(gemCase, gemstoneId, amount);
      if (stack.baseId === targetBaseId) refuse('请选择置换类型');
      const { costItems } = GemstoneTransformConfigLO.get(stack.level) ?? refuse(ErrorCode.NOT_FOUND);
      const result = player.trade(costItems, gems(targetBaseId, stack.level, 1), amount);
      changeFree(stack, -amount);
      return result;
    },
  },
});
