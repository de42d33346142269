import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { TigerMachineParser } from '../TigerMachineParser';

const TigerMachineLotteryCostH = bind(
  CBaseView,
  {
    plateImg: image(LookPicture.plate, { w: 128, h: 48, stretch: true }),
    icomImg: image('', { x: -32, y: 0, w: 40, h: 40 }),
    costTF: label('', { x: 24, y: 0, w: 64 }),
  },
  { flow: 'stack', w: 128, h: 48 },
);

/** The price of one draw, red while it can't be paid. */
@component('TigerMachineLotteryCost')
export class TigerMachineLotteryCost extends TigerMachineLotteryCostH {
  setData({ activityConfigLo }: TigerMachineParser): void {
    const cost = activityConfigLo?.costItems?.item1st;
    if (!cost?.parser) return;
    this.icomImg.skin = cost.parser.getShowImg(40, 40);
    this.costTF.text = `${cost.amount}`;
    this.costTF.fontColor = cost.isEnough() ? '#FFFDEF' : '#D45151';
  }
}
