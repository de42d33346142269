import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrType } from '#model/attribute/AttrType';
import type { AttrSums, AttrValue } from '#model/attribute/AttrValue';
import { CalculateUtils } from '#model/attribute/CalculateUtils';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { MartialArtsStageCostConfigLO } from '#tables/martialArts/MartialArtsStageCostConfigLO';
import { MartialArtsStarConfig } from './rows/MartialArtsStarConfig';

/** What a card shows of its strength. */
export interface ShownAttrs {
  readonly fight: number;
  readonly baseAttrs: readonly AttrValue[];
}

export function artsStarLo(baseId: number, star: number): MartialArtsStarConfig | undefined {
  return MartialArtsStarConfig.getMultiOne(['baseId', 'star'], [baseId, star]);
}

/** The rows of a kind from its first star to its last. */
export function starRows(baseId: number): readonly MartialArtsStarConfig[] {
  return MartialArtsStarConfig.getMulti(['baseId'], [baseId]);
}

/** This many cards of a kind and star as a reward; nothing for a star that the kind doesn't have. */
export function cardRewards(baseId: number, star: number, amount = 1): RewardRecord[] {
  const row = artsStarLo(baseId, star);
  return row ? [{ type: 'MARTIAL_ARTS', code: row.id, amount }] : [];
}

/** What all stars up to this one give. */
export function upStarAttrs(baseId: number, star: number): AttrValue[] {
  return starRows(baseId).flatMap((row) => (row.star <= star && row.fixedValues) || []);
}

/** What the levels above the first give at this star. */
export function growthRateAttrs(baseId: number, star: number, level: number): AttrValue[] {
  const rates = (level > 1 && artsStarLo(baseId, star)?.growthRate) || [];
  return rates.map(({ type, value }) => ({ type, value: value * (level - 1) }));
}

/** What all stages up to this one give. */
export function upStageAttrs(stage: number): AttrValue[] {
  return MartialArtsStageCostConfigLO.getAll().flatMap((row) => (row.id <= stage && row.fixedValues) || []);
}

export function sumsOf(attrs: readonly AttrValue[]): AttrSums {
  return AttributeMgr.ins.mergeFixedValue({}, attrs);
}

export function fightOf(attrs: readonly AttrValue[]): number {
  return CalculateUtils.calculateAttrValue(sumsOf(attrs));
}

/** What the rates add to the attributes of their types. */
export function ratedAttrs(attrs: readonly AttrValue[], rates: Readonly<AttrSums>): AttrValue[] {
  return attrs.flatMap(({ type, value }) => (rates[type] ? { type, value: value * rates[type] } : []));
}

/** An entry for every base attribute, with 0 for those that are missing. */
export function filterBaseAttrs(sums: Readonly<AttrSums>): AttrValue[] {
  const rows = PlayValuesLO.getMulti(['moduleId', 'type'], [AttributeMgr.COMMON_ATTR_TYPE, AttrType.BASE]);
  return rows.map(({ id }) => ({ type: id, value: sums[id] ?? 0 }));
}

export function shownAttrsOf(attrs: readonly AttrValue[], extraFight = 0): ShownAttrs {
  return { fight: Math.floor(fightOf(attrs)) + extraFight, baseAttrs: filterBaseAttrs(sumsOf(attrs)) };
}
