import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { repeat, title } from '#ui/layout/pieces';
import { RankingMgr } from '../RankingMgr';
import { RankingModule } from '../RankingModule';
import { RankingMsg } from '../RankingMsg';
import { isRankType } from '../RankType';
import type { RankEntry } from '../records';
import { RankItem } from './RankItem';
import { RankingWin } from './RankingWin';

const RankListViewH = bind(
  CBaseView,
  {
    titleTF: title('排行榜', { size: 28, color: Look.gold }),
    itemBox: repeat(() => RankItem, { gap: 0, w: 288, grow: true, justify: 'start' }),
  },
  { frame: 'tips', pad: [12, 16, 16, 16], gap: 0, w: 320, h: 176 },
);

/** The best few of a ranking, for a feature's own screen. A tap opens the whole. */
@component('RankListView')
export class RankListView extends RankListViewH {
  /** The first is shown; the window has a tab for each. */
  rankTypes: readonly string[] = [];
  /** Each line beyond the third needs 36 more of height. */
  count = 3;
  isAutoUpdate = false;
  /** In milliseconds. */
  updateInterval = 30_000;

  override regView(): void {
    this.regViewFun(RankingModule.ins, RankingMsg.UPDATE_RANKING_LIST, this.showStored);
    followReconnection(this, this.request);
  }

  override onShow(): void {
    this.addClick(this, this.openWindow);
    if (!isRankType(this.shownType)) {
      App.log.error('UI没有填写排行类型');
      return;
    }
    this.request();
    if (this.isAutoUpdate) this.timer.loop(this.updateInterval, this, this.request);
  }

  setData(entries: readonly RankEntry[]): void {
    const places = Array.from({ length: this.count }, (_, index) => index);
    const picture = this.getCostPicture();
    this.itemBox.show(places, (item, _place, index) => item.setData(entries[index], picture));
  }

  protected getCostPicture(): string {
    return '';
  }

  private get shownType(): string {
    return this.rankTypes[0] ?? '';
  }

  /** The model's event draws the reply. */
  private request(): void {
    if (isRankType(this.shownType)) RankingModule.ins.getRanking(this.shownType, 1);
  }

  private showStored(): void {
    this.setData(RankingModule.ins.getRankingTopX(this.shownType, this.count));
  }

  private openWindow(): void {
    const datas = RankingMgr.ins.getRankDatas(this.rankTypes);
    if (datas.length > 0) RankingWin.openUI(datas);
    else App.log.error('没有排行榜数据');
  }
}
