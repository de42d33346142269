import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { RewardSO } from '#model/reward/RewardSO';
import type { TableRow } from '#tables/core/TableRow';
import type { NestGiftListConfigLO } from '#tables/gifts/NestGiftListConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { priceOf } from './CommonGiftParser';
import { NestGiftVoData } from './NestGiftVoData';

type GroupRow = TableRow<typeof NestGiftListConfigLO>;

function rankOf(record: NestGiftVoData): number {
  if (record.isBuyOver()) return 2;
  return record.getGiftStatus() === PurchaseState.FREE ? 0 : 1;
}

/** Gift activities that are shown together under one UI id. */
export class NestGiftActivityVoData {
  readonly uiid: string;
  private readonly records: readonly NestGiftVoData[];

  constructor({ uiid, activityIds = [] }: GroupRow) {
    this.uiid = uiid;
    this.records = activityIds.map((id) => new NestGiftVoData(id));
  }

  /** Called when activities have come or gone. */
  update(): void {
    for (const record of this.records) record.refreshGiftTime();
  }

  checkEnter(): boolean {
    return this.records.some((record) => record.isOpen());
  }

  getEndTime(): number {
    return Math.max(0, ...this.records.map(({ endTime }) => endTime));
  }

  /** The first thing in its dearest gift, sold out or not. */
  getBestReward(): RewardSO | undefined {
    const gifts = this.records.flatMap((record) => (record.isOpen() ? (record.parser?.giftLos() ?? []) : []));
    return gifts.sort((a, b) => priceOf(b) - priceOf(a))[0]?.rewards?.item1st;
  }

  /** The open ones: the free first, the sold out last. */
  getGiftList(): NestGiftVoData[] {
    return this.records.filter((record) => record.isOpen()).sort((a, b) => rankOf(a) - rankOf(b));
  }

  checkRedPoint(): boolean {
    if (!ConditionMgr.checkCondition(UiSettingLO.get(this.uiid)?.conditionID)) return false;
    // Every one is asked, since each also sets a red point of its own.
    return this.records.filter((record) => record.checkRedPoint()).length > 0;
  }
}
