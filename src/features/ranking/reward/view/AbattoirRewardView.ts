import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { countdown, list } from '#ui/layout/pieces';
import type { BaseRankRewardData } from '../BaseRankRewardData';
import { bandsOf } from './bandsOf';
import { RankRewardItem } from './RankRewardItem';

const AbattoirRewardViewH = bind(
  CBaseView,
  {
    list: list(() => RankRewardItem, { empty: '暂无排名奖励' }),
    timeTF: countdown('', { w: 560, color: Look.jade }),
  },
  { w: 560, h: 850 },
);

const SETTLING_MS = 60_000;

/** A reward tab that counts down to its payment, and then to the next. */
@component('AbattoirRewardView')
export class AbattoirRewardView extends AbattoirRewardViewH {
  onUpdate(data: BaseRankRewardData, uiId: string): void {
    this.list.array = bandsOf(data, uiId);
    this.list.scrollTo(0);
    this.timeTF.setTemplate(data.countdown.running);
    this.timeTF.endedText = data.countdown.ended;
    this.countDown(data, uiId);
  }

  onHideView(): void {
    this.timeTF.stop();
    this.timer.clear(this, this.countDown);
  }

  private countDown(data: BaseRankRewardData, uiId: string): void {
    const endTime = data.getEndTime(uiId);
    if (endTime) this.timeTF.set(endTime, () => this.timer.once(SETTLING_MS, this, this.countDown, [data, uiId]));
    else this.timeTF.stop();
  }
}
