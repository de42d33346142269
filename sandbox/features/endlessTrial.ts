import type {
  EndlessBuffLvVo,
  EndlessCells,
  EndlessCommands,
  EndlessInfoVo,
  EndlessPresetMap,
  EndlessVerdict,
} from '#features/endlessTrial/records';
import { completedLayer, endlessSpeedRewLos, endlessTierIdLo } from '#features/endlessTrial/tiers';
import { EndlessModuleIdx as Idx } from '#net/protocol/EndlessModuleIdx';
import { EndlessBuffLevelConfigLO } from '#tables/endlessTrial/EndlessBuffLevelConfigLO';
import { EndlessCellConfigLO } from '#tables/endlessTrial/EndlessCellConfigLO';
import { EndlessStageRewardConfigLO } from '#tables/endlessTrial/EndlessStageRewardConfigLO';
import { addAttrs } from '../battles/addAttrs';
import { battleInitInfo } from '../battles/battleReport';
import { monsterFighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import { giveAll } from '../game/giveAll';
import type { Player } from '../game/Player';
import { defineRanking } from '../ranking/boards';
import { BUFFS } from '../tables/endlessTrial/buffs';
import { hardened } from './difficultyRating';

interface Climb extends EndlessInfoVo {
  /** The tier that is being fought; `isOver` when its climb has ended meanwhile. */
  attacked?: { tierId: number; isOver?: boolean };
  presets?: EndlessPresetMap;
  /** Offers dealt so far. */
  dealt: number;
}

const QUALITIES = [2, 3, 2, 4, 3, 2, 5];
const CHOICES_OF_QUICK_CHALLENGE = 3;
/** Comes after all that the player prefers. */
const NO_PRIORITY = 9;

const levelRow = ({ buffId, buffLv, quality }: EndlessBuffLvVo) =>
  EndlessBuffLevelConfigLO.getMultiOne(['buffId', 'level', 'quality'], [buffId, buffLv, quality]);
const isTwin = (buff: EndlessBuffLvVo, other: EndlessBuffLvVo) =>
  buff.buffId === other.buffId && buff.quality === other.quality;

/** Offers three or four buffs, others every time. */
function deal(climb: Climb): EndlessBuffLvVo[] {
  const turn = climb.dealt++;
  return Array.from({ length: 3 + (turn % 2) }, (_, place) => ({
    buffId: 1 + ((3 * turn + place) % BUFFS.length),
    buffLv: 1,
    quality: QUALITIES[(turn + 2 * place) % QUALITIES.length] ?? 2,
  }));
}

function placed(cellMap: EndlessCells, cellId: number, buff: EndlessBuffLvVo): EndlessBuffLvVo {
  const held = cellMap[cellId];
  const grown = held && isTwin(held, buff) && { ...held, buffLv: held.buffLv + 1 };
  if (!grown) return buff;
  return levelRow(grown) ? grown : held;
}

function endChoice(climb: Climb): void {
  climb.selectTimes = Math.max(0, climb.selectTimes - 1);
  climb.buffPoolList = null;
}

/**
 * Takes the first offer that is of use, the preferred ones before the best: onto its twin, into a free cell, or in place
 * of the poorest if that adds less. A preferred buff gives way to preferred ones alone.
 */
function chooseByPreset(climb: Climb): void {
  const { cellMap } = climb;
  const priorities = Object.entries(climb.presets ?? {});
  const rankOf = ({ buffId }: EndlessBuffLvVo) =>
    Number(priorities.find(([, preferred]) => preferred === buffId)?.[0] ?? NO_PRIORITY);
  const useOf = (buff: EndlessBuffLvVo | undefined) =>
    buff ? (buff.quality - 1) * buff.buffLv + (rankOf(buff) < NO_PRIORITY ? 100 : 0) : 0;
  const open = EndlessCellConfigLO.getAll().filter(({ unLockLevel }) => unLockLevel <= climb.maxTierId);
  const poorest = [...open].sort((a, b) => useOf(cellMap[a.id]) - useOf(cellMap[b.id]))[0];
  const cellFor = (buff: EndlessBuffLvVo) =>
    open.find(({ id }) => cellMap[id] && isTwin(cellMap[id], buff) && placed(cellMap, id, buff) !== cellMap[id]) ??
    (useOf(cellMap[poorest?.id ?? 0]) < useOf(buff) ? poorest : undefined);
  const offers = [...(climb.buffPoolList ?? deal(climb))].sort(
    (a, b) => rankOf(a) - rankOf(b) || b.quality - a.quality,
  );
  const taken = offers.find(cellFor);
  const cell = taken && cellFor(taken);
  if (cell) climb.cellMap = { ...cellMap, [cell.id]: placed(cellMap, cell.id, taken) };
  endChoice(climb);
}

function reach(climb: Climb, tierId: number, player: Player): void {
  climb.historyTierId = Math.max(climb.historyTierId, tierId);
  player.tellReached('ENDLESS_TIER', climb.historyTierId);
}

const endlessTrial = feature<Climb, EndlessCommands>({
  module: Idx.MODULE,
  state: () => ({
    historyTierId: 0,
    maxTierId: 0,
    selectTimes: 0,
    buffPoolList: null,
    cellMap: {},
    layerStatus: false,
    drawStage: [],
    dealt: 0,
  }),
  loginData: ({ attacked: _attacked, presets: _presets, dealt: _dealt, ...info }) => info,
  stages: {
    veteran(climb, player) {
      reach(climb, 49, player);
    },
    /** Today's climb stands two tiers before the end of a layer. */
    endlessClimb(climb) {
      Object.assign(climb, {
        maxTierId: 38,
        layerStatus: true,
        cellMap: {
          1: { buffId: 1, buffLv: 2, quality: 3 },
          2: { buffId: 2, buffLv: 1, quality: 2 },
          3: { buffId: 5, buffLv: 1, quality: 4 },
        },
      });
    },
    endlessChoice(climb) {
      Object.assign(climb, { maxTierId: 37, layerStatus: true, selectTimes: 2 });
    },
    /** As `endlessClimb`, but with a buff in every cell. */
    endlessFull(climb) {
      Object.assign(climb, { maxTierId: 37, layerStatus: true, selectTimes: 2 });
      const held = [7, 6, 8, 5].map((buffId, index) => [index + 1, { buffId, buffLv: 1, quality: 2 }]);
      climb.cellMap = Object.fromEntries(held);
    },
  },
  fiveOClock(climb) {
    Object.assign(climb, { maxTierId: 0, layerStatus: false, cellMap: {}, buffPoolList: null });
    if (climb.attacked) climb.attacked.isOver = true;
  },
  answers: {
    [Idx.OPEN_CHANCE](climb, _args, player) {
      const reached = endlessSpeedRewLos().filter(({ tierId }) => tierId <= climb.historyTierId);
      const tireId = completedLayer(climb.historyTierId)?.backLevel;
      if (climb.layerStatus || climb.maxTierId > 0 || reached.length === 0 || !tireId) refuse('今日已快速挑战');
      Object.assign(climb, { maxTierId: tireId, layerStatus: true, selectTimes: CHOICES_OF_QUICK_CHALLENGE });
      const rewards = reached.map((layer) => layer.rewards);
      player.tell('ENDLESS_ATTACK');
      return { tireId, selectTimes: climb.selectTimes, rewardResults: giveAll(player, rewards) };
    },
    [Idx.CHALLENGE](climb, _args, player) {
      const tier = endlessTierIdLo(climb.maxTierId + 1) ?? refuse('没有下一关了');
      climb.attacked = { tierId: tier.id };
      player.tell('ENDLESS_ATTACK');
      const attacker = playerFighter(player);
      addAttrs(
        attacker,
        Object.values(climb.cellMap).flatMap((buff) => levelRow(buff)?.fixedValue ?? []),
      );
      const defender = hardened(monsterFighter(tier.monsterId), 'ENDLESS', player);
      const battle = { type: 'ENDLESS', attacker, defender };
      return { battleInitInfo: battleInitInfo(player.world, battle) };
    },
    [Idx.GET_SELECT_BUFFS](climb) {
      if (!climb.buffPoolList && climb.selectTimes > 0) climb.buffPoolList = deal(climb);
      return [...(climb.buffPoolList ?? [])];
    },
    [Idx.SELECT_BUFF](climb, { index, cellId }) {
      const buff = climb.buffPoolList?.[index] ?? refuse(ErrorCode.NOT_FOUND);
      const cell = EndlessCellConfigLO.get(cellId) ?? refuse(ErrorCode.NOT_FOUND);
      if (cell.unLockLevel > climb.maxTierId) refuse('加成槽尚未解锁');
      const buffId = placed(climb.cellMap, cellId, buff);
      climb.cellMap = { ...climb.cellMap, [cellId]: buffId };
      endChoice(climb);
      return { cellId, buffId };
    },
    [Idx.GIVE_BUFF](climb) {
      if (!climb.buffPoolList && climb.selectTimes <= 0) refuse('没有可选的加成');
      endChoice(climb);
      return bare(0);
    },
    [Idx.SELECT_PRESETS](climb, { buffIds }) {
      climb.presets = { ...buffIds };
      return bare(0);
    },
    [Idx.ONE_KEY_SELECT](climb) {
      while (climb.selectTimes > 0 || climb.buffPoolList?.length) chooseByPreset(climb);
      return climb.cellMap;
    },
    [Idx.DRAW_STAGE_REWARD](climb, { layer }, player) {
      const stage = EndlessStageRewardConfigLO.get(layer) ?? refuse(ErrorCode.NOT_FOUND);
      if (layer > climb.historyTierId || climb.drawStage?.includes(layer)) refuse(ErrorCode.FAILED);
      climb.drawStage = [...(climb.drawStage ?? []), layer];
      return player.give(stage.rewards ? [stage.rewards] : []);
    },
  },
  battles: {
    ENDLESS(climb, { isWin }, player): EndlessVerdict {
      const tier = endlessTierIdLo(climb.attacked?.tierId ?? 0);
      const isOver = climb.attacked?.isOver;
      climb.attacked = undefined;
      if (!isWin || !tier) return { isWin: false };
      const rewards = [tier.rewardList, ...(tier.id > climb.historyTierId ? [tier.firstRewards] : [])];
      reach(climb, tier.id, player);
      if (!isOver) {
        climb.maxTierId = tier.id;
        // The end of a layer offers buffs.
        climb.buffPoolList = endlessTierIdLo(tier.id + 1)?.layer === tier.layer ? null : deal(climb);
      }
      return { isWin: true, lvVoList: climb.buffPoolList, rewardResults: giveAll(player, rewards) };
    },
  },
});

export default endlessTrial;

defineRanking('ENDLESS', { top: 86, own: (player) => player.stateOf(endlessTrial).historyTierId });
