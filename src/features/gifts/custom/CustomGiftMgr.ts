import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { CustomGiftConfigLO } from '#tables/gifts/CustomGiftConfigLO';
import type { CustomGiftInfo } from '../records';
import { CustomGiftData } from './CustomGiftData';
import type { CustomGiftParser } from './CustomGiftParser';

/** The packs of one activity; saves their picks and buys them. */
export class CustomGiftMgr {
  private readonly gifts: readonly CustomGiftData[];

  constructor(private readonly parser: CustomGiftParser) {
    this.gifts = CustomGiftConfigLO.getMulti(['activityId'], [parser.activityId]).map(
      (row) => new CustomGiftData(this, row),
    );
  }

  getGifts(): readonly CustomGiftData[] {
    return this.gifts;
  }

  getFreeGifts(): CustomGiftData[] {
    return this.gifts.filter(({ isFree }) => isFree);
  }

  getGift(packId: Id): CustomGiftData | undefined {
    return this.gifts.find(({ id }) => `${id}` === `${packId}`);
  }

  getVoById(packId: Id): CustomGiftInfo | undefined {
    return Object.values(this.parser.content.giftInfos ?? {}).find(({ id }) => `${id}` === `${packId}`);
  }

  save(pack: CustomGiftData, onSaved: () => void): void {
    if (!pack.hasAllPicks) App.tips.toast('请选择奖励');
    else ActivityNetCmd.ins.operate(this.parser.activityId, pack.id, JSON.stringify(pack.getChoiceIds()), onSaved);
  }

  buy(pack: CustomGiftData): void {
    const { activityId } = this.parser;
    if (pack.remainCount === 0) App.tips.toast('已售罄');
    else if (!pack.hasAllPicks) App.tips.toast('请选择奖励');
    else if (pack.isFree) ActivityNetCmd.ins.buyGoods(activityId, pack.id, 1, pack.id, pack.id);
    else ActivityNetCmd.ins.order(activityId, pack.id, 1, pack.chargeId, JSON.stringify(pack.getChoiceIds()));
  }
}
