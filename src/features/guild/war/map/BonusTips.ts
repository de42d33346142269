import { component } from '#engine/scene/ClassRegistry';
import { NamedTextTips } from '#ui/tips/NamedTextTips';
import { bonusMarkup, type WarBonus } from '../warTexts';

/** What a guild has more of, a line for each. */
@component('BonusTips')
export class BonusTips extends NamedTextTips {
  setData(name: string, bonuses: readonly WarBonus[]): void {
    this.show(name, bonuses.map((bonus) => bonusMarkup([bonus], true)).join('<br/>'));
  }
}
