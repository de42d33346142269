import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { TowerModuleIdx as Idx } from '#net/protocol/TowerModuleIdx';

export interface TowerInfo {
  /** The highest floor that is passed. */
  levelId?: number;
  /** The highest floor at the last midnight, for which the daily reward is paid. */
  preHighestLevelId?: number;
  /** The floors whose box is opened. */
  drawNodeIds?: number[];
  dailySweepTimes?: number;
  /** Claims on the privilege, which are free. */
  playBuffSweepTimes?: number;
}

/** How another player got past a floor. */
export interface TowerPass {
  playerInfo: PlayerBaseVo;
  fight: number;
  reportUrl: string;
}

export interface TowerPasses {
  quickPassInfo?: TowerPass | null;
  minFightPassInfo?: TowerPass | null;
}

/** The floors that were skipped, up to `curLevelId`. */
export interface TowerSkip {
  curLevelId: number;
  rewardResults?: RewardRecord[];
}

/** The server's verdict on a battle. */
export interface TowerVerdict {
  levelId?: number;
  rewardResults?: RewardRecord[];
}

export interface TowerCommands {
  [Idx.ATTACK](args: { levelId: number }): { battleInitInfo: BattleInitInfo };
  [Idx.DRAW_NODE](args: { levelId: number }): RewardRecord[];
  [Idx.GET_TOWER_INFO](): TowerInfo;
  /** Nothing for a floor that nobody has passed. */
  [Idx.GET_TOWER_LV_INFO](args: { levelId: number }): TowerPasses | null;
  [Idx.OVERWHELMINGLY](args: { toLevelId: number }): TowerSkip;
  [Idx.SWEEP](args: { times: number }): { rewardResults: RewardRecord[]; costs?: RewardRecord[] };
}
