import type { Listener } from '#framework/core/Listener';
import type { AttrValue } from '#model/attribute/AttrValue';
import { lateModel } from '#model/lateModel';
import type { EquipRecord, EquipWearParam } from '../records';

type Attrs = readonly AttrValue[];

/** A piece of equipment, as far as the card that wears it cares. */
export interface WornPiece {
  readonly level: number;
  readonly isLevelLimit: boolean;
  totalAttrs(): Attrs;
  suitAttrs(): Attrs;
  suitRateAttrs(): Attrs;
  refineRedPoint(): boolean;
  isCanUpStageZhiyin(): boolean;
  isCanUpQualityZhiyin(): boolean;
  resetData(): void;
}

interface Equipment extends Listener {
  initData(records: EquipRecord[]): void;
  equipVoToOnlyId(onlyId: number): WornPiece | undefined;
  resetWear(): void;
  equipRedPoint(cardId: number): boolean;
  checkIsShowEquip(battleType: string): boolean;
  checkIscanWearEquip(cardId: number): boolean;
  checkIscanEquipRefine(cardId: number): boolean;
  updateEquipWear(param: EquipWearParam[]): void;
  updateEquipTakeOff(equipIds: number[]): void;
  updateEquipRefine(record: EquipRecord): void;
  updateEquipRefineOneKey(cardId: number, content: unknown): void;
  updateEquipDecompose(equipIds: number[]): void;
  updateEquipStageUp(record: EquipRecord): void;
  updateEquipQualityUp(costEquipIds: number[], record: EquipRecord): void;
}

/** Equipment is a feature of its own; without it a card wears nothing. */
export const equipment = () => lateModel<Equipment>('MartialArtsEquipMgr');
