import type { AttrValue } from '#model/attribute/AttrValue';
import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import type { GemRecord } from '../records';
import { type GemLevel, gemLevel, onlyIdOf, typeKeyOf } from './gemRows';

/** A stack of gems with one attribute, or one gem with two. A reward replaces it: keep its `onlyId`. */
export class GemstoneVoData {
  readonly id: number;
  readonly baseId: number;
  readonly level: number;
  readonly gemstoneType: string;
  readonly isDoubleAttr: boolean;
  readonly onlyId: string;
  /** How many are free to be inlaid or used up. */
  residueCount: number;

  constructor({ id, baseId, level, amount, isInlay }: GemRecord) {
    const kind = GemstoneConfigLO.get(baseId);
    this.id = id;
    this.baseId = baseId;
    this.level = level;
    this.gemstoneType = kind?.type ?? '';
    this.isDoubleAttr = kind?.isDoubleAttr ?? false;
    this.onlyId = onlyIdOf(id, this.isDoubleAttr);
    this.residueCount = this.isDoubleAttr ? Number(!isInlay) : (amount ?? 0);
  }

  get typeKey(): string {
    return typeKeyOf(this.gemstoneType, this.level);
  }

  get levelLo(): GemLevel | undefined {
    return gemLevel(this.baseId, this.level);
  }

  get baseAttrs(): readonly AttrValue[] {
    return this.levelLo?.baseAttrs ?? [];
  }

  updateIsInlay(isInlay: boolean): void {
    if (this.isDoubleAttr) this.residueCount = Number(!isInlay);
    else this.residueCount += isInlay ? -1 : 1;
  }
}
