import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { RewardSO } from '#model/reward/RewardSO';
import { LayerType } from '#ui/layers/LayerType';
import { DebugRewardWinH } from './DebugRewardWin.h';
import { type RewardTab, rewardTabs } from './rewardTabs';

/** Every reward of the game, to be had for nothing. */
@component('DebugRewardWin')
export class DebugRewardWin extends DebugRewardWinH {
  private _dataList: readonly RewardTab[] = [];
  private _selectTabIndex = 0;

  static override openUI(): void {
    DebugRewardWin.openOn(LayerType.MSG);
  }

  override onInit(): void {
    this._dataList = rewardTabs();
    this.rewardList.renderHandler = (row) => row.show();
    this.tabList.renderHandler = (tab, index) => tab.show(index === this._selectTabIndex);
    this.tabList.selectHandler = (index) => this.select(index);
  }

  override onShow(): void {
    this.addClick(this.seachBtn, this.search);
    this.select(0);
  }

  private select(index: number): void {
    this._selectTabIndex = index;
    this.tabList.array = this._dataList;
    this.rewardList.array = this._dataList[index]?.rewList;
    this.rewardList.scrollTo(0);
  }

  private search(): void {
    const { text } = this.seachInput;
    const code = Number.parseInt(text, 10);
    if (!text || code === 0) {
      this.select(this._selectTabIndex);
      return;
    }
    const isWanted = (reward: RewardSO) => (Number.isNaN(code) ? nameOf(reward).includes(text) : reward.code === code);
    this.rewardList.array = this._dataList.flatMap((tab) => tab.rewList.filter(isWanted));
    this.rewardList.scrollTo(0);
  }
}

function nameOf(reward: RewardSO): string {
  try {
    return reward.parser?.getName() ?? '';
  } catch (error) {
    App.log.error('读不到奖励名字', error);
    return '';
  }
}
