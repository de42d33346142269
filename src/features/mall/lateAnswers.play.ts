import { expect, test } from 'vitest';
import { GuardGiftWin } from '#features/convoy/view/GuardGiftWin';
import { CorpsModule } from '#features/guild/CorpsModule';
import { SignModule } from '#features/sign/monthly/SignModule';
import { UiId } from '#framework/UiId';
import { BagModule } from '#model/bag/BagModule';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { DharmaModuleIdx } from '#net/protocol/DharmaModuleIdx';
import { RuneBossModuleIdx } from '#net/protocol/RuneBossModuleIdx';
import { SeekWayModuleIdx } from '#net/protocol/SeekWayModuleIdx';
import { SignModuleIdx } from '#net/protocol/SignModuleIdx';
import { VitalityModuleIdx } from '#net/protocol/VitalityModuleIdx';
import { stopActivity } from '#sandbox/features/activity';
import { HOUR_MS } from '#sandbox/game/WorldClock';
import { CONVOY_GIFTS } from '#sandbox/tables/convoy/activities';
import { Ticket, WISH_THEME } from '#sandbox/tables/lottery/pools';
import { ABATTOIR_TRY } from '#sandbox/tables/slaughterhouse/slaughterhouse';
import { game } from '#test/driver/GameDriver';
import { lose } from '#test/driver/onServer';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';

const LONG_HOURGLASS = 1702;

interface Question {
  what: string;
  ask(): Promise<void>;
  /** What happens while the question is open. */
  change(): unknown;
  answer: string;
  reason: string[];
}

const loseAll = (code: number) => lose({ type: 'ITEM', code, amount: BagModule.ins.getItemNumByBaseID(code) });

const QUESTIONS: Question[] = [
  {
    what: 'other goods, which have come by themselves',
    async ask() {
      await game.open(UiId.MALL_ENTER, 'MALL_CARAVAN');
      await tapAndWait('refreshBtn');
    },
    change: () => game.skip(3 * HOUR_MS),
    answer: 'NoRemindConfirmWin/sureBtn',
    reason: ['商品已刷新'],
  },
  {
    what: 'an attempt, and some have come back',
    async ask() {
      await game.open(UiId.ABATTOIR);
      await game.pass(1000);
      lose({ type: 'VITALITY', code: ABATTOIR_TRY, amount: VitalityModule.ins.GetValue(ABATTOIR_TRY) });
      await game.until(() => VitalityModule.ins.GetValue(ABATTOIR_TRY) === 0, 'the loss');
      await tapAndWait('AbaittoirPlayerItem/attackBtn');
    },
    change: () => game.skip(10 * HOUR_MS),
    answer: 'CommonBuyWin/buyBtn',
    reason: ['修罗令已恢复'],
  },
  {
    what: 'a challenge in the guild’s secret, and there are new ones',
    async ask() {
      await game.until(() => CorpsModule.ins.corpsLv > 0, 'the guild');
      await game.open(UiId.CORPS_SECRET);
      await tapAndWait('attemptsView/addBtn');
    },
    change: () => game.skip(15 * HOUR_MS),
    answer: 'ConfirmWin/sureBtn',
    reason: ['挑战次数已恢复'],
  },
  {
    what: 'a challenge to a rune boss, and there are new ones',
    async ask() {
      await game.open(UiId.RUNE_BOSS);
      await tapAndWait('RuneBossSelectScene/challengeBtn', 'attemptsView/addBtn');
    },
    change: () => game.skip(15 * HOUR_MS),
    answer: 'CommonBuyWin/buyBtn',
    reason: ['挑战次数已恢复'],
  },
  {
    what: 'an hourglass for a wait that is over',
    async ask() {
      await game.open(UiId.SUPER_PET);
      const den = 'SuperPetIncubateDenItem#5';
      await tapAndWait('孵化', `${den}/maskBox`, 'unLockBtn', `${den}/addImg`, '紫霞灵蛋', 'startBtn');
      loseAll(LONG_HOURGLASS);
      await tapAndWait(`${den}/timeBox`, 'SpeedUpItem#2/purchaseBtn');
    },
    change: () => game.skip(30 * HOUR_MS),
    answer: 'CommonBuyWin/buyBtn',
    reason: [],
  },
  {
    what: 'a ticket of a pool that has ended',
    async ask() {
      await game.open(UiId.MARTIAL_ARTS_LOTTERY_ENTER);
      loseAll(Ticket.WISH);
      await tapAndWait('许愿池', 'oneLotteryBtn');
    },
    change: () => stopActivity(game.player, WISH_THEME),
    answer: 'CommonBuyWin/buyBtn',
    reason: ['招募已结束'],
  },
  {
    what: 'a gift of an activity that has ended',
    async ask() {
      GuardGiftWin.openUI();
      await tapAndWait('GiftRow#3/buyBtn');
    },
    change: () => stopActivity(game.player, CONVOY_GIFTS),
    answer: 'ConfirmWin/sureBtn',
    reason: ['活动已结束'],
  },
  {
    what: 'a missed day of last month',
    async ask() {
      await game.until(() => !!SignModule.ins.info, 'the calendar');
      SignModule.ins.getDayData(SignModule.ins.currentDay - 1)?.counterSign();
    },
    change() {
      const { info } = SignModule.ins;
      if (info) SignModule.ins.onSignInfo({ ...info, nowMonth: (info.nowMonth % 12) + 1 });
    },
    answer: 'NoRemindConfirmWin/sureBtn',
    reason: ['上月签到已结束'],
  },
];

