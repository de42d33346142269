import { expect, test } from 'vitest';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { nextMidnight } from '#framework/time/midnights';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { guildOf } from '#sandbox/guild/guilds';
import { ownGuild } from '#sandbox/guild/ownGuild';
import { CorpsLevelLimitLO } from '#tables/guild/CorpsLevelLimitLO';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { CorpsModule } from '../CorpsModule';

const leftText = () => game.text('CorpsDonateWin/reminTimesTF');

test('a member donates until the day is full, and draws what the guild’s activity pays', async () => {
  await game.login({ stages: ['veteran'] });
  await game.until(() => isLit(RedPointId.CORPS_DONATE), 'the dot of a window that was not open today');
  await followGuide('CorpsDonateGuide', 'corpsBtn', 'CorpsScene/hallBtn', 'CorpsHallWin/infoBtn');
  game.tap('CorpsDonateItem#2');
  const tips = recordTips();
  for (const left of ['1/2', '0/2']) {
    game.tap('CorpsDonateWin/donateBtn');
    game.tap('CorpsDonateWin/donateBtn'); // counts once
    await game.closeRewards();
    await game.until(() => leftText().endsWith(left), left);
  }
  game.tap('CorpsDonateWin/donateBtn');
  expect(tips.toasts.at(-1)).toBe('该捐献已达上限');
  await game.untilSeen(`CorpsDonateRecordItem/${game.player.name}`);
  expect(CorpsModule.ins.corpsVo?.dailyActive).toBe(guildOf(game.player)?.vo.dailyActive);

  while (CorpsModule.ins.dayBoxes.due.length > 0) {
    game.tap(`CorpsDonateWin/prizeCell#${1 + CorpsModule.ins.drawDailyBoxIds.length}`);
    await game.closeRewards();
  }
  game.tap('CorpsDonateWin/closeBtn');
  await game.until(() => !isLit(RedPointId.CORPS_DONATE), 'the dot to go out');

  // The open hall tells what the others give.
  const guild = ownGuild(game.player);
  const [, other] = guild.company.seats;
  if (other) guild.noteDonation(other, 80);
  const given = `捐献 ${other?.todayDonate}/${other?.currentDonate}`;
  await game.until(() => game.text('CorpsMemberItem#2/donateTF') === given, 'the donation');

  await game.skip(DAY_MS);
  await game.until(() => isLit(RedPointId.CORPS_DONATE), 'a new day');
  expect([CorpsModule.ins.drawDailyBoxIds, CorpsModule.ins.donateMap]).toEqual([[], {}]);

  await game.open('CORPS_DONATE');
  expect(leftText()).toMatch(/5\/5$/); // the first again, and not what was chosen yesterday
  game.tap('CorpsDonateWin/donateBtn');
  await game.closeRewards();
  await game.untilSeen('CorpsDonateWin/今日统计');
  guild.vo.level = CorpsLevelLimitLO.getLast()?.id ?? 0;
  guild.gainActive(1, game.player.id);
  await game.untilSeen('CorpsDonateWin/帮派已达最高等级');
  expect(game.text('CorpsDonateWin/expTF')).toBe('建设 已满级');
  const now = game.player.world.now();
  await game.skip(nextMidnight(now) - now);
  await game.untilSeen('CorpsDonateWin/今日尚无人捐献');
});
