import type { Bare, Id } from '#framework/requests/Commands';
import type { AttrValue } from '#model/attribute/AttrValue';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { EquipmentModuleIdx as Idx } from '#net/protocol/EquipmentModuleIdx';

export interface SoulRecord {
  id: Id;
  /** Row of `EquipmentBaseConfigLO`. */
  configId: number;
  /** The item level, which never changes. */
  level: number;
  /** Row of `EquipmentSkillGroupConfigLO`. */
  skillId?: number | null;
  randomAttrs?: AttrValue[] | null;
  /** A wash result that waits for a decision: one candidate for each entry. */
  washRandomAttrs?: AttrValue[] | null;
  /** The entries that were locked for that wash. */
  lockIndexes?: number[] | null;
  /** Kept from decomposition. */
  locked: boolean;
  washTimes: number;
}

export interface SoulSlotInfo {
  type: string;
  refineLevel: number;
  equipmentInfo?: SoulRecord | null;
}

/** The login data. */
export interface EquipmentInfo {
  slotInfos: Record<string, SoulSlotInfo>;
  /** The souls in the bag. */
  curEquipInfos: SoulRecord[];
  historyEquipBaseIds?: number[] | null;
  /** The kinds whose handbook entry is activated. */
  activeEquip?: number[] | null;
  /** How many expansions of the bag were bought. */
  openSlotId: number;
}

interface Paid {
  costs: RewardRecord[];
}

export interface EquipmentCommands {
  [Idx.DECOMPOSE_EQUIP](args: { equipIds: readonly Id[] }): RewardRecord[];
  [Idx.WEAR_EQUIP](args: { equipId: Id }): Bare<number>;
  [Idx.REFINE_LEVEL](): (Paid & Partial<Pick<EquipmentInfo, 'slotInfos'>>) | null;
  [Idx.WASH](args: { equipId: Id; lockIds: readonly number[] }): (Paid & { equipmentInfo: SoulRecord }) | null;
  [Idx.SAVE_WASH](args: { equipId: Id; save: boolean }): Bare<number>;
  [Idx.ACTIVE](args: { equipBaseIds: readonly number[] }): RewardRecord[];
  [Idx.OPEN_SLOT](): Paid;
  [Idx.REFINE_LEVEL_ONE](args: { type: string }): Paid;
  [Idx.LOCKED](args: { equipId: Id; locked: boolean }): Bare<number>;
}
