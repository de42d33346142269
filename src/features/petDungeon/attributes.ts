import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrType } from '#model/attribute/AttrType';
import type { AttrSums } from '#model/attribute/AttrValue';
import { CalculateUtils } from '#model/attribute/CalculateUtils';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import type { ConfigDict } from '#tables/core/ConfigDict';
import { PetDungeonAttrConfigLO } from '#tables/petDungeon/PetDungeonAttrConfigLO';
import { PetDungeonAttrScoreConfigLO } from '#tables/petDungeon/PetDungeonAttrScoreConfigLO';
import { PetDungeonBuffConfigLO } from '#tables/petDungeon/PetDungeonBuffConfigLO';
import type { RunInfo, SeasonInfo } from './records';

type Cultivated = Pick<SeasonInfo, 'attr2Lv' | 'attrScore'>;

/** The attributes that can be raised, in the order of their table. */
export function attrTypes(): string[] {
  return [...new Set(PetDungeonAttrConfigLO.getAll().map(({ attrType }) => attrType))];
}

export function attrLevel({ attr2Lv }: Pick<SeasonInfo, 'attr2Lv'>, type: string): number {
  return attr2Lv[type] || (PetDungeonAttrConfigLO.getMultiOne(['attrType'], [type])?.level ?? 0);
}

export function attrRow(type: string, level: number) {
  return PetDungeonAttrConfigLO.getMultiOne(['attrType', 'level'], [type, level]);
}

/** What the score has unlocked, and what each attribute was raised to. */
export function getTotalAttrs(info: Cultivated): AttrSums {
  const sums: AttrSums = {};
  for (const { id, attrs, buffId } of PetDungeonAttrScoreConfigLO.getAll()) {
    if (id > info.attrScore) break;
    add(sums, attrs);
    add(sums, PetDungeonBuffConfigLO.get(buffId)?.attrs);
  }
  for (const type of attrTypes()) {
    const value = attrRow(type, attrLevel(info, type))?.value;
    if (value) sums[type] = (sums[type] ?? 0) + value;
  }
  return sums;
}

/** The same with the buffs of the run, and all that follows from them. */
export function eventTotalBaseAttrsObj(info: Cultivated & Pick<RunInfo, 'obtainBuffIds'>): AttrSums {
  const sums = getTotalAttrs(info);
  for (const buffId of info.obtainBuffIds) add(sums, PetDungeonBuffConfigLO.get(buffId)?.attrs);
  CalculateUtils.calculateAttrValue(sums);
  return sums;
}

/** Attack, life and the like, as an upgrade shows them. */
export function calculateBaseAttrs(attrs: AttrSums): AttrSums {
  const sums = { ...attrs };
  CalculateUtils.calculateAttrValue(sums);
  const names = PlayValuesLO.getMulti(['moduleId', 'type'], [AttributeMgr.COMMON_ATTR_TYPE, AttrType.BASE]);
  return Object.fromEntries(names.map(({ id }) => [id, sums[id] ?? 0]));
}

function add(sums: AttrSums, attrs: ConfigDict<number> | undefined): void {
  attrs?.forEach((type, value) => {
    sums[type] = (sums[type] ?? 0) + value;
  });
}
