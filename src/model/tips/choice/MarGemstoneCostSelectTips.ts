import { component } from '#engine/scene/ClassRegistry';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { lateModel } from '../../lateModel';
import { ChoiceTips } from './ChoiceTips';
import type { GemstoneKind, GemstoneLevel } from './gemstones';
import { MarGemstoneCostSelectItem } from './MarGemstoneCostSelectItem';

/** What is to be composed, and the gemstones chosen for it by their types. */
export interface GemstoneSelection {
  readonly baseId: number;
  readonly level: number;
  readonly selectCost: Map<string, number>;
}

interface GemstoneCosts {
  doubleAttrGemstoneCosts(target: GemstoneLevel, type: string, chosen: ReadonlyMap<string, number>): readonly number[];
}

/** The gemstones that can go into one with two attributes. */
@component('MarGemstoneCostSelectTips')
export class MarGemstoneCostSelectTips extends ChoiceTips {
  setData(selection: GemstoneSelection, cost: GemstoneKind, onChange: () => void): void {
    const { baseId, level, selectCost } = selection;
    const target = GemstoneLevelConfigLO.getMultiOne(['baseId', 'level'], [baseId, level]);
    const costs = lateModel<GemstoneCosts>('GemstoneCompsiteMgr');
    const ids = (target && costs?.doubleAttrGemstoneCosts(target, cost.type, selectCost)) ?? [];
    this.showChoices(MarGemstoneCostSelectItem, ids, (row) => row.setData(selection, cost, onChange));
  }
}
