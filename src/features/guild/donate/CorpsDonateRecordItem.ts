import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { age, label } from '#ui/layout/pieces';

const CorpsDonateRecordItemH = bind(
  CBaseView,
  {
    nameTF: label('', { x: -264, y: 0, w: 376, align: 'left', size: TypeSize.small }),
    timeTF: age({ x: 264, y: 0, w: 136, align: 'right', size: TypeSize.small, color: Look.fadedInk }),
  },
  { w: 560, h: 36 },
);

/** A member who has given something today. */
@component('CorpsDonateRecordItem')
export class CorpsDonateRecordItem extends CorpsDonateRecordItemH {
  setData({ text, time }: { text: string; time: number }): void {
    this.nameTF.text = text;
    this.timeTF.set(time);
  }
}
