import type { AttrValue } from '#model/attribute/AttrValue';
import { MartialArtsEquipConfigLO } from '#tables/martialArts/MartialArtsEquipConfigLO';
import { MartialArtsEquipQualityConfigLO } from '#tables/martialArts/MartialArtsEquipQualityConfigLO';
import { MartialArtsEquipTypeConfigLO } from '#tables/martialArts/MartialArtsEquipTypeConfigLO';
import { type KindRow, type SuitRow, suitRows } from './equipRows';

/** What the tables say of a kind of equipment, owned or not. */
export abstract class EquipKind {
  /** The martial-art type of pieces that fit every card. */
  static readonly COMMON = 'COMMON';

  abstract get baseId(): number;

  get baseLo(): KindRow | undefined {
    return MartialArtsEquipConfigLO.get(this.baseId);
  }

  get name(): string {
    return this.baseLo?.name ?? '';
  }

  get icon(): string {
    return this.baseLo?.icon ?? '';
  }

  get quality(): number {
    return this.baseLo?.quality ?? 0;
  }

  /** The slot that it fits. */
  get type(): number {
    return this.baseLo?.type ?? 0;
  }

  get martialArtsType(): string {
    return this.baseLo?.martialArtsType || EquipKind.COMMON;
  }

  get suit(): number {
    return this.baseLo?.suit ?? 0;
  }

  get typeLo() {
    return MartialArtsEquipTypeConfigLO.get(this.type);
  }

  get quailtyLo() {
    return MartialArtsEquipQualityConfigLO.get(this.quality);
  }

  baseAttrs(): readonly AttrValue[] {
    return this.baseLo?.fixedValues ?? [];
  }

  suitAttrLos(): readonly SuitRow[] {
    return suitRows(this.suit);
  }
}
