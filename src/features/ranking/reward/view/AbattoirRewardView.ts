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
    timeTF: countdown('$1后结算', { w: 560, color: Look.jade, endedText: '结算中' }),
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
    this.countDown(data, uiId);
  }

  onHideView(): void {
    this.timeTF.stop();
    this.timer.clear(this, this.countDown);
  }

  private countDown(data: BaseRankRewardData, uiId: string): void {
    this.timeTF.set(data.getEndTime(uiId), () => this.timer.once(SETTLING_MS, this, this.countDown, [data, uiId]));
  }
}
