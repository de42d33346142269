import { component } from '#engine/scene/ClassRegistry';
import { ChoiceTips } from '#model/tips/choice/ChoiceTips';
import { type GemPair, GemstoneCompsiteMgr } from '../compose/GemstoneCompsiteMgr';
import type { GemKind, GemLevel } from '../model/gemRows';
import { MarGemstoneCostSelectItem } from './MarGemstoneCostSelectItem';

/** What is to be composed, and the gems chosen for it. */
export interface GemstoneSelection {
  readonly target: GemLevel;
  readonly selectCost: GemPair;
}

/** The gems of one kind that can go into one with two attributes. */
@component('MarGemstoneCostSelectTips')
export class MarGemstoneCostSelectTips extends ChoiceTips {
  protected override emptyHint = '没有等级合适的注解';

  setData(selection: GemstoneSelection, kind: GemKind, onChange: () => void): void {
    const stacks = GemstoneCompsiteMgr.ins.doubleAttrGemstoneCosts(selection.target, kind.type, selection.selectCost);
    this.showChoices(MarGemstoneCostSelectItem, stacks, (row) =>
      row.setData(selection.selectCost, () => {
        this.setData(selection, kind, onChange);
        onChange();
      }),
    );
  }
}
