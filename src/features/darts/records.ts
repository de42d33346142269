import type { Bare } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { DartsModuleIdx as Idx } from '#net/protocol/DartsModuleIdx';

export interface DartsVo {
  baseId: number;
  level: number;
  /** Without one it is the kind's `defaultPreset`. */
  presetId?: number | null;
}

export interface DartsLotteryInfoVo {
  level: number;
  exp?: number;
}

/** Weapon ids by slot id. An empty slot has no key. */
export type SlotMap = Record<number, number>;
/** A number for each weapon id. */
export type ByWeapon = Record<number, number>;

export interface DartsLoginData {
  dartsVos?: DartsVo[] | null;
  dartsFragment?: ByWeapon | null;
  dartsIds?: SlotMap | null;
  lotteryInfoVo?: DartsLotteryInfoVo | null;
}

export interface LotteryResult {
  infoVo: DartsLotteryInfoVo;
  rewardResults?: RewardRecord[];
}

export interface DartsCommands {
  [Idx.INFO](): DartsLoginData;
  [Idx.LOTTERY](args: { times: number }): LotteryResult;
  [Idx.DEPLOY](args: { nowDeploy: SlotMap }): Bare<number>;
  [Idx.PRESET](args: { changePreset: ByWeapon }): Bare<number>;
  [Idx.LEVEL_UP](args: { levelUpMap: ByWeapon }): object;
  /** No rewards: the combination has failed, and its fragments are gone. */
  [Idx.COMPOSITE](args: { costs: number[] }): { rewardResults?: RewardRecord[] };
  [Idx.COMPOSITE_FRAGMENT](args: { compositeFragmentIds: number[] }): { rewards?: RewardRecord[] };
}

/** Keys arrive as text. */
export function numericEntries(map: Readonly<Record<number, number>> | undefined): [key: number, value: number][] {
  return Object.entries(map ?? {}).map(([key, value]) => [Number(key), value]);
}
