import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { DateUtil } from '#framework/time/DateUtil';
import { UiId } from '#framework/UiId';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { LayerType } from '#ui/layers/LayerType';
import { SeekWayModule } from '../SeekWayModule';
import { seasonSpan } from '../seasonSpan';
import { SeekwayTipViewH } from './SeekwayTipView.h';

/** Tells of a season that has begun, and leads there. */
@component('SeekwayTipView')
export class SeekwayTipView extends SeekwayTipViewH {
  /** Opens in its turn, between all else that pops up. */
  static openQueued(): void {
    if (!SeekwayTipView.showing()) RewardShowModule.Open(SeekwayTipView, false, null, LayerType.UI_UP);
  }

  override onShow(): void {
    const { realStartTime, realEndTime, endTime } = SeekWayModule.ins;
    this.banner.show({ title: '共问大道', slogan: '积分争先，巅峰夺魁', color: 'blue', emblem: 'mountain-road' });
    this.timeTF.text = seasonSpan(realStartTime, realEndTime);
    this.timerTF.format = (left) => DateUtil.chineseCountDown2(left, false);
    this.timerTF.set(endTime, () => this.closeSelf());
    this.addClick(this.goBtn, () => {
      MainUIMgr.ins.openFun(UiId.SEEK_WAY);
      this.closeSelf();
    });
  }
}
