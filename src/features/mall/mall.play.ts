import { expect, onTestFinished, test, vi } from 'vitest';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { GainWayJumper } from '#model/gainWay/GainWayJumper';
import { CostSO } from '#model/reward/CostSO';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { DAY_MS, HOUR_MS } from '#sandbox/game/WorldClock';
import { ABATTOIR_TRY } from '#sandbox/tables/slaughterhouse/slaughterhouse';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { lose } from '#test/driver/onServer';
import { tapAndWait } from '#test/driver/tapAndWait';
import { VList } from '#ui/list/VList';
import { MallHelper } from './MallHelper';
import { MallModule } from './MallModule';
import { MallNetCmd } from './MallNetCmd';
import { buyStamina } from './view/AttemptsLine';
import { CommonBuyWin } from './view/CommonBuyWin';

const refreshes = () => game.text('refreshBar/countTF');
const count = () => game.text('CommonBuyWin/amountTF');
const untilOffered = (shown: string, way = '') =>
  game.until(() => game.sees('CommonBuyWin') && count() === shown, `${shown} ${way}`);

async function openMall(mallId: string): Promise<void> {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.MALL_ENTER, mallId);
  await game.pass(200);
}

async function choose(card: number): Promise<void> {
  game.tap(`MallGoodsItem#${card}/okBtn`);
  await game.untilSeen('CommonBuyWin');
  game.frames(2);
}

test('a double tap on goods buys nothing where the window has its button', async () => {
  await openMall('MALL_ENTER');
  await choose(5);
  const button = middleOnScreen(game.node('CommonBuyWin/buyBtn'));
  CommonBuyWin.closeUI();
  await game.pass(400);
  const { y } = middleOnScreen(game.node('MallGoodsItem#5/okBtn'));
  game
    .node('MallScene/goodsList')
    .getComponent(VList)
    ?.scrollBy(0, button.y - y);
  await game.pass(200);
  const gold = CurrencyMgr.ins.goldAll;
  game.tapAt(button);
  await game.pass(150);
  game.tapAt(button);
  await game.pass(500);
  expect([CommonBuyWin.showing(), CurrencyMgr.ins.goldAll]).toEqual([true, gold]);
});

test('a limited goods is bought out once, whatever is tapped twice, and is back the next day', async () => {
  await openMall('MALL_ENTER');
  const gold = CurrencyMgr.ins.goldAll;
  await choose(6);
  game.tap('CommonBuyWin/plusBtn');
  expect(count()).toBe('2/3');
  game.tap('CommonBuyWin/buyBtn');
  MallNetCmd.ins.buyExchange(6, 1);
  await game.closeRewards();
  expect(CurrencyMgr.ins.goldAll).toBe(gold - 240);

  await choose(6);
  expect(count()).toBe('1/1');
  game.tap('CommonBuyWin/buyBtn');
  await game.closeRewards();
  const toast = vi.spyOn(App.tips, 'toast');
  game.tap('MallGoodsItem#6/okBtn');
  expect(toast).toHaveBeenCalledWith('今日购买达到上限');

  await game.skip(DAY_MS);
  await game.pass(200);
  expect(game.text('MallGoodsItem#6/limitTF')).toBe('日限购:3');
});

test('a late answer leaves the window of other goods open', async () => {
  await openMall('MALL_ENTER');
  await choose(5);
  game.tap('CommonBuyWin/buyBtn');
  game.tap('CommonBuyWin/closeBtn');
  game.tap('MallGoodsItem#6/okBtn');
  await game.closeRewards();
  expect(game.text('CommonBuyWin/nameTF')).toBe(game.text('MallGoodsItem#6/nameTF'));
});

test('a card sells no more than its limit by VIP level', async () => {
  await openMall('MALL_ENTER');
  const goods = GoodsSettingLO.get(6);
  if (!goods) throw new Error('No goods');
  const { limit, vipLimit } = goods;
  onTestFinished(() => void Object.assign(goods, { limit, vipLimit }));
  Object.assign(goods, { limit: 0, vipLimit: [2] });
  await choose(6);
  expect(count()).toBe('1/2');
  game.tap('CommonBuyWin/plusBtn');
  game.tap('CommonBuyWin/buyBtn');
  await game.closeRewards();
  expect(game.sees('MallGoodsItem#6/outImg')).toBe(true);
  game.tap('MallGoodsItem#6/okBtn');
  await game.pass(500);
  expect(game.sees('CommonBuyWin')).toBe(false);
});

