import type { DharmaCommands, DharmaInfo, DharmaVerdict } from '#features/bodhidharmaTrial/records';
import { lastWaveId, waveAfter } from '#features/bodhidharmaTrial/waves';
import { MartialArtsType } from '#features/martialArts/model/MartialArtsType';
import { DharmaModuleIdx as Idx } from '#net/protocol/DharmaModuleIdx';
import { DharmaRankConfigLO } from '#tables/bodhidharmaTrial/DharmaRankConfigLO';
import { DharmaValueConfigLO } from '#tables/bodhidharmaTrial/DharmaValueConfigLO';
import { DharmaWaveConfigLO } from '#tables/bodhidharmaTrial/DharmaWaveConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsDeployConfigLO } from '#tables/martialArts/MartialArtsDeployConfigLO';
import { battleInitInfo } from '../battles/battleReport';
import { monsterFighter } from '../battles/heroFighter';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import { giveAll } from '../game/giveAll';
import type { Player } from '../game/Player';
import { borrower, lentArts, otherLentArts } from '../martialArts/lentArts';
import { defineRanking } from '../ranking/boards';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import martialArts from './martialArts';

interface Trial extends DharmaInfo {
  /** The wave that is fought; `isOver` when a new day has begun meanwhile. */
  attacked?: { wave: number; isOver?: boolean };
  /** By move, the lent card that wears it. */
  moves: Record<number, number>;
}

function reach(trial: Trial, wave: number, player: Player): void {
  trial.historyWave = Math.max(trial.historyWave, wave);
  player.tellReached('DHARMA_WAVE', trial.historyWave);
}

function stepBack(trial: Trial): void {
  trial.wave = Math.max(0, trial.historyWave - DharmaValueConfigLO.BACK_WAVE);
}

