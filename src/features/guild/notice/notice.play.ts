import { expect, test } from 'vitest';
import { UiId } from '#framework/UiId';
import { CorpsModuleIdx } from '#net/protocol/CorpsModuleIdx';
import { callTo } from '#sandbox/features/corpsBusiness';
import { MINUTE_MS } from '#sandbox/game/WorldClock';
import { guildOf } from '#sandbox/guild/guilds';
import { game } from '#test/driver/GameDriver';
import { CorpsNoticeMgr } from './CorpsNoticeMgr';

/** A call doesn't lie over the main scene for longer. */
const SHOWN_MS = 30_000;

/** Another member calls the guild to the convoys. */
const callIn = (ms: number) => {
  const guild = guildOf(game.player);
  if (guild) callTo(guild, UiId.GUARD, '', game.player.world.now() + ms);
};

test('an officer calls once in a while; without the rank nobody can', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.CORPS_EXPEDITION);
  await game.tapWhenSeen('ExpeditionItem#3/一键集结');
  await game.untilGone('ExpeditionItem#3/一键集结');
  expect(CorpsNoticeMgr.ins.coolTime(UiId.GUARD)).toBeGreaterThan(game.player.world.now());
  await game.skip(10 * MINUTE_MS);
  await game.untilSeen('ExpeditionItem#3/一键集结');

  const seat = guildOf(game.player)?.seatOf(game.player.id);
  if (seat) seat.job = 'MEMBER';
  guildOf(game.player)?.tellAll(CorpsModuleIdx.PUSH_MEMBER_CHANGED);
  await game.untilGone('ExpeditionScene/gatherBtn');
});

test('a call waits for the main scene, counts down, leads to its activity, and can be refused', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.EMAIL);
  callIn(SHOWN_MS / 2);
  await game.pass(500);
  expect(game.sees('CorpsNoticeBar/gatherBtn')).toBe(false);
  game.tap('EmailWin/closeBtn');
  await game.untilSeen('CorpsNoticeBar/gatherBtn');
  expect(game.text('CorpsNoticeBar/timeTF')).toMatch(/还有00:1\d$/);
  await game.skip(SHOWN_MS / 2);
  await game.until(() => game.text('CorpsNoticeBar/timeTF') === '已开启，快来加入', 'the beginning');
  game.tap('CorpsNoticeBar/gatherBtn');
  await game.untilSeen('GuardMainView');

  CorpsNoticeMgr.ins.setGouState(UiId.GUARD, true);
  await game.skip(10 * MINUTE_MS);
  callIn(0);
  await game.pass(500);
  expect(CorpsNoticeMgr.ins.nowCorpsNotice()).toBeUndefined();
});
