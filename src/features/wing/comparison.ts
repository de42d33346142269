import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { WingLvUpConfigLO } from '#tables/wing/WingLvUpConfigLO';
import { WingStageUpLvConfigLO } from '#tables/wing/WingStageUpLvConfigLO';
import type { WingModule } from './WingModule';
import { WingState } from './WingState';

/** An attribute now and after the next upgrade, as texts. */
export interface Comparison {
  attrName: string;
  curAttr: string;
  nextAttr: string;
}

/** Each attribute of the level with the stage's part of it. The stage's list begins with an attribute of its own. */
export function comparisonOf(wing: WingModule): Comparison[] {
  const { levelLo, stageLo } = wing;
  const nextLevel = WingLvUpConfigLO.get(wing.getCurLevel() + 1) ?? levelLo;
  const isStageDue = wing.checkState() === WingState.STAGE_UP;
  const nextStage = isStageDue ? WingStageUpLvConfigLO.get(wing.getCurStage() + 1) : stageLo;
  return (levelLo?.attributesByLevel ?? []).map((attr, index) => {
    const [attrName = '', curAttr = ''] = textsOf(attr, stageLo?.attributesByStage?.[index + 1]);
    const [, nextAttr = ''] = textsOf(nextLevel?.attributesByLevel?.[index], nextStage?.attributesByStage?.[index + 1]);
    return { attrName, curAttr, nextAttr };
  });
}

function textsOf(...attrs: (AttrValue | undefined)[]): string[] {
  return AttributeMgr.getAlterTrans(AttributeMgr.ins.mergeFixedValues(attrs.flatMap((attr) => attr ?? []))[0]);
}
