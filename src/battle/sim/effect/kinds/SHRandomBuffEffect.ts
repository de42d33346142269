import { SHCastBuffEffect } from './SHCastBuffEffect';

/** "chance,buff,buff,…": adds one of the buffs. */
export class SHRandomBuffEffect extends SHCastBuffEffect {
  protected override choose(buffIds: readonly string[]): readonly string[] {
    return buffIds.length > 0 ? [this.battleScene.randomArray(buffIds)] : [];
  }
}
