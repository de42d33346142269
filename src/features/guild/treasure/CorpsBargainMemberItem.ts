import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { age, label } from '#ui/layout/pieces';
import type { Bargain } from './records';

const CorpsBargainMemberItemH = bind(
  CBaseView,
  {
    nameTF: label('', { x: -256, y: 0, w: 240, align: 'left' }),
    cutTF: label('', { x: 40, y: 0, w: 144, color: Look.jade }),
    timeTF: age({ x: 256, y: 0, w: 128, align: 'right', size: TypeSize.small, color: Look.fadedInk }),
  },
  { w: 560, h: 44 },
);

/** What a member has cut off the treasure's price. */
@component('CorpsBargainMemberItem')
export class CorpsBargainMemberItem extends CorpsBargainMemberItemH {
  setData({ name, bargainPrice, time }: Bargain): void {
    this.nameTF.text = name;
    this.cutTF.text = `-${bargainPrice}`;
    this.timeTF.set(time);
  }
}
