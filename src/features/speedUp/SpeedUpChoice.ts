import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import type { SpeedUp } from './speedUps';

const SpeedUpChoiceH = bind(
  CBaseView,
  {
    selectImg: image(LookPicture.selected, { x: 0, y: 16, w: 128, h: 128, stretch: true }),
    rewItem: view(() => RewardCell, { x: 0, y: 16 }),
    timeTF: label('', { x: 0, y: -68, size: TypeSize.small, color: Look.jade }),
  },
  { w: 136, h: 168 },
);

/** One of several items that shorten a wait. */
@component('SpeedUpChoice')
export class SpeedUpChoice extends SpeedUpChoiceH {
  /** A further tap on the chosen one tells what it is. */
  setData(item: SpeedUp, isChosen: boolean, onTap: () => void): void {
    this.rewItem.setData(item.cost.parser);
    this.rewItem.setAmount(item.cost.parser?.getTotalNum() ?? 0);
    this.rewItem.setClickHandler(isChosen ? null : onTap);
    this.timeTF.text = `${item.minutes}分钟`;
    this.selectImg.visible = isChosen;
  }
}
