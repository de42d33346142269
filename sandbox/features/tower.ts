import type { RankEntry } from '#features/ranking/records';
import { type Floor, firstFloor, isAtOrBelow, nextLevelLo } from '#features/trialTower/floors';
import type { TowerCommands, TowerInfo, TowerPass, TowerVerdict } from '#features/trialTower/records';
import { TowerModuleIdx as Idx } from '#net/protocol/TowerModuleIdx';
import { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import { TowerLevelConfigLO } from '#tables/tower/TowerLevelConfigLO';
import { TowerSweepConfigLO } from '#tables/tower/TowerSweepConfigLO';
import { TowerValueConfigLO } from '#tables/tower/TowerValueConfigLO';
import { battleInitInfo, laterReport } from '../battles/battleReport';
import { monsterFighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { castMember } from '../cast/cast';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import { giveAll } from '../game/giveAll';
import type { Player } from '../game/Player';
import { defineRanking, standingsOf } from '../ranking/boards';
import { hardened } from './difficultyRating';

const floorOf = (id?: number) => TowerLevelConfigLO.get(id ?? 0);
const fightOf = ({ units: [main] }: ReturnType<typeof monsterFighter>) => main.unitModelInfo.fight ?? 0;

function current({ levelId }: TowerInfo): Floor | undefined {
  const passed = floorOf(levelId);
  return passed ? nextLevelLo(passed) : firstFloor();
}

function pass(state: TowerInfo, floor: Floor, player: Player) {
  state.levelId = floor.id;
  player.tellReached('TOWER_FLOOR', floor.level);
  return floor.rewards;
}

/** A ranked player who has come past the floor. `lead`: their strength as a multiple of the guard's. */
function passOf(entry: RankEntry | undefined, { monsterId }: Floor, lead: number, player: Player): TowerPass | null {
  const member = entry?.playerVo && castMember(entry.playerVo.id);
  if (!member) return null;
  const guard = monsterFighter(monsterId);
  const battle = { type: 'TOWER', attacker: member.fighter(), defender: guard, winner: 'A' as const };
  return {
    playerInfo: member.baseVo,
    fight: Math.round(lead * fightOf(guard)),
    reportUrl: laterReport(player.world, () => battle),
  };
}

const tower = feature<TowerInfo, TowerCommands>({
  module: Idx.MODULE,
  state: () => ({ drawNodeIds: [], dailySweepTimes: 0, playBuffSweepTimes: 0 }),
  stages: {
    veteran(state, player) {
      Object.assign(state, { levelId: 32, preHighestLevelId: 29, drawNodeIds: [5, 10, 15, 20, 25, 30] });
      player.tellReached('TOWER_FLOOR', 32);
    },
    /** All floors of the first difficulty are passed, and its last box is opened. */
    towerEnd(state) {
      Object.assign(state, { levelId: 50, drawNodeIds: [50] });
    },
    towerCleared(state) {
      Object.assign(state, { levelId: TowerLevelConfigLO.getLast()?.id, drawNodeIds: [] });
    },
  },
  newDay(state) {
    Object.assign(state, { preHighestLevelId: state.levelId, dailySweepTimes: 0, playBuffSweepTimes: 0 });
  },
  answers: {
    [Idx.GET_TOWER_INFO]: (state) => state,
    [Idx.ATTACK](state, { levelId }, player) {
      const floor = current(state);
      if (!floor || floor.id !== levelId) refuse('请先通过前面的关卡');
      player.tell('TOWER_ATTACK');
      const defender = hardened(monsterFighter(floor.monsterId), 'TOWER', player);
      const battle = { type: 'TOWER', attacker: playerFighter(player), defender };
      return { battleInitInfo: battleInitInfo(player.world, battle) };
    },
    [Idx.OVERWHELMINGLY](state, { toLevelId }, player) {
      const target = floorOf(toLevelId) ?? refuse(ErrorCode.NOT_FOUND);
      const lead = 1 + (BattleConfigLO.get('TOWER')?.overwhelmingly ?? 0) / 100;
      const fight = fightOf(playerFighter(player));
      const rewards: Floor['rewards'][] = [];
      for (let floor = current(state); floor && isAtOrBelow(floor, target); floor = current(state)) {
        if (fight <= lead * fightOf(monsterFighter(floor.monsterId))) break;
        rewards.push(pass(state, floor, player));
        player.tell('TOWER_ATTACK');
      }
      return { curLevelId: state.levelId ?? 0, rewardResults: giveAll(player, rewards) };
    },
    [Idx.DRAW_NODE](state, { levelId }, player) {
      const floor = floorOf(levelId) ?? refuse(ErrorCode.NOT_FOUND);
      if (!isAtOrBelow(floor, floorOf(state.levelId)) || state.drawNodeIds?.includes(levelId)) refuse('宝箱已开启');
      state.drawNodeIds = [...(state.drawNodeIds ?? []), levelId];
      return player.give(floor.nodeRewards);
    },
    [Idx.GET_TOWER_LV_INFO](_state, { levelId }, player) {
      const floor = floorOf(levelId) ?? refuse(ErrorCode.NOT_FOUND);
      const able = standingsOf(player, 'TOWER').entries.filter(
        ({ value, playerVo }) => value >= levelId && playerVo && castMember(playerVo.id),
      );
      if (able.length === 0) return null;
      return {
        quickPassInfo: passOf(able[0], floor, 1.4, player),
        minFightPassInfo: passOf(able.at(-1), floor, 0.9, player),
      };
    },
    [Idx.SWEEP](state, _args, player) {
      const { sweepRewards } = floorOf(state.preHighestLevelId) ?? refuse('明天再来');
      const free = player.privilege('TOWER_FREE_SWEEP');
      const { dailySweepTimes = 0, playBuffSweepTimes = 0 } = state;
      if (playBuffSweepTimes < free) {
        state.playBuffSweepTimes = playBuffSweepTimes + 1;
        return { rewardResults: player.give(sweepRewards) };
      }
      if (dailySweepTimes >= TowerValueConfigLO.DAILY_SWEEP_TIMES) refuse('今日次数已用完');
      const { sweepCost } = TowerSweepConfigLO.get(dailySweepTimes + 1) ?? TowerSweepConfigLO.getLast() ?? {};
      const costs = player.take(sweepCost);
      state.dailySweepTimes = dailySweepTimes + 1;
      return { rewardResults: player.give(sweepRewards), costs };
    },
  },
  battles: {
    TOWER(state, { isWin }, player): TowerVerdict {
      const floor = current(state);
      return isWin && floor ? { rewardResults: player.give(pass(state, floor, player)), levelId: floor.id } : {};
    },
  },
});

defineRanking('TOWER', { top: 62, own: (player) => player.stateOf(tower).levelId ?? 0 });

export default tower;
