import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CostSOs } from '#model/reward/CostSOs';
import { PlantOrderQualityConfigLO } from '#tables/home/PlantOrderQualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, image, label, repeat } from '#ui/layout/pieces';
import { PlantNetCmd } from '../PlantNetCmd';
import type { PlantOrderInfo } from '../records';

const MOST_ASKED = 2;
const CELL_SCALE = 0.8;

const PlantOrderItemH = bind(
  CBaseView,
  {
    nameTF: label('', { x: -264, y: 72, align: 'left' }),
    costBox: repeat(() => RewardCell, { flow: 'row', x: -160, y: -20, w: 200, gap: 8, justify: 'start' }),
    arrowImg: image('icon_arrow_right', { x: -32, y: -20, w: 40, h: 40 }),
    rewardBox: repeat(() => RewardCell, { flow: 'row', x: 108, y: -20, w: 200, gap: 8, justify: 'start' }),
    submitBtn: button('交付', { x: 208, y: 56, w: 136, h: 72, size: 24 }),
    doneTF: label('已交付', { x: 212, y: 56 }),
  },
  { frame: 'card', w: 576, h: 208 },
);

/** A visitor who asks for fruits: what he wants, and what he gives for them. */
@component('PlantOrderItem')
export class PlantOrderItem extends PlantOrderItemH {
  setData(order: PlantOrderInfo): void {
    const costs = new CostSOs(order.costItem);
    this.nameTF.text = PlantOrderQualityConfigLO.get(order.quality)?.name ?? '未知订单';
    this.costBox.show(costs.list.slice(0, MOST_ASKED), (cell, cost) => {
      cell.scaleXY(CELL_SCALE, CELL_SCALE).setData(cost.parser);
      cell.setAsked(cost.amount);
    });
    this.rewardBox.show(order.rewards, (cell, reward) => cell.scaleXY(CELL_SCALE, CELL_SCALE).setData(reward));
    this.submitBtn.visible = !order.finish;
    this.doneTF.visible = !!order.finish;
    this.setTap(() => costs.isEnough(true) && PlantNetCmd.ins.commitOrder(order), this.submitBtn);
  }
}