const bodhidharmaTrial = feature<Trial, DharmaCommands>({
  module: Idx.MODULE,
  state: () => ({
    wave: 0,
    historyWave: 0,
    dailyMaxWave: 0,
    drawWaveRewards: [],
    refreshTimes: 0,
    maInfoss: lentArts(),
    mainSlot2Id: {},
    assistSlot2Id: {},
    moves: {},
  }),
  loginData({ attacked: _attacked, moves, ...info }) {
    const movesOf = (cardId: number) => Object.keys(moves).filter((moveId) => moves[Number(moveId)] === cardId);
    const records = Object.values(info.maInfoss).map((record) => {
      const slots = movesOf(record.uuid).map((moveId, index) => [index + 1, Number(moveId)]);
      return [record.uuid, { ...record, slot2ZhaoshiId: Object.fromEntries(slots) }];
    });
    return { ...info, maInfoss: Object.fromEntries(records) };
  },
  stages: {
    veteran(trial, player) {
      reach(trial, 18, player);
      stepBack(trial);
      trial.drawWaveRewards = Array.from({ length: 14 }, (_, index) => index + 1);
    },
    /** All waves but the last one are won. */
    dharmaEnd(trial, player) {
      reach(trial, lastWaveId() - 1, player);
      trial.wave = trial.historyWave;
    },
  },
  newDay(trial, player) {
    const ends = DharmaRankConfigLO.getAll();
    mailPlaceReward(player, {
      type: 'DHARMA',
      rows: ends.map(({ rewards }, index) => ({ rank: 1 + (ends[index - 1]?.id ?? 0), rewards })),
      title: '铜人阵放榜',
      greeting: '铜人阵中，少侠名列',
    });
    Object.assign(trial, { dailyMaxWave: 0, refreshTimes: 0 });
    stepBack(trial);
    if (trial.attacked) trial.attacked.isOver = true;
  },
  answers: {
    [Idx.REFRESH](trial, _args, player) {
      const { COST_ITEMS, DAILY_FRESH_NUM, FREE_REFRESH_TIMES } = DharmaValueConfigLO;
      if (trial.refreshTimes >= DAILY_FRESH_NUM) refuse('今日次数已用完');
      const costs = trial.refreshTimes < FREE_REFRESH_TIMES ? [] : player.take(COST_ITEMS);
      const maInfoMap = otherLentArts(trial.maInfoss);
      Object.assign(trial, {
        maInfoss: maInfoMap,
        refreshTimes: trial.refreshTimes + 1,
        moves: {},
        mainSlot2Id: {},
        assistSlot2Id: {},
      });
      return { maInfoMap, costs };
    },
    [Idx.CHALLENGE](trial, _args, player) {
      const wave = waveAfter(trial.wave) ?? refuse('已达到成功闯过所有波数');
      trial.attacked = { wave: wave.id };
      player.tell('DHARMA_ATTACK');
      const battle = { type: 'DHARMA', attacker: borrower(player, trial), defender: monsterFighter(wave.monsterId) };
      return { battleInitInfo: battleInitInfo(player.world, battle) };
    },
    [Idx.DEPLOY](trial, { deployParam }) {
      const { mainSlot2MaId: mainSlot2Id, assistSlot2MaId: assistSlot2Id } = deployParam;
      const ids = [mainSlot2Id, assistSlot2Id].flatMap(Object.values);
      const kinds = ids.map((id) => (trial.maInfoss[id] ?? refuse('功法不存在')).baseId);
      if (new Set(kinds).size < kinds.length) refuse('不可上阵相同的功法');
      const isFootwork = (cardId: number) =>
        MartialArtsConfigLO.get(trial.maInfoss[cardId]?.baseId ?? 0)?.battleType === MartialArtsType.QING_GONG;
      // Footwork has a slot of its own.
      const own = MartialArtsDeployConfigLO.getAll().find(({ assistSlot }) => assistSlot)?.slotId;
      const fits = Object.entries(assistSlot2Id).every(([slot, id]) => isFootwork(id) === (Number(slot) === own));
      if (!fits) refuse('该功法不能放入此阵位');
      Object.assign(trial, { mainSlot2Id, assistSlot2Id });
      return bare(0);
    },
    [Idx.ZHAOSHI_USE](trial, { zhaoShiId2MaId }, player) {
      const owned = player.stateOf(martialArts).zhaoShiInfoMap;
      for (const [moveId, cardId] of Object.entries(zhaoShiId2MaId)) {
        if (!owned[Number(moveId)] || !trial.maInfoss[cardId]) refuse(ErrorCode.NOT_FOUND);
      }
      Object.assign(trial.moves, zhaoShiId2MaId);
      return bare(0);
    },
    [Idx.ZHAOSHI_TAKE_OFF](trial, { zhaoShiIds }) {
      for (const moveId of zhaoShiIds) delete trial.moves[moveId];
      return bare(0);
    },
    [Idx.DRAW_REWARD](trial, { waveIds }, player) {
      const waves = waveIds.map((id) => DharmaWaveConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND));
      if (waves.some(({ id }) => id > trial.historyWave || trial.drawWaveRewards.includes(id)))
        refuse(ErrorCode.FAILED);
      trial.drawWaveRewards.push(...waveIds);
      return {
        rewardResults: giveAll(
          player,
          waves.map((wave) => wave.passRewards),
        ),
      };
    },
  },
  battles: {
    DHARMA(trial, { isWin }, player): DharmaVerdict {
      const { wave: id = 0, isOver } = trial.attacked ?? {};
      const wave = DharmaWaveConfigLO.get(id);
      trial.attacked = undefined;
      if (!wave || !isWin) {
        if (!isOver) stepBack(trial);
        return { rewardResult: [] };
      }
      reach(trial, id, player);
      player.tell('DHARMA_WIN');
      if (!isOver) {
        trial.wave = id;
        trial.dailyMaxWave = Math.max(trial.dailyMaxWave, id);
      }
      return { rewardResult: giveAll(player, [wave.rewards]) };
    },
  },
});

export default bodhidharmaTrial;

defineRanking('DHARMA', { top: 42, own: (player) => player.stateOf(bodhidharmaTrial).historyWave });
