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

interface Gemstone {
  readonly baseId: number;
  readonly level: number;
  readonly levelLo: { readonly addPerFight: number } | undefined;
}

interface StyleRow {
  readonly baseId: number;
  readonly level: number;
  readonly baseAttrs: Attrs | undefined;
  readonly addPerFight: number;
}

interface Gemstones extends Listener {
  gemstoneVoToOnlyId(onlyId: number): Gemstone | undefined;
  gemstoneWearMap(cardId: number): Record<number, number> | undefined;
  gemstoneStyleInfo(cardId: number): { active: boolean; baseId: number; curLevel: number } | undefined;
  marStyleLO(cardId: number): StyleRow | undefined;
  marStyleAttrs(cardId: number): Attrs;
  marWearGemstoneAttrs(cardId: number): Attrs;
  marGemstoneRed(cardId: number): boolean;
  checkIsShowStyle(battleType: string): boolean;
  IsCanSelectStyle(cardId: number): boolean;
  getStyleSpineName(kind: number): string;
}

/** Equipment and gemstones are features of their own; without them a card wears nothing. */
export const equipment = () => lateModel<Equipment>('MartialArtsEquipMgr');
export const gemstones = () => lateModel<Gemstones>('GemstoneModule');

export function wornGemstones(cardId: number): Gemstone[] {
  const model = gemstones();
  return Object.values(model?.gemstoneWearMap(cardId) ?? {}).flatMap((id) => model?.gemstoneVoToOnlyId(id) ?? []);
}
