import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label, redDot } from '#ui/layout/pieces';
import { lockSign, showLock } from '#ui/widgets/lock';

export interface DayTab {
  day: number;
  isReached: boolean;
  isSelect: boolean;
  hasReward: boolean;
}

const SIZE = { w: 88, h: 72 };

const ThemeTaskDayTabH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, ...SIZE, stretch: true }),
    dayTF: label('', { x: 0, y: 0, w: 72 }),
    lockImg: lockSign(),
    redImg: redDot({ x: 30, y: 22 }),
  },
  SIZE,
);

/** One day of a theme's tasks. */
@component('ThemeTaskDayTab')
export class ThemeTaskDayTab extends ThemeTaskDayTabH {
  setData({ day, isReached, isSelect, hasReward }: DayTab): void {
    const reachedSkin = isSelect ? 'img_ztzm_xlrw_tsyq01' : 'img_ztzm_xlrw_tsyq02';
    this.bgImg.skin = isReached ? reachedSkin : 'img_ztzm_xlrw_tsyq03';
    this.dayTF.text = `第${day}天`;
    this.dayTF.fontColor = isSelect ? Look.cinnabar : Look.ink;
    showLock(this, !isReached);
    this.redImg.visible = hasReward;
  }
}