test('a refreshing mall sells out, is refreshed free and then for a price, and regains its free refreshes', async () => {
  await openMall('MALL_BLACK');
  await choose(1);
  game.tap('CommonBuyWin/buyBtn');
  await game.closeRewards();
  expect(game.sees('MallGoodsItem#1/outImg')).toBe(true);

  game.tap('refreshBtn');
  await game.until(() => refreshes() === '免费次数：1/2', 'the first refresh');
  // The second tap of a double one refreshes nothing.
  await tapAndWait('refreshBtn');
  expect(refreshes()).toBe('免费次数：1/2');
  await tapAndWait('refreshBtn');
  expect(refreshes()).toBe('刷新次数：5/5');
  const gold = CurrencyMgr.ins.goldAll;
  game.tap('refreshBtn');
  await game.untilSeen('NoRemindConfirmWin');
  game.tap('NoRemindConfirmWin/sureBtn');
  await game.until(() => refreshes() === '刷新次数：4/5', 'the paid refresh');
  expect(CurrencyMgr.ins.goldAll).toBe(gold - 20);

  await game.skip(2 * HOUR_MS);
  await game.until(() => refreshes() === '免费次数：1/2', 'a free refresh');
});

test('what each way into a purchase chooses and allows', async () => {
  await game.login({ stages: ['veteran'] });
  const gold = (amount: number) => new CostSO(`0_1_${Math.floor(amount)}`).parser;
  const thing = { type: 'ITEM', code: 1001, amount: 4 };
  const owned = CurrencyMgr.ins.goldAll;
  const pills = GoodsSettingLO.get(5);
  const lackOf = (amount: number) =>
    new CostSO(`2_1001_${(pills?.rewards?.item1st?.parser?.getTotalNum() ?? 0) + amount}`);
  const cases: [open: () => void, shown: string][] = [
    [() => CommonBuyWin.openUI(thing, gold(owned / 2.4), null, 5), '1/2'],
    [() => CommonBuyWin.openUI(thing, gold(owned * 2)), '1/1'],
    [() => CommonBuyWin.openUI(thing, gold(1), null, 0), '0/1'],
    [() => CommonBuyWin.openUI(thing, gold(1), null, 7, 20), '7/7'],
    [() => CommonBuyWin.openUI(thing, gold(0)), '1/999'],
    [() => CommonBuyWin.openUI(thing), '1/999'],
    [() => MallHelper.ins.chehckBuyHandle(pills, 0, lackOf(18)), '2/5'],
    [() => MallHelper.ins.chehckBuyHandle(pills, 0, lackOf(0), null, () => 50), '1/5'],
    [() => MallHelper.ins.chehckBuyHandle(pills, 9, null, null, null, 3), '3/3'],
    [() => new GainWayJumper('6').exe(), '1/3'],
  ];
  for (const [open, shown] of cases) {
    open();
    await untilOffered(shown, `${open}`);
  }
});

test('what was bought without a look at its mall counts for the next purchase', async () => {
  await game.login({ stages: ['veteran'] });
  const wayToPills = new GainWayJumper('6');
  for (const shown of ['1/3', '1/2']) {
    wayToPills.exe();
    await untilOffered(shown);
    game.tap('CommonBuyWin/buyBtn');
    await game.closeRewards();
  }
});

test('a time of refresh that stays in the past asks for the log once, and once more a little later', async () => {
  await openMall('MALL_BLACK');
  const ask = vi.spyOn(MallModule.ins, 'reqBuyLog').mockImplementation((mallId) => {
    MallModule.ins.UpdateMallLog(mallId, { buyLog: { reset: 1 } });
  });
  MallModule.ins.UpdateMallLog('MALL_BLACK', { buyLog: { reset: 1 } });
  await game.pass(3000);
  expect(ask).toHaveBeenCalledTimes(1);
  await game.pass(12_000);
  expect(ask).toHaveBeenCalledTimes(2);
});

test('stamina is bought for its price as often as the day allows, and what came back meanwhile stays', async () => {
  await game.login({ stages: ['veteran'] });
  const tries = () => VitalityModule.ins.GetValue(ABATTOIR_TRY);
  const gold = CurrencyMgr.ins.goldAll;
  const toast = vi.spyOn(App.tips, 'toast');
  lose(`4_${ABATTOIR_TRY}_${tries()}`);
  await game.skip(2 * HOUR_MS);
  expect(tries()).toBe(2);

  buyStamina(ABATTOIR_TRY);
  await game.untilSeen('CommonBuyWin');
  game.tap('CommonBuyWin/plusTenBtn');
  game.tap('CommonBuyWin/buyBtn');
  await game.untilGone('CommonBuyWin');
  await game.until(() => tries() === 12, 'the stamina');
  expect(gold - CurrencyMgr.ins.goldAll).toBe(500);
  buyStamina(ABATTOIR_TRY);
  expect(toast).toHaveBeenCalledWith('每日购买达到上限');
});
