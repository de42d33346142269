import type { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import type { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { lateModel } from '../../lateModel';

export type GemstoneKind = NonNullable<ReturnType<typeof GemstoneConfigLO.get>>;
export type GemstoneLevel = NonNullable<ReturnType<typeof GemstoneLevelConfigLO.get>>;

/** One stack of gemstones of the player. */
export interface Gemstone {
  readonly gemstoneType: string;
  readonly level: number;
  readonly name: string;
  readonly iconImg: string;
  /** Those that no martial art wears. */
  readonly residueCount: number;
}

interface Gemstones {
  gemstoneVoToOnlyId(onlyId: number): Gemstone | undefined;
}

export function gemstoneOf(onlyId: number): Gemstone | undefined {
  return lateModel<Gemstones>('GemstoneModule')?.gemstoneVoToOnlyId(onlyId);
}
