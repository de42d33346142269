import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { DharmaModuleIdx as Idx } from '#net/protocol/DharmaModuleIdx';

export interface DharmaInfo {
  /** The last wave that was won in this run, or the one behind which a new run begins; 0: the first is next. */
  wave: number;
  /** The best ever. */
  historyWave: number;
  /** The best of today. */
  dailyMaxWave: number;
  /** The waves whose first victory was rewarded. */
  drawWaveRewards: number[];
}

/** The server's verdict on a wave. */
export interface DharmaVerdict {
  rewardResult: RewardRecord[];
}

export interface DharmaCommands {
  /** The server knows which wave is next. */
  [Idx.CHALLENGE](): { battleInitInfo: BattleInitInfo };
  [Idx.DRAW_REWARD](args: { waveIds: number[] }): { rewardResults: RewardRecord[] };
}
