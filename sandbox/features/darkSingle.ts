import type { DarkSingleCommands, DarkSingleInfo, MapEndReply } from '#features/darkSingle/records';
import { DarkSingleModuleIdx as Idx } from '#net/protocol/DarkSingleModuleIdx';
import { DarkSingleConfigLO } from '#tables/darkSingle/DarkSingleConfigLO';
import { DarkSingleConfigValueLO as Values } from '#tables/darkSingle/DarkSingleConfigValueLO';
import { MartialArtsEquipConfigLO } from '#tables/martialArts/MartialArtsEquipConfigLO';
import { battleInitInfo, onSide } from '../battles/battleReport';
import { monsterFighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { anyOf } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import { type Amount, amountsOf, merged } from '../game/records';
import { defineRanking } from '../ranking/boards';
import { BLESSINGS, CHARMS, DreamItem, MAPS } from '../tables/darkSingle/dreams';
import { difficultyOf, hardened } from './difficultyRating';

interface Run {
  singleId: number;
  times: number;
  costIds: readonly number[];
  mapId: number;
  /** The maps behind the doors at the end of a map, kept for a player who has lost the answer and chooses again. */
  doors: number[];
  /** What the end of this map brought: a player who asks again is told the same. */
  mapEnd: MapEndReply | null;
  loot: Amount[];
}

interface Dreams extends DarkSingleInfo {
  run: Run | null;
}

const ENERGY = { monster: 4, elite: 10 };

const infoOf = ({ singleId, drawDaily }: Dreams): DarkSingleInfo => ({ singleId, drawDaily });
const runOf = ({ run }: Dreams) => run ?? refuse('梦境已经消散');
const stageOf = ({ singleId }: Run) => DarkSingleConfigLO.get(singleId) ?? refuse(ErrorCode.NOT_FOUND);
const priceOf = ({ times, costIds }: Run) =>
  merged([...amountsOf(Values.DARK_SINGLE_COST, times), ...costIds.flatMap((id) => amountsOf(`2_${id}_1`))]);

/** Each dream that is won leaves a move of a martial art, from the lowest quality in the first ones to the best. */
function moveOf({ singleId, times }: Run): Amount {
  const quality = 1 + Math.floor(singleId / 4);
  const { id } = anyOf(MartialArtsEquipConfigLO.getMulti(['quality'], [quality]));
  return { type: 'MARTIAL_ARTS_EQUIP', code: id, amount: times };
}

/** Adds things to what the player carries. They belong to the player only when the run is won. */
function find(run: Run, things: string): Amount[] {
  const found = amountsOf(things, run.times);
  run.loot.push(...found);
  return found;
}

const darkSingle = feature<Dreams, DarkSingleCommands>({
  module: Idx.MODULE,
  state: () => ({ singleId: 0, drawDaily: false, run: null }),
  loginData: () => undefined,
  stages: {
    veteran(state, player) {
      Object.assign(state, { singleId: 11, drawDaily: true });
      player.give(`2_${DreamItem.TICKET}_24,2_82011_5,2_82012_3,2_82013_1`);
    },
  },
  newDay(state) {
    state.drawDaily = false;
  },
  answers: {
    [Idx.INFO]: infoOf,
    [Idx.DAILY_DRAW](state, _args, player) {
      if (state.drawDaily) refuse('今日已领取');
      state.drawDaily = true;
      return player.give(`2_${DreamItem.TICKET}_3,2_82011_1`);
    },
    [Idx.ADVERTISEMENT]: (_state, _args, player) => player.give(`2_${DreamItem.TICKET}_1`),
    [Idx.ENTER](state, args, player) {
      const run: Run = { ...args, mapId: 1, doors: [], mapEnd: null, loot: [] };
      const defender = monsterFighter(stageOf(run).monsterId);
      if (run.singleId > state.singleId + 1) refuse('未解锁');
      state.run = run;
      player.tell('DARK_SINGLE_ENTER');
      const battle = { type: 'DARK_SINGLE', attacker: playerFighter(player), defender };
      const { type, seed, attackerVo } = battleInitInfo(player.world, battle);
      return {
        mapId: run.mapId,
        battleInitInfo: { type, seed, attackerVo },
        difficultyChange: difficultyOf('DARK_SINGLE', player),
      };
    },
    [Idx.KILL_MONSTER](state, { elite }) {
      const run = runOf(state);
      const coins = `0_0_${100 * run.singleId}`;
      const rewardList = find(
        run,
        elite ? `${coins},2_1102_1,2_${anyOf(CHARMS).id}_1` : anyOf([coins, coins, '2_1104_1']),
      );
      return { rewardList, addProgress: elite ? ENERGY.elite : ENERGY.monster };
    },
    [Idx.FINISH_WAVE](state, { finish }) {
      const run = runOf(state);
      // Once more, and unmet, is the way to the boss. It brings nothing.
      if (run.mapEnd) return finish ? run.mapEnd : { ...run.mapEnd, rewardList: [] };
      const type = MAPS.find(({ id }) => id === run.mapId)?.type;
      const charms = run.costIds.flatMap((charmId) => CHARMS.find(({ id }) => id === charmId)?.reward ?? []);
      const things = [type === 'BOX' ? '0_1_20,2_1103_1,2_1002_2' : '2_1101_1', ...charms];
      run.doors = MAPS.slice(1)
        .flatMap(({ id }) => (id === run.mapId ? [] : id))
        .slice(0, 2);
      run.mapEnd = {
        rewardList: finish ? find(run, things.join()) : [],
        buffId: type === 'BUFF' ? anyOf(BLESSINGS).id : 0,
        randomMaps: run.doors,
      };
      return run.mapEnd;
    },
    [Idx.CHOICE_MAP]({ run }, { index }) {
      const mapId = run?.doors[index];
      if (!run || !mapId) return bare(ErrorCode.FAILED);
      run.mapId = mapId;
      run.mapEnd = null;
      return bare(0);
    },
    [Idx.REFRESH_BOSS]: (state, _args, player) =>
      onSide(hardened(monsterFighter(stageOf(runOf(state)).monsterId), 'DARK_SINGLE', player), 'D'),
    [Idx.FINISH](state, _args, player) {
      const run = runOf(state);
      const costs = player.take(priceOf(run));
      state.run = null;
      state.singleId = Math.max(state.singleId, run.singleId);
      const won = [...run.loot, ...amountsOf(stageOf(run).fakeReward, run.times), moveOf(run)];
      return { costs, rewards: player.give(merged(won)) };
    },
  },
});

defineRanking('DARK_SINGLE', { top: 20, own: (player) => player.stateOf(darkSingle).singleId });

export default darkSingle;
