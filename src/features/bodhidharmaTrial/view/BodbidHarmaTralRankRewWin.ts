import { component } from '#engine/scene/ClassRegistry';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, list, title, view } from '#ui/layout/pieces';
import { DharmaOwnRankLine, DharmaRankLine } from './DharmaRankLine';

const BodbidHarmaTralRankRewWinH = bind(CBaseWin, {
  titleTF: title('闯阵群英'),
  descTF: label('每日子时按名次发放奖励', { size: TypeSize.small, color: Look.fadedInk }),
  rankRewardList: list(() => DharmaRankLine, { h: 800, gap: 4, empty: '榜上尚有空位，静候大侠' }),
  selfView: view(() => DharmaOwnRankLine),
});

/** Who has come furthest in the trial, and what each place earns. */
@component('BodbidHarmaTralRankRewWin')
export class BodbidHarmaTralRankRewWin extends BodbidHarmaTralRankRewWinH {
  /** Counts what has been shown: a reply for an earlier showing is dropped. */
  private turn = 0;

  override onInit(): void {
    this.rankRewardList.loadHandler = (page) => void this.load(page);
  }

  /** The reply may have been lost with the line. */
  override regView(): void {
    followReconnection(this, () => {
      if (this.selfView.visible) this.rankRewardList.loadAgain();
      else void this.load(1);
    });
  }

  override onShow(): void {
    this.turn++;
    this.rankRewardList.clearLoader();
    this.rankRewardList.clear();
    this.selfView.visible = false;
    void this.load(1);
  }

  private async load(page: number): Promise<void> {
    const { turn } = this;
    const data = RankingMgr.ins.getRankData(RankType.DHARMA);
    if (!data || (page > 1 && !data.hasMore())) return;
    await data.requestRanking(page);
    if (turn !== this.turn) return;
    this.rankRewardList.changeArray(data.getRanks());
    this.selfView.visible = true;
    this.selfView.setData(data.getMyRank());
  }
}
