import type { VitalityModuleIdx as Idx } from '#net/protocol/VitalityModuleIdx';
import type { RewardRecord } from '../reward/RewardRecord';

/** The server's record of one kind of stamina. Times are server milliseconds. */
export interface VitalityRecord {
  id: number;
  /** The points at the time of the last recovery. */
  value: number;
  preRecoverDate: number;
  dailyRecoverTimes: number;
  dailyBuyTimes: number;
}

export interface VitalityCommands {
  [Idx.GET_INFO](args: { id: readonly number[] }): VitalityRecord[];
  [Idx.BUY_VITALITY](args: { id: number; amount: number }): { vitalityInfoVo: VitalityRecord; costs: RewardRecord[] };
}
