import type { Bare, Id } from '#framework/requests/Commands';
import type { AttrValue } from '#model/attribute/AttrValue';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { EquipModuleIdx as Idx } from '#net/protocol/EquipModuleIdx';

/** One piece of gear, as the server describes it. */
export interface EquipRecord {
  id: number | string;
  /** Row of `EquipConfigLO`. */
  configId: number;
  equipLv: number;
  equipAttrs?: readonly AttrValue[];
  equipRates1?: readonly AttrValue[];
  equipRates2?: readonly AttrValue[];
}

export interface EquipSlotInfo {
  equipType: number;
  /** The refine level of the slot. */
  level: number;
  equipInfo?: EquipRecord | null;
}

/** The login data. */
export interface EquipInfo {
  dailyBuildAmount: number;
  /** By gear type, as text. */
  slotInfos: Record<string, EquipSlotInfo>;
  /** The pieces that are neither worn nor decomposed yet. */
  curEquipInfos: EquipRecord[];
  /** Rows of `EquipConfigLO`. */
  historyEquips?: number[] | null;
  stage: number;
  trammelsLevel: number;
}

export interface RefineResult extends Pick<EquipInfo, 'stage'>, Partial<Pick<EquipInfo, 'slotInfos'>> {
  costs: RewardRecord[];
}

export interface EquipCommands {
  [Idx.DECOMPOSE_CUR_EQUIP](args: { equipIds: readonly Id[] }): RewardRecord[];
  [Idx.WEAR_EQUIP](args: { equipId: Id }): Bare<number>;
  [Idx.REFINE_LEVEL](args: { oneKey: boolean }): RefineResult;
  [Idx.REFINE_STAGE](): RefineResult;
  [Idx.TRAMMELS_UP_LEVEL](): Bare<number>;
}
