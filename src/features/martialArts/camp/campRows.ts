import type { AttrValue } from '#model/attribute/AttrValue';
import type { TableRow } from '#tables/core/TableRow';
import { MartialArtsCampAttrConfigLO } from '#tables/martialArts/MartialArtsCampAttrConfigLO';
import type { CampLevelRow } from '../model/rows/rowTypes';

export type CampAttrRow = TableRow<typeof MartialArtsCampAttrConfigLO>;

export function campAttrRows(attributeId: number): readonly CampAttrRow[] {
  return MartialArtsCampAttrConfigLO.getMulti(['baseId'], [attributeId]);
}

export function campAttrRow(attributeId: number, level: number): CampAttrRow | undefined {
  return MartialArtsCampAttrConfigLO.getMultiOne(['baseId', 'level'], [attributeId, level]);
}

/** What a level of a camp or of one of its attributes gives, as players see it. */
export function shownValues(lo: CampAttrRow | CampLevelRow | undefined): AttrValue[] {
  return [...(lo?.fixedValues ?? []), ...(lo?.fixedValuesRate1 ?? [])];
}

export function hasBanner(level: CampLevelRow | undefined): boolean {
  return !!level && (level.isBanner || level.isBannerSpine);
}
