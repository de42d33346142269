import type { RewardSO } from '#model/reward/RewardSO';
import type { TableRow } from '#tables/core/TableRow';
import type { CustomGiftConfigLO } from '#tables/gifts/CustomGiftConfigLO';
import type { CustomGiftInfo } from '../records';
import { CustomGiftChoice } from './CustomGiftChoice';
import type { CustomGiftMgr } from './CustomGiftMgr';

type PackRow = TableRow<typeof CustomGiftConfigLO>;

/** One pack with its picks. */
export class CustomGiftData {
  readonly groups: readonly CustomGiftChoice[];

  constructor(
    readonly mgr: CustomGiftMgr,
    readonly config: PackRow,
  ) {
    this.groups = config.choiceRewardIds?.map((group, place) => new CustomGiftChoice(this, group, place)) ?? [];
  }

  get id(): number {
    return this.config.id;
  }

  get chargeId(): number {
    return this.config.chargeGoodsId;
  }

  get isFree(): boolean {
    return !this.chargeId;
  }

  get vo(): CustomGiftInfo | undefined {
    return this.mgr.getVoById(this.id);
  }

  get remainCount(): number {
    return Math.max(0, this.config.astrictBuy - (this.vo?.buyTimes ?? 0));
  }

  get hasAllPicks(): boolean {
    return this.groups.every(({ choiceLO }) => choiceLO);
  }

  get canBuy(): boolean {
    return this.remainCount > 0 && this.hasAllPicks;
  }

  /** The groups, the last one first, and then the fixed rewards. */
  getViewRewards(): (CustomGiftChoice | RewardSO)[] {
    return [...[...this.groups].reverse(), ...(this.config.fixedReward?.list ?? [])];
  }

  getChoiceIds(): number[] {
    return this.groups.flatMap(({ choiceLO }) => choiceLO?.id ?? []);
  }

  clearChoice(): void {
    for (const group of this.groups) group.clearChoice();
  }
}
