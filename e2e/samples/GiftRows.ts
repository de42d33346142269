import { GiftRow } from '#features/activity/gift/GiftRow';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { CostSO } from '#model/reward/CostSO';
import { RewardSOs } from '#model/reward/RewardSOs';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, createView } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import type { Sample } from '../Sample';

class GiftsWin extends bind(CBaseWin, { titleTF: title('江湖礼包'), giftList: list(() => GiftRow, { h: 840 }) }) {}

const GIFTS = [
  ['见面薄礼', PurchaseState.FREE],
  ['说书人的谢礼', PurchaseState.ADVERTISEMENT],
  ['游侠行囊', PurchaseState.COST],
  ['名侠珍藏', PurchaseState.CHARGE],
  ['掌门厚赠', PurchaseState.SOLD_OUT],
] as const;

/** A gift in each of its five states. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  const window = createView(GiftsWin);
  root.addChildLast(window);
  const rewards = new RewardSOs('0_1_60,2_1401_2,2_1103_5').list;
  const gift = { rewards, limitText: '限购2/3', cost: new CostSO('0_1_280'), chargeId: 1, onBuy() {} };
  window.giftList.array = GIFTS.map(([name, state]) => ({ ...gift, name, state }));
};
