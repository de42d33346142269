import { expect, test } from 'vitest';
import { UiId } from '#framework/UiId';
import { BagModule } from '#model/bag/BagModule';
import { EmailModuleIdx as Mails } from '#net/protocol/EmailModuleIdx';
import { exchangeInLetters, sendMail } from '#sandbox/features/mail';
import { INSIGHT } from '#sandbox/tables/lotteryEvents/activities';
import { game } from '#test/driver/GameDriver';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { EmailModule } from './EmailModule';
import { EmailNetCmd } from './EmailNetCmd';

test('a template mail is read, drawn and deleted, although a fetch has replaced it meanwhile', async () => {
  await game.login();
  const pills = () => BagModule.ins.getItemByBaseID(1001)?.amount ?? 0;
  const before = pills();
  await game.open(UiId.EMAIL);
  game.tap('EmailWin/下山饯行');
  await game.untilSeen('EmailContentWin/发件人:青崖老人');

  EmailNetCmd.ins.getMailBox();
  game.tap('EmailContentWin/领取');
  await game.closeRewards();
  expect(pills()).toBe(before + 5);

  game.tap('EmailContentWin/删除');
  await game.until(() => !game.sees('EmailContentWin') && !game.sees('EmailWin/下山饯行'), 'the mail to go');
});

test('taking all and deleting the read ones act on both tabs; a new mail lights the dot again', async () => {
  await game.login({ stages: ['veteran'] });
  expect(isLit(UiId.EMAIL)).toBe(true);
  await game.open(UiId.EMAIL);
  game.tap('EmailWin/英雄帖');
  await game.untilSeen('EmailContentWin');
  game.tap('EmailContentWin/closeBtn');

  expect(game.sees('EmailTabItem#2/redImg')).toBe(true);
  game.tap('EmailWin/日常');
  game.tap('EmailWin/一键领取');
  await game.closeRewards();
  expect([isLit(UiId.EMAIL), game.sees('EmailTabItem#2/redImg')]).toEqual([false, false]);
  game.tap('EmailWin/删除已读');
  await game.untilGone('EmailListItem');
  expect(EmailModule.ins.mails).toEqual([]);

  // A new mail comes into the open box, too. When the fetch is refused, it is repeated without a toast.
  const { toasts } = recordTips();
  game.player.world.cuts.push({ module: Mails.MODULE, command: Mails.COMMAND_GET_MAILBOX, at: 'refusal' });
  sendMail(game.player, { template: 3 });
  await game.until(() => isLit(UiId.EMAIL), 'the dot');
  await game.untilSeen('EmailListItem');
  expect(toasts).toEqual([]);
});

test('a token whose event has ended turns into gold in the open letter, too', async () => {
  await game.login();
  sendMail(game.player, { title: '旧符', system: true, rewards: `2_${INSIGHT}_3` });
  await game.open(UiId.EMAIL);
  game.tap('EmailWin/旧符');
  await game.untilSeen('EmailContentWin/3');
  exchangeInLetters(game.player, INSIGHT, 100);
  await game.untilSeen('EmailContentWin/300');
});
