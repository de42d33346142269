import { LeafRegistry } from '../core/LeafRegistry';
import type { SelectRow } from '../data/rows';
import type { SHBattleScene } from '../scene/SHBattleScene';
import type { SHUnit } from '../unit/SHUnit';

/** Selects units from the result of the previous selector, or from the scene if it is the first one. */
export abstract class SHSelector {
  owner!: SHUnit;
  battleScene!: SHBattleScene;

  init(owner: SHUnit, row: SelectRow): void {
    this.owner = owner;
    this.battleScene = owner.battleScene;
    this.onInit(row.content);
  }

  /** Parses the row's parameters. */
  onInit(_content: string): void {}

  /** The returned list may be reused by the next call. */
  abstract exec(units: readonly SHUnit[] | null): readonly SHUnit[];
}

export const selectors = new LeafRegistry<new () => SHSelector>('selector');
