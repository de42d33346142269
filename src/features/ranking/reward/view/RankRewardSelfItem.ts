import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { RankingMgr } from '../../RankingMgr';
import { UNRANKED } from '../../ranked';
import type { SubKey } from '../../records';
import { followPlaces } from '../../view/followPlaces';
import type { BaseRankRewardData } from '../BaseRankRewardData';

const RankRewardSelfItemH = bind(
  CBaseView,
  {
    bgImg: image('img_phb_self', { sidedAlign: 0, w: 560, h: 120, stretch: true }),
    rankTF: label('', { w: 208, color: Look.cinnabar }),
    rewardContentBox: view(() => RewardStrip, { w: 304 }),
    emptyTF: label('暂无奖励', { over: true, color: Look.fadedInk, visible: false }),
  },
  { flow: 'row', pad: 16, w: 560, h: 120 },
);

/** The own rank and what it would earn now. With `rankType` and `uiid` set in a layout it fills itself. */
@component('RankRewardSelfItem')
export class RankRewardSelfItem extends RankRewardSelfItemH {
  rankType = '';
  uiid = '';
  /** Counts the requests: only the last one's reply is shown. */
  private turn = 0;
  /** Asks again for what is shown. */
  private again: (() => unknown) | undefined;

  override regView(): void {
    followPlaces(this, () => this.again?.());
  }

  override onShow(): void {
    if (this.rankType) void this.setData(this.rankType);
  }

  override onHide(): void {
    this.turn++;
    this.again = undefined;
  }

  async setData(key: string, uiId = this.uiid): Promise<void> {
    const data = RankingMgr.ins.getData(key);
    if (!data) {
      App.log.error(`没有注册${key}的奖励数据`);
      return;
    }
    this.rankTF.text = `${data.ownCaption}……`;
    this.rewardContentBox.visible = this.emptyTF.visible = false;
    await this.ask(data, uiId, data.getRankParams(uiId));
  }

  /** The sub key is kept for a repeated request: right after a reconnection its feature doesn't know it yet. */
  private async ask(data: BaseRankRewardData, uiId: string, sub: SubKey): Promise<void> {
    const turn = ++this.turn;
    this.again = () => this.ask(data, uiId, sub);
    const own = await data.getSelfRanking(sub);
    if (turn !== this.turn) return;
    const rank = Math.max(0, own?.rank ?? 0);
    const rewards = data.getSelfReward(uiId, rank);
    this.rankTF.text =
      rank && data.useCustom ? data.setSelfRankCustomDesc(rank, uiId) : `${data.ownCaption}${rank || UNRANKED}`;
    this.rewardContentBox.array = rewards;
    this.rewardContentBox.visible = rewards.length > 0;
    this.emptyTF.visible = rewards.length === 0;
  }
}
