import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import type { CostSO } from '#model/reward/CostSO';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { fitView } from '#ui/layout/bind';
import { EquipmentCostItem } from './EquipmentCostItem';

const ICON_SIZE = 40;

/** A material: as the price of a wash, or as what a decomposition yields of it. */
@component('EquipmentCurrencyItem')
export class EquipmentCurrencyItem extends EquipmentCostItem {
  setYield(material: CostSO | undefined, rewards: readonly RewardRecord[]): void {
    const reward = rewards.find(({ type, code }) => type === material?.type && code === material.code);
    this.iconImg.skin = material?.parser?.getShowImg(ICON_SIZE, ICON_SIZE) ?? '';
    this.label.text = StringUtil.num2Wan(reward?.amount ?? 0);
    this.totalLabel.visible = false;
    fitView(this.node);
  }
}
