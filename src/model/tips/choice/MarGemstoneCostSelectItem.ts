import { component } from '#engine/scene/ClassRegistry';
import { ChoiceRow } from './ChoiceRow';
import { type GemstoneKind, gemstoneOf } from './gemstones';
import type { GemstoneSelection } from './MarGemstoneCostSelectTips';

/** A tap puts the gemstone into the selection, or empties its place there. */
@component('MarGemstoneCostSelectItem')
export class MarGemstoneCostSelectItem extends ChoiceRow {
  /** The gemstone's own id. */
  declare dataSource: number;
  private selection: GemstoneSelection | undefined;
  private type = '';
  private onChange: (() => void) | undefined;

  setData(selection: GemstoneSelection, cost: GemstoneKind, onChange: () => void): void {
    this.selection = selection;
    this.type = cost.type;
    this.onChange = onChange;
    const gemstone = gemstoneOf(this.dataSource);
    this.visible = gemstone !== undefined;
    if (!gemstone) return;
    this.iconImg.skin = gemstone.iconImg;
    this.nameTF.text = `${gemstone.level}级${gemstone.name}`;
    this.hasNumTF.text = `拥有：${gemstone.residueCount}`;
    this.showSelected();
  }

  protected override choose(): void {
    const chosen = this.selection?.selectCost;
    if (!chosen?.delete(this.type)) chosen?.set(this.type, this.dataSource);
    this.showSelected();
    this.onChange?.();
  }

  private showSelected(): void {
    this.selectImg.visible = this.selection?.selectCost.get(this.type) === this.dataSource;
  }
}
