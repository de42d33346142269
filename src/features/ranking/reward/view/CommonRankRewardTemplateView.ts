import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list, richText, view } from '#ui/layout/pieces';
import type { BaseRankRewardData } from '../BaseRankRewardData';
import { bandsOf } from './bandsOf';
import { RankRewardItem } from './RankRewardItem';
import { RankRewardSelfItem } from './RankRewardSelfItem';

const CommonRankRewardTemplateViewH = bind(
  CBaseView,
  {
    rankRewardList: list(() => RankRewardItem, { empty: '暂无排名奖励' }),
    selfView: view(() => RankRewardSelfItem),
    descHTML: richText('', { w: 560, h: 32, align: 'center', color: '#5D6779' }),
  },
  { w: 560, h: 850, gap: 8 },
);

/** One reward tab: the bands, what the own rank earns now, and when it is paid. */
@component('CommonRankRewardTemplateView')
export class CommonRankRewardTemplateView extends CommonRankRewardTemplateViewH {
  /** The next showing must not begin with the bands of this one. */
  override onHide(): void {
    this.rankRewardList.array = [];
  }

  onUpdate(data: BaseRankRewardData, uiId: string): void {
    const bands = bandsOf(data, uiId);
    this.rankRewardList.array = bands;
    this.selfView.visible = this.descHTML.visible = bands.length > 0;
    if (bands.length === 0) return;
    this.rankRewardList.scrollTo(0);
    this.descHTML.text = data.getBottomDesc(uiId);
    void this.selfView.setData(data.rankType, uiId);
  }
}
