import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, redDot } from '#ui/layout/pieces';

export interface SevenDaysDay {
  day: number;
  isSelected: boolean;
  isLocked: boolean;
  isLit: boolean;
}

const SevenDaysBtnH = bind(
  CBaseView,
  {
    bgImg: image('', { w: 88, h: 88, stretch: true }),
    dayTF: label('', { x: 0, y: 14, size: TypeSize.title }),
    suoImg: image('lock', { x: 0, y: 14, w: 28, h: 32 }),
    dayDescTF: label('', { x: 0, y: -20, size: TypeSize.small }),
    redImg: redDot({ wtop: 0, wright: 0 }),
  },
  { flow: 'stack', w: 88, h: 88 },
);

/** One of the seven days. */
@component('SevenDaysBtn')
export class SevenDaysBtn extends SevenDaysBtnH {
  setData({ day, isSelected, isLocked, isLit }: SevenDaysDay): void {
    const color = isLocked ? Look.fadedInk : Look.ink;
    this.bgImg.skin = isSelected ? 'img_qrkh_tianshuliang' : 'img_qrkh_tianshuan';
    this.dayTF.text = isLocked ? '' : `${day}`;
    this.dayDescTF.text = `第${day}天`;
    this.dayTF.fontColor = this.dayDescTF.fontColor = isSelected ? Look.cinnabar : color;
    this.suoImg.visible = this.bgImg.gray = isLocked;
    this.redImg.visible = isLit;
  }
}
