import type { TabView } from '#ui/frames/TabContent';
import type { SubKey } from '../records';
import { BaseRankRewardData, type RankRewardRow } from './BaseRankRewardData';

export interface RewardTab {
  uiId: string;
  rows: readonly RankRewardRow[];
  /** When the rewards are paid, with markup. */
  bottomDesc?: string;
  view?: new () => TabView;
  /** The sub key of the own rank. */
  sub?: SubKey;
}

/** Reward data that a list of tabs says all about. The list is asked for anew whenever the window opens. */
export class TableRewardData extends BaseRankRewardData {
  private tabs = new Map<string, RewardTab>();

  constructor(
    rankType: string,
    private readonly readTabs: () => readonly RewardTab[],
  ) {
    super(rankType);
  }

  override onInject(): void {
    this.tabs = new Map(this.readTabs().map((tab) => [tab.uiId, tab]));
    for (const { uiId, rows } of this.tabs.values()) this.inject(uiId, rows);
  }

  override getTemplate(uiId: string): new () => TabView {
    return this.tabs.get(uiId)?.view ?? super.getTemplate(uiId);
  }

  override getBottomDesc(uiId: string): string {
    return this.tabs.get(uiId)?.bottomDesc ?? super.getBottomDesc(uiId);
  }

  override getRankParams(uiId: string): SubKey {
    return this.tabs.get(uiId)?.sub;
  }
}
