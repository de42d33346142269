import { component } from '#engine/scene/ClassRegistry';
import type { GemPair } from '../compose/GemstoneCompsiteMgr';
import { GemChoiceRow } from './GemChoiceRow';

/** A tap makes the stack the choice for its type, or takes back the choice that the type has. */
@component('MarGemstoneCostSelectItem')
export class MarGemstoneCostSelectItem extends GemChoiceRow {
  private chosen: GemPair | undefined;
  private onChange: (() => void) | undefined;

  setData(chosen: GemPair, onChange: () => void): void {
    this.chosen = chosen;
    this.onChange = onChange;
    this.showStack();
    this.selectImg.visible = chosen.get(this.dataSource.gemstoneType) === this.dataSource.onlyId;
  }

  protected override choose(): void {
    const { gemstoneType, onlyId } = this.dataSource;
    if (!this.chosen?.delete(gemstoneType)) this.chosen?.set(gemstoneType, onlyId);
    this.onChange?.();
  }
}
