import { component } from '#engine/scene/ClassRegistry';
import { NamedTextTips } from '#ui/tips/NamedTextTips';

/** What a guild has more of, as markup. */
@component('BonusTips')
export class BonusTips extends NamedTextTips {
  setData(name: string, bonuses: string): void {
    this.show(name, bonuses);
  }
}