test.each(QUESTIONS)('a late yes does not pay for $what', async ({ ask, change, answer, reason }) => {
  await game.login({ stages: ['veteran'] });
  await ask();
  await game.untilSeen(answer);
  await change();
  await game.pass(1000);
  const purse = CurrencyMgr.ins.goldAll;
  const tips = recordTips();
  if (game.sees(answer)) await tapAndWait(answer);
  expect([CurrencyMgr.ins.goldAll, tips.toasts]).toEqual([purse, reason]);
});

test.each([
  ['an attempt', UiId.ABATTOIR, ['addBtn'], 'CommonBuyWin/buyBtn', VitalityModuleIdx, 'BUY_VITALITY'],
  [
    'a challenge to a rune boss',
    UiId.RUNE_BOSS,
    ['RuneBossSelectScene/challengeBtn', 'attemptsView/addBtn'],
    'CommonBuyWin/buyBtn',
    RuneBossModuleIdx,
    'BUY_CHALLENGE_ITEM',
  ],
  ['a challenge of the season', UiId.SEEK_WAY, ['addBtn'], 'ConfirmWin/sureBtn', SeekWayModuleIdx, 'BUY_ATTACK_TIMES'],
  [
    'other martial arts to borrow',
    UiId.BODBIDHARMA_TRAIL_LINEUP,
    ['MartialArtsDeplaoyOverItem#1', 'refreshBtn'],
    'ConfirmWin/sureBtn',
    DharmaModuleIdx,
    'REFRESH',
  ],
  ['a missed day', UiId.SIGN, ['SignDayItem/counterImg'], 'NoRemindConfirmWin/sureBtn', SignModuleIdx, 'COUNTER_SIGN'],
])('who sees nothing happen is not asked to pay for %s again', async (_, uiId, way, answer, idx, command) => {
  await game.login({ stages: ['veteran'] });
  await game.open(uiId);
  await tapAndWait(...way);
  await game.untilSeen(answer);
  const cut = { module: idx.MODULE, command: (idx as Record<string, number>)[command] ?? 0, at: 'late' } as const;
  game.player.world.cuts.push(cut);
  await tapAndWait(answer, way.at(-1) ?? '');
  expect([game.player.world.cuts.length, game.sees(answer)]).toEqual([0, false]);
});
