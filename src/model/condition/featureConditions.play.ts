import { expect, test } from 'vitest';
import { ChargeCardType } from '#features/monthlyCard/ChargeCardType';
import { MonthlyCardNetCmd } from '#features/monthlyCard/MonthlyCardNetCmd';
import { ActivityInsHelper } from '#framework/ActivityInsHelper';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { FIRST_CHARGE } from '#sandbox/tables/gifts/activities';
import { goodsOfPrice } from '#sandbox/tables/shop/prices';
import { game } from '#test/driver/GameDriver';
import { pay } from '#test/driver/pay';
import { ConditionMgr } from './ConditionMgr';

const holds = (type: string, content: string) => ConditionMgr.checkOneExpressCondition({ type, content });

test('a running activity that is not paid for is no first charge, and its days pass', async () => {
  await game.login({ stages: ['veteran'] });
  expect(ConditionMgr.getConditionParser('FIRST_CHARGE')?.getConditionValue(`${FIRST_CHARGE}`)).toEqual([1, 0]);
  expect(holds('FIRST_CHARGE', `${FIRST_CHARGE}`)).toBe(false);

  const today = ActivityInsHelper.ins?.getActivityVoById(FIRST_CHARGE)?.getOpenDay() ?? 0;
  const tomorrow = `${FIRST_CHARGE},${today + 1}`;
  expect(holds('ACTIVITY_DAY', tomorrow)).toBe(false);
  await game.skip(DAY_MS);
  expect(holds('ACTIVITY_DAY', tomorrow)).toBe(true);
});

test('buying a card meets the conditions on card and payments, and both are announced', async () => {
  await game.login();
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
