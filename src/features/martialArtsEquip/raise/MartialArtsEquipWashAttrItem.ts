// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsEquipUpStageAttrItem } from './MartialArtsEquipUpStageAttrItem';

/** An extra attribute before or after a wash, or a blank place. */
@component('MartialArtsEquipWashAttrItem')
export class MartialArtsEquipWashAttrItem extends MartialArtsEquipUpStageAttrItem {
  override onInit(): void {
    this.emptyTF.text = '暂无属性';
  }
}
