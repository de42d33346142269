import { App } from '#framework/App';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { TabView } from '#ui/frames/TabContent';
import { RankingModule } from '../RankingModule';
import type { RankEntry, SubKey } from '../records';
import { RankTitleData } from './RankTitleData';
import { CommonRankRewardTemplateView } from './view/CommonRankRewardTemplateView';

/** A row of a reward table: its band reaches to the next row's rank. */
export interface RankRewardRow {
  rank: number;
  /** Stands in place of the ranks: "八强". The first three have medals all the same. */
  name?: string;
  rewards?: { readonly list: readonly RewardRecord[] } | undefined;
}

/** What the places of one ranking earn: bands of ranks, in one or more tabs that are named by UI ids. */
export abstract class BaseRankRewardData {
  /** The own rank is worded by `setSelfRankCustomDesc`. */
  useCustom = false;
  /** Stands before the own rank. */
  readonly ownCaption: string = '我的排名：';
  /** What a tab with a countdown says before and after the end; "$1" is the time left. */
  readonly countdown = { running: '$1后结算', ended: '结算中' };
  /** The bands of each tab, in the order in which the tabs were first filled. */
  private readonly rewardMap = new Map<string, RankTitleData[]>();

  constructor(readonly rankType: string) {}

  /** Fills the tabs with `inject`. It runs at every entry into the game, and whenever the reward window opens. */
  abstract onInject(): void;

  /** The rows are in the order of their ranks. One without rewards only ends the band before it. */
  inject(uiId: string, rows: readonly RankRewardRow[]): void {
    const bands = rows.flatMap(({ rank, rewards, name }, index) => {
      if (!rewards?.list.length) return [];
      const band = new RankTitleData(rank, rewards.list, name);
      const next = rows[index + 1];
      if (next) band.toRank = next.rank - 1;
      return band;
    });
    this.rewardMap.set(uiId, bands);
  }

  getRewardTypes(): string[] {
    return [...this.rewardMap.keys()];
  }

  getRewardDataByType(uiId: string): readonly RankTitleData[] | undefined {
    return this.rewardMap.get(uiId);
  }

  /** The view of a tab; its `onUpdate` gets this object and the UI id. */
  getTemplate(_uiId: string): new () => TabView {
    return CommonRankRewardTemplateView;
  }

  getBottomDesc(_uiId: string): string {
    return '<color=#5D6779>奖励于当天<color=#2a9315>23：00</color>通过邮件发放</color>';
  }

  /** The sub key under which a tab's own rank is read. */
  getRankParams(_uiId: string): SubKey {
    return undefined;
  }

  /** Asks the server. The promise doesn't settle while the request is refused. */
  async getSelfRanking(sub?: SubKey): Promise<RankEntry | undefined> {
    if (!this.rankType) {
      App.log.warn('排行奖励类型未设置');
      return undefined;
    }
    await RankingModule.ins.getRankingPromise(this.rankType, 1, sub);
    return RankingModule.ins.getAskerInfo(this.rankType, sub);
  }

  getSelfReward(uiId: string, rank: number): readonly RewardRecord[] {
    return (rank > 0 && this.rewardMap.get(uiId)?.find((band) => band.contains(rank))?.rewards) || [];
  }

  setSelfRankCustomDesc(rank: number, _uiId: string): string {
    return `${this.ownCaption}${rank}`;
  }

  /** What a tab with a countdown waits for. At 0 there is nothing to wait for, and it shows none. */
  getEndTime(uiId: string): number {
    return uiId === UiId.ABATTOIR_DAILY ? this.getEndDayTime() : this.getEndWeekTime();
  }

  getEndDayTime(): number {
    return new Date(TimerMgr.time).setHours(23, 59, 59, 999);
  }

  /** The end of Sunday. */
  getEndWeekTime(): number {
    const end = new Date(TimerMgr.time);
    end.setDate(end.getDate() + ((7 - end.getDay()) % 7));
    return end.setHours(23, 59, 59, 999);
  }
}
