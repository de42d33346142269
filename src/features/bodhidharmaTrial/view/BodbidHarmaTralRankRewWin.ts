import { component } from '#engine/scene/ClassRegistry';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { RankPages } from '#features/ranking/view/RankPages';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, list, title, view } from '#ui/layout/pieces';
import { BodbidHarmaTralRankRewItem, BodbidHarmaTralRankRewSelfRewardView } from './BodbidHarmaTralRankRewItem';

const BodbidHarmaTralRankRewWinH = bind(CBaseWin, {
  titleTF: title('闯阵群英'),
  descTF: label('名次越高，奖励越厚', { size: TypeSize.small, color: Look.fadedInk }),
  rankRewardList: list(() => BodbidHarmaTralRankRewItem, { h: 760, gap: 4, empty: '榜上尚有空位，静候少侠' }),
  selfView: view(() => BodbidHarmaTralRankRewSelfRewardView),
});

/** The players who have come furthest in the trial, and what each place earns. */
@component('BodbidHarmaTralRankRewWin')
export class BodbidHarmaTralRankRewWin extends BodbidHarmaTralRankRewWinH {
  declare private pages: RankPages;

  override onInit(): void {
    this.pages = new RankPages(this.rankRewardList, (data) => {
      this.rankRewardList.array = data.getRanks();
      this.selfView.visible = true;
      this.selfView.setData(data.getMyRank());
    });
  }

  override regView(): void {
    followPlaces(this, () => void this.pages.again());
  }

  override onShow(): void {
    this.selfView.visible = false;
    this.pages.show(RankingMgr.ins.getRankData(RankType.DHARMA));
  }

  override onHide(): void {
    this.pages.stop();
  }
}
