import { expect, test } from 'vitest';
import { ActivityModule } from '#features/activity/ActivityModule';
import { OrderModule } from '#features/payment/OrderModule';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { ClaimState } from '#model/claim/ClaimState';
import mail from '#sandbox/features/mail';
import player from '#sandbox/features/player';
import { finishTasks } from '#sandbox/features/task';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { game } from '#test/driver/GameDriver';
import { pay } from '#test/driver/pay';
import { tapAndWait } from '#test/driver/tapAndWait';
import { resetGame } from '#test/resetGame';
import { DayLuckyParser } from './DayLuckyParser';

const model = () => ActivityModule.ins.getActivityByUiId(UiId.SEVEN_DAY, DayLuckyParser)?.sevenDayModel;

async function openSevenDays(): Promise<void> {
  await game.login({ stages: ['veteran'] });
  StorageBoxMgr.openBox(UiId.SEVEN_DAY, UiId.SEVEN_DAY);
  await game.untilSeen('SevenDaysTaskItem');
  await game.pass(500);
}

test('one tap claims the finished tasks of its tab, their score opens a stage, and midnight a day', async () => {
  await openSevenDays();
  game.tap('SevenDaysTaskItem#1/领取');
  await game.closeRewards();
  expect(model()?.score).toBe(110);
  game.tap('aimBar/MilestoneMarker#2/prizeCell');
  await game.closeRewards();
  expect(
    model()
      ?.stageLos.slice(0, 2)
      .map((stage) => model()?.getAimState(stage)),
  ).toEqual([ClaimState.CLAIMABLE, ClaimState.CLAIMED]);

  game.tap('btnList/第5天');
  await game.untilSeen('1天后开启');
  await game.skip(DAY_MS);
  await game.until(() => model()?.nowDay === 5, 'the fifth day');

  game.tap('tabList/今日挑战');
  await game.untilSeen('SevenDaysTaskItem/打开2个宝匣或锦囊');
  game.tap('SevenDaysTaskItem#1/前往');
  await game.until(() => !game.sees('StorageBoxWin') && game.sees('BackpackWin'), 'the bag');
});

test('a player who is not yet let into the place of a task stays with the tasks', async () => {
  await game.login();
  game.player.stateOf(player).playerVo.level = 10;
  resetGame();
  await game.enter();
  StorageBoxMgr.openBox(UiId.SEVEN_DAY, UiId.SEVEN_DAY);
  await tapAndWait('tabList/今日挑战', 'SevenDaysTaskItem#2/前往');
  expect(game.sees('SevenDaysTaskItem/在商城购买1次')).toBe(true);
});

test('gifts are had free, for money and for gold; a charge counts once, also after a whole new record', async () => {
  await openSevenDays();
  const paid = model()?.money ?? 0;
  game.tap('tabList/今日礼包');
  await game.untilSeen('SevenDaysGiftItem');
  game.tap('SevenDaysGiftItem#1/免费');
  await game.closeRewards();

  ActivityModule.ins.updateActivityInfo(model()?.parser.Vo);
  game.tap('SevenDaysGiftItem#1/￥6');
  await pay();
  await game.closeRewards();
  expect(model()?.money).toBe(paid + 600);

  // The veteran has charged enough for it before.
  game.tap('SevenDaysGiftItem#1/领取');
  await game.closeRewards();
  game.tap('SevenDaysGiftItem#1/buyBtn');
  await game.untilSeen('ConfirmWin');
  game.tap('ConfirmWin/sureBtn');
  await game.closeRewards();
  expect(game.text('SevenDaysGiftItem#1/limitTF')).toBe('限购：1/2');

  OrderModule.ins.pushCharget({ money: 1, gameOrderId: '' });
  OrderModule.ins.pushCharget({ money: 599, gameOrderId: '' });
  await game.pass(100);
  expect(model()?.money).toBe(paid + 1200);
});

test('its first day is open from its start, though its record came before', async () => {
  await openSevenDays();
  const vo = model()?.parser.Vo;
  if (vo) ActivityModule.ins.updateActivityInfo({ ...vo, startTime: TimerMgr.time + 1000 });
  await game.pass(1500);
  expect([model()?.parser.isOpen(), model()?.nowDay]).toEqual([true, 1]);
});

test('a player who has claimed nothing by its end gets all by mail, also the prizes of the score', async () => {
  await openSevenDays();
  finishTasks(game.player, 'SEVEN_DAY');
  const last = model()?.stageLos.at(-1)?.rewards?.item1st;
  await game.skip(5 * DAY_MS);
  const letter = game.player.stateOf(mail).receives.find(({ title }) => title === '七日狂欢奖励');
  expect(letter?.attachment).toContainEqual({ type: last?.type, code: last?.code, amount: last?.amount });
});
