import { beforeEach, expect, test, vi } from 'vitest';
import { MINUTE_MS } from '#framework/core/durations';
import { TimerMgr } from '#framework/time/TimerMgr';
import { rows } from '#tables/core/TableWriter';
import { CorpsGlobleSettingLO } from '#tables/guild/CorpsGlobleSettingLO';
import { useSampleTables, useTables } from '#test/useTables';
import { faultOfGuildName } from './found/faultOfGuildName';
import { coolDownText, joinConditionOf, seatLevels, termsOf } from './guildRules';
import { corpsLogText } from './hall/corpsLogText';
import { byDays } from './hall/DayLog';
import { playerOf } from './members/CorpsMemberRow';

beforeEach(useSampleTables);

test('each seat of a rank opens at the level of its count', () => {
  expect(seatLevels({ numberLimit: [1, 2, 4], levels: [1, 5, 10] })).toEqual([1, 5, 10, 10]);
  expect(seatLevels({})).toEqual([]);
});

test.each([
  [undefined, undefined, undefined],
  [MINUTE_MS, undefined, undefined],
  [MINUTE_MS - 1, '还有1分钟可加入帮派', '还有1分钟后才能继续创建帮派'],
  [-59 * MINUTE_MS, '还有1小时0分钟后可加入帮派', '还有1小时0分钟后才能继续创建帮派'],
  [-124 * MINUTE_MS, '还有2小时5分钟后可加入帮派', '还有2小时5分钟后才能继续创建帮派'],
])('%s ms after leaving, with a minute to wait, a player hears "%s" or "%s"', (ago, joining, founding) => {
  vi.spyOn(TimerMgr, 'time', 'get').mockReturnValue(1e12);
  const exitTime = ago === undefined ? undefined : 1e12 - ago;
  expect([coolDownText(exitTime), coolDownText(exitTime, true)]).toEqual([joining, founding]);
});

test.each([
  ['', '请输入帮派名字'],
  ['  ', '请输入帮派名字'],
  ['快意恩仇江湖', undefined],
  ['快意恩仇江湖路', '名字太长，请控制在6个字以内'],
  ['^^^^^^^', '名字太长，请控制在6个字以内'],
  ['a b c', undefined],
  ['<b>', '帮派名包含敏感词汇,请修改！'],
  ['12 34', '帮派名不合法'],
])('a guild that would be called "%s": %s', async (name, fault) => {
  expect(await faultOfGuildName(name, true)).toBe(fault);
});

test.each([
  [{ autoApprove: true, applyLevelLimit: 0 }, '不限'],
  [{ autoApprove: false, applyLevelLimit: 0 }, '需要验证'],
  [{ autoApprove: false, applyLevelLimit: 60 }, '60级'],
])('%j reads %s, and is chosen by it', (terms, desc) => {
  const condition = joinConditionOf(terms);
  expect([condition.desc, termsOf(condition)]).toEqual([desc, terms]);
});

test('a log is grouped by days, the newest first; a broken entry costs one line', () => {
  const at = (month: number, day: number, hour: number) => new Date(2026, month - 1, day, hour).getTime();
  const logs = [
    { type: 'JOIN_CORPS', content: '{"player":[{"name":"阿$1蛮"}]}', createdAt: at(1, 5, 8) },
    { type: 'NOT_KNOWN', content: '{}', createdAt: at(1, 5, 9) },
    { type: 'CORPS_UPGRADE', content: '{broken', createdAt: at(1, 12, 9) },
  ];
  const entries = logs
    .map((log) => ({ time: log.createdAt, text: corpsLogText(log) ?? '' }))
    .filter(({ text }) => text);
  expect(byDays(entries)).toEqual([
    { day: '2026-1-12' },
    { time: at(1, 12, 9), text: '众志成城，帮派等级提升了' },
    { day: '2026-1-5' },
    { time: at(1, 5, 8), text: '阿$1蛮加入帮派，从此便是自家兄弟' },
  ]);
});

test.each([
  ['{"JOIN_CORPS":"<b>$1</b>来了"}', '<b>&lt;i&gt;</b>来了'],
  ['{"JOIN_CORPS":{"text":"$1"}}', '&lt;i&gt;加入帮派，从此便是自家兄弟'],
  ['', '&lt;i&gt;加入帮派，从此便是自家兄弟'],
])('with the published texts %s a newcomer reads %s', (content, text) => {
  useTables(rows(CorpsGlobleSettingLO, [{ id: 'CORPS:LOG_TEMPLE', content }]));
  expect(corpsLogText({ type: 'JOIN_CORPS', content: '{"player":[{"name":"<i>"}]}', createdAt: 0 })).toBe(text);
});

test.each([
  { icon: 3, iconOutline: 4 },
  { photoId: 3, frameId: 4 },
])('a member has a head and a frame by %o', (head) => {
  expect(playerOf({ id: 1, name: '甲', level: 1, fight: 9, ...head })).toMatchObject({ icon: 3, iconOutLine: 4 });
});
