import { lateModel } from '../../lateModel';

/** The side that a martial art has taken, as its feature keeps it. */
export interface Camp {
  readonly baseId: number;
  readonly level: number;
  /** −1 for an attribute that has not been raised yet. */
  campAttrLv(attributeId: number): number;
}

interface MartialArts {
  martialArtsVoToOnlyId(onlyId: number): { readonly campVo?: Camp } | undefined;
}

export function campOf(onlyId: number): Camp | undefined {
  return lateModel<MartialArts>('MartialArtsModule')?.martialArtsVoToOnlyId(onlyId)?.campVo;
}
