import { LeafRegistry } from '../core/LeafRegistry';
import type { SelectRow } from '../data/rows';
import type { SHBattleScene } from '../scene/SHBattleScene';
import type { SHUnit } from '../unit/SHUnit';

/** Picks units: from those that the selector before it has found, or, when it is the first, from the scene. */
export abstract class SHSelector {
  owner!: SHUnit;
  battleScene!: SHBattleScene;

  init(owner: SHUnit, row: SelectRow): void {
    this.owner = owner;
    this.battleScene = owner.battleScene;
    this.onInit(row.content);
  }

  /** Reads the row's parameters. */
  onInit(_content: string): void {}

  /** The result may be a list that the next call reuses. */
  abstract exec(units: readonly SHUnit[] | null): readonly SHUnit[];
}

export const selectors = new LeafRegistry<new () => SHSelector>('selector');
