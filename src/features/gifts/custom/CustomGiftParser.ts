import { ActivityModule } from '#features/activity/ActivityModule';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { Id } from '#framework/requests/Commands';
import { UiId } from '#framework/UiId';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import type { CustomGiftContent, CustomGiftInfo, GiftBought, GiftCharge } from '../records';
import { CustomGiftMgr } from './CustomGiftMgr';

/** Packs whose content the player partly picks. */
export class CustomGiftParser extends BaseActivityParser<CustomGiftContent> {
  private packs: CustomGiftMgr | undefined;

  /** The first activity that is open. */
  static get current(): CustomGiftParser | undefined {
    const held = ActivityModule.ins.getActivitiesByClientType(UiId.CUSTOM_GIFT);
    return held.filter((each) => each instanceof CustomGiftParser).find((each) => each.isOpen());
  }

  /** Stays the same over every new content, so that picks that aren't saved yet are kept. */
  get manager(): CustomGiftMgr {
    this.packs ??= new CustomGiftMgr(this);
    return this.packs;
  }

  override upDateRed(): boolean {
    return this.setRed(this.isOpen() && this.manager.getFreeGifts().some(({ canBuy }) => canBuy));
  }

  override updateActivityOperate(_reply: unknown, packId: Id, picks: string): void {
    this.infoOf(packId).choiceRewardIds = JSON.parse(picks);
    this.upDateRed();
  }

  override updateActivityBuyGoods({ rewards }: GiftBought, [packId]: [Id]): void {
    this.receive(packId, rewards);
  }

  override updateActivityBuyChargeGood({ businessConfigIds, rewardResult }: GiftCharge): void {
    this.receive(businessConfigIds, rewardResult);
  }

  override zeroUpdate(): void {
    for (const pack of this.manager.getFreeGifts()) {
      Object.assign(this.infoOf(pack.id), { buyTimes: 0, choiceRewardIds: [] });
      pack.clearChoice();
    }
    this.upDateRed();
  }

  private receive(packId: Id, rewards: RewardRecord[] | undefined): void {
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    const info = this.infoOf(packId);
    // The server may leave the number out of a record that came with saved picks alone.
    info.buyTimes = (info.buyTimes ?? 0) + 1;
    this.upDateRed();
  }

  /** A pack that has no record gets one. */
  private infoOf(packId: Id): CustomGiftInfo {
    const known = this.manager.getVoById(packId);
    if (known) return known;
    const info = { id: packId, buyTimes: 0 };
    this.content.giftInfos = { ...this.content.giftInfos, [packId]: info };
    return info;
  }
}
