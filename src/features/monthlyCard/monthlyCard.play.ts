import { expect, test } from 'vitest';
import { OrderModule } from '#features/payment/OrderModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PrivilegeType } from '#model/privilege/PrivilegeType';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { goodsOfPrice } from '#sandbox/tables/shop/prices';
import { game } from '#test/driver/GameDriver';
import { pay } from '#test/driver/pay';
import { isLit } from '#test/isLit';
import { ChargeCardType } from './ChargeCardType';
import { MonthlyCardNetCmd } from './MonthlyCardNetCmd';

test('a card pays once a day; a renewal carries its privileges past the old end, and all ends with it', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.CHARGE_CARD);
  game.tap('cardOne/领取');
  await game.closeRewards();
  expect([game.sees('cardOne/已领取'), isLit(RedPointId.CHARGE_CARD_RED)]).toEqual([true, false]);

  MonthlyCardNetCmd.ins.buyMonthlyCard(ChargeCardType.NORMAL_CARD, goodsOfPrice(30));
  await pay();
  await game.closeRewards();
  await game.skip(29 * DAY_MS);
  expect([PrivilegeMgr.has(PrivilegeType.VITALITY_LIMIT), isLit(RedPointId.CHARGE_CARD_RED)]).toEqual([true, true]);

  await game.skip(30 * DAY_MS);
  await game.pass(1100);
  expect(game.sees('cardOne/￥30')).toBe(true);
  expect([PrivilegeMgr.has(PrivilegeType.VITALITY_LIMIT), isLit(RedPointId.CHARGE_CARD_RED)]).toEqual([false, false]);
});

test('any payment counts towards the card that charging activates', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.CHARGE_CARD);
  expect(game.sees('cardTwo/再累充56元激活')).toBe(true);
  await game.open(ChargeCardType.SUPER_CARD);
  game.tap('SuperCardView/buyBtn');
  await game.untilSeen('ChargeWin');
  await game.pass(500);
  expect(game.sees('SuperCardView'), 'a card in front of the charge page it led to').toBe(false);
  OrderModule.ins.createOrder(1, 1);
  await pay();
  await game.untilSeen('cardTwo/再累充50元激活');
  game.tap('ChargeWin/closeBtn');
  await game.pass(2000);

  await game.open(ChargeCardType.ADVERTISMENT_CARD);
  game.tap('SuperCardView/￥68');
  await pay();
  await game.closeRewards();
  expect([game.sees('SuperCardView/已购买'), game.sees('SuperCardView/永久有效')]).toEqual([true, true]);
  game.tap('SuperCardView/closeBtn');
  await game.untilSeen('cardTwo/剩余：永久');

  await game.open(UiId.PERIOD_GIFT);
  await game.untilSeen('GiftRow/领取');
  expect(game.sees('GiftRow/观看广告')).toBe(false);
});

test('the recharge page leads to all cards, and a card that charging activates back to it', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.CHARGE);
  game.tap('ChargeWin/cardsBtn');
  await game.untilSeen('MonthlyCardItem#3');
  game.tap('MonthlyCardItem#2');
  await game.untilSeen('MonthCardWin');
  game.tap('cardTwo/前往充值');
  await game.untilGone('MonthCardWin');
  expect(game.sees('ChargeWin/通宝金券')).toBe(true);
});

test('buying a card meets the conditions on card and payments, and both are announced', async () => {
  await game.login();
  const holds = (type: string, content: string) => ConditionMgr.checkOneExpressCondition({ type, content });
  const conditions = Object.entries({ MONTH_CARD: ChargeCardType.NORMAL_CARD, CHARGE_AMOUNT: '30' });
  const announced = new Set<string>();
  for (const [type] of conditions) {
    const events = ConditionMgr.getConditionParser(type)?.getEventInfo() ?? {};
    for (const [event, model] of Object.entries(events)) model?.on(event, announced, () => announced.add(type));
  }
  expect(conditions.map(([type, content]) => holds(type, content))).toEqual([false, false]);

  MonthlyCardNetCmd.ins.buyMonthlyCard(ChargeCardType.NORMAL_CARD, goodsOfPrice(30));
  await pay();
  await game.pass(100);
  expect(conditions.map(([type, content]) => holds(type, content) && announced.has(type))).toEqual([true, true]);
  expect(holds('CHARGE_AMOUNT', '31')).toBe(false);
});
