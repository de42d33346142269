import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsUpgradAttrItem } from './MartialArtsUpgradAttrItem';

/** An attribute as a bonus, with a plus sign. */
@component('MartialArtsZhaoshiAttrItem')
export class MartialArtsZhaoshiAttrItem extends MartialArtsUpgradAttrItem {
  override setData(name: string, value: string): void {
    super.setData(name, `+${value}`);
  }
}
