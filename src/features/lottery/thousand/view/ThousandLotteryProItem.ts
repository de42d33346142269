import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, label } from '#ui/layout/pieces';
import type { Stage, ThousandLotteryTaskModel } from '../ThousandLotteryTaskModel';

const ThousandLotteryProItemH = bind(
  CBaseView,
  {
    proImg: image('', { x: 0, y: 0, w: 44, h: 44 }),
    taskTF: label('', { x: 0, y: -44, w: 120 }),
  },
  { w: 120, h: 48 },
);

/** A milestone on the bar of the thousand draws. */
@component('ThousandLotteryProItem')
export class ThousandLotteryProItem extends ThousandLotteryProItemH {
  setData(model: ThousandLotteryTaskModel, stage: Stage | undefined): void {
    this.visible = !!stage;
    if (!stage) return;
    const isReached = model.taskState(stage);
    this.taskTF.text = model.getTaskName(stage);
    this.taskTF.fontColor = isReached ? '#E1DAA5' : '#BABABA';
    this.proImg.skin = isReached ? 'img_lxqc_jdtdc' : 'img_lxqc_jdtdc02';
  }
}
