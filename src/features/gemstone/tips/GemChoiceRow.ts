import { ChoiceRow } from '#model/tips/choice/ChoiceRow';
import type { GemstoneVoData } from '../model/GemstoneVoData';
import { gemReward } from '../model/gemRows';

/** A stack of which the player may put one gem into a recipe. */
export class GemChoiceRow extends ChoiceRow {
  declare dataSource: GemstoneVoData;

  protected showStack(): void {
    const { levelLo, residueCount } = this.dataSource;
    this.showThing(levelLo && gemReward(levelLo));
    this.hasNumTF.text = `拥有：${residueCount}`;
  }
}
