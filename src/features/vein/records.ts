import type { Bare } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { VeinModuleIdx as Idx } from '#net/protocol/VeinModuleIdx';

export interface AcupointRecord {
  id: number;
  /** 1: not opened yet. */
  level: number;
  warmLevel: number;
  /** A value of the acupoint's warm attribute; spelled so on the wire. */
  warmFixeValue: number;
}

export interface VeinRecord {
  id: number;
  /** The acupoints in the order of their whole-number keys. */
  acupointMap?: Record<number, AcupointRecord>;
}

export interface VeinLoginInfo {
  /** The activated QJ bonuses. */
  veinInfoIds?: number[] | null;
  veinVoMap?: Record<number, VeinRecord>;
}

/** Counts by item id. */
export type ElixirCounts = Record<number, number>;

export interface VeinCommands {
  [Idx.INFO](): VeinLoginInfo;
  [Idx.CHONG_ACUPOINTS](args: { acupointId: number; itemId: number }): { success: boolean };
  [Idx.WARM](args: { acupointId: number }): { acupointVo: AcupointRecord };
  [Idx.CI_VEIN](args: { veinInfoId: number }): Bare<number>;
  [Idx.COMPOSITION](args: { itemIds: readonly number[]; itemNums: readonly number[] }): {
    rewardResults?: RewardRecord[] | null;
  };
  [Idx.COMPOSITION_RATE](args: { itemId: number; num: number }): number;
  [Idx.COMPOSITION_ONE_KEY](args: { items: ElixirCounts }): { rewards?: RewardRecord[] | null };
}
