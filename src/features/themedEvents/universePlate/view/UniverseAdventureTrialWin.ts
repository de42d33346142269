import { component } from '#engine/scene/ClassRegistry';
import type { ActivityTaskParser } from '#features/activity/tasks/ActivityTaskParser';
import { ActivityTaskWin } from '#features/activity/tasks/view/ActivityTaskWin';
import { StringUtil } from '#framework/StringUtil';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { countdown, label, row } from '#ui/layout/pieces';

const UniverseAdventureTrialWinH = bind(ActivityTaskWin, {
  stateBox: row(
    { w: 560, h: 40, gap: 16 },
    {
      dayTF: label('', { w: 120, align: 'left' }),
      rateTF: label('', { w: 160 }),
      timerTF: countdown('剩余$1', { w: 248, align: 'right', color: Look.fadedInk }),
    },
  ),
});

/** The tasks that earn draws on the plate. */
@component('UniverseAdventureTrialWin')
export class UniverseAdventureTrialWin extends UniverseAdventureTrialWinH {
  protected override showState(parser: ActivityTaskParser): void {
    const { model } = parser;
    this.dayTF.text = `第${StringUtil.getChineseNum(parser.getOpenDay())}天`;
    this.rateTF.text = `已完成：${model.moduleTaskProgress}/${model.los.length}`;
    this.timerTF.set(parser.endTime, () => this.closeSelf());
  }
}
