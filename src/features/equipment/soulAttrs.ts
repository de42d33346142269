import { App } from '#framework/App';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { EquipmentLevelConfigLO } from '#tables/gear/EquipmentLevelConfigLO';
import { EquipmentRefineMgr } from './EquipmentRefineMgr';
import type { EquipmentVoData } from './EquipmentVoData';

/**
 * The one base attribute of a soul, worn or not: the rates of its level and of its slot's refine are added to
 * the value, not multiplied. With `isMax` both are the highest.
 */
export function equipmentBaseAtrr(soul: EquipmentVoData, isMax = false): AttrValue[] {
  const [first] = AttributeMgr.ins.mergeFixedValues(soul.lo?.fixedValues ?? []);
  const refine = EquipmentRefineMgr.ins;
  const level = isMax ? refine.levelMaxLo : EquipmentLevelConfigLO.get(soul.lv);
  const stage = isMax ? refine.slotMaxLevelLo : refine.curSlotLo(soul.type);
  const added = Number((level?.baseAttrRate ?? 0).toFixed(4)) + (stage?.baseAttrRate ?? 0);
  return first ? [{ type: first.type, value: first.value + added }] : [];
}

/** The least and the most that an attribute can be in the random entry at that index. */
export function equipmentRandomMinAndMaxAtrr(soul: EquipmentVoData, index: number, attrName: string): AttrValue[] {
  const depot = soul.attrDepLosByIndex(index).find((row) => row.attrName === attrName);
  const ofLevel = EquipmentLevelConfigLO.get(soul.lv)?.randomAttrRates ?? 0;
  const rates = soul.qualityLo?.randomAttrRates ?? [];
  if (rates.length === 0) App.log.warn(`请检查器魂品质表${soul.quality}是否正确`);
  return rates.map((rate) => ({ type: depot?.attrName ?? '未知', value: (depot?.value ?? 0) * rate * ofLevel }));
}

/** The skill that a `skillTag2Lv` names: a JSON object with one key, the tag, whose value is the level. */
export function skillOf(skillTag2Lv: string | undefined) {
  const [tagAndLevel] = skillTag2Lv ? Object.entries<number>(JSON.parse(skillTag2Lv)) : [];
  return tagAndLevel && moduleSkill(...tagAndLevel);
}
