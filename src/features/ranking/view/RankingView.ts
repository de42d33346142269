import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { followReconnection } from '#login/account/followReconnection';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { AchieveRankRedMgr } from '../AchieveRankRedMgr';
import type { BaseRankData } from '../BaseRankData';
import type { SubKey } from '../records';
import { RankingViewH, TAB_WIDTH, TABS_WIDTH } from './RankingView.h';
import { clearBoard, fillBoard } from './rankBoard';

/** The card whose ranking is shown; the window of its first achievements gets the same record. */
export interface AchieveOpening {
  baseId: number;
  /** The card's name. */
  title: string;
  isShowTab: boolean;
  rankType: string;
  model: { hasReward(baseId: number): boolean };
}

/** A ranking with its podium, a list that loads as it is scrolled, and the own place. */
@component('RankingView')
export class RankingView extends RankingViewH {
  private datas: readonly BaseRankData[] = [];
  private data: BaseRankData | undefined;
  private otherParam: SubKey;
  private customData: AchieveOpening | undefined;
  /** Counts what has been shown: a reply for an earlier showing is dropped. */
  private turn = 0;

  override onInit(): void {
    this.tabList.selectHandler = (index) => void this.showRanking(this.datas[index]);
    this.rankList.loadHandler = (page) => void this.loadPage(page);
    this.rankList.renderHandler = (item) => this.data && item.setData(item.dataSource, this.data);
  }

  override regView(): void {
    this.regViewFun(AchieveRankRedMgr.ins, AchieveRankRedMgr.ACH_RED_UPDATE, this.showRed);
    followReconnection(this, this.askAgain);
  }

  override onShow(): void {
    this.addClick(this.achBtn, () => MainUIMgr.ins.openFun(UiId.FIRST_RANK_TASK, [this.customData]));
  }

  override onHide(): void {
    this.turn++;
  }

  /** As the tab of a frame. */
  onUpdate(data?: BaseRankData, otherParam?: SubKey): void {
    if (!data) return;
    this.otherParam = otherParam;
    this.tabList.visible = this.achBtn.visible = false;
    void this.showRanking(data);
  }

  /** With tabs of its own. All of them are read under the same sub key. */
  setTypes(datas: readonly BaseRankData[], otherParam?: SubKey, isAchieve = false, customData?: AchieveOpening): void {
    this.datas = datas;
    this.otherParam = otherParam;
    this.customData = isAchieve ? customData : undefined;
    this.achBtn.visible = isAchieve && !customData?.isShowTab;
    this.achTF.text = UiSettingLO.get(UiId.FIRST_RANK_TASK)?.title ?? '';
    this.tabList.visible = !this.achBtn.visible;
    this.tabList.w = Math.min(TABS_WIDTH, datas.length * TAB_WIDTH);
    this.tabList.array = datas.map(({ name }) => name);
    this.tabList.selectIndex = 0;
    this.showRed();
    void this.showRanking(datas[0]);
  }

  private async showRanking(data: BaseRankData | undefined): Promise<void> {
    if (!data) return;
    const turn = ++this.turn;
    this.data = data;
    this.rankList.clearLoader();
    clearBoard(this, data);
    this.rankList.scrollTo(0);
    await data.requestRanking(1, this.otherParam);
    if (turn !== this.turn) return;
    fillBoard(this, data, this.otherParam);
    this.selfView.setData(data, this.otherParam);
  }

  /** The reply may have been lost with the line. */
  private askAgain(): void {
    if (!this.selfView.visible) void this.showRanking(this.data);
  }

  private async loadPage(page: number): Promise<void> {
    const { data, turn } = this;
    if (!data?.hasMore(this.otherParam)) return;
    await data.requestRanking(page, this.otherParam);
    if (turn === this.turn) fillBoard(this, data, this.otherParam);
  }

  private showRed(): void {
    this.redImg.visible = this.customData?.model.hasReward(this.customData.baseId) ?? false;
  }
}
