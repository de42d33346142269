import { beforeEach, expect, test } from 'vitest';
import { hostSources } from '#framework/core/hostSources';
import { rows, values } from '#tables/core/TableWriter';
import { CorpsMatchFortressConfigLO } from '#tables/guildWar/CorpsMatchFortressConfigLO';
import { CorpsMatchValueConfigLO } from '#tables/guildWar/CorpsMatchValueConfigLO';
import { useTables } from '#test/useTables';
import { CorpsModule } from '../CorpsModule';
import type { Corps } from '../records';
import type { CorpsMatchDefenderRecord, FortressRecord, WarLine } from './records';
import { WarCalendar } from './WarCalendar';
import { WarSide } from './WarSide';
import { isRoundWon, lineMarkup } from './warTexts';

/** The 1st of June 2026 is a Monday. */
const at = (day: number, hour = 0, minute = 0) => new Date(2026, 5, day, hour, minute).getTime();
const SEASON = { seasonStartTime: at(1, 6), seasonEndTime: at(8) };
const roundOf = (day: number) => ({
  ...SEASON,
  startTime: at(day, 6),
  memberDefEndTime: at(day, 8),
  battleTime: at(day, 9),
  endTime: at(day, 23),
});

function calendarAt(time: number, day: number): WarCalendar {
  hostSources.now = () => time;
  const calendar = new WarCalendar(() => {});
  calendar.set(roundOf(day));
  return calendar;
}

beforeEach(() =>
  useTables(
    values(CorpsMatchValueConfigLO, {
      START_CRON: '0 0 6 * * ?',
      SEASON_START_CRON: '0 0 6 ? * 1',
      CHALLENGE_TIMES: 3,
      CONDITION_ID: '',
      MAX_TAB_SIZE: 2,
      CHANNEL_ID: 3,
      ICON_URL: '',
      MIRROR_CORPS_NAME: '镜像',
      MIRROR_PLAYER_NAME: '守卫',
      WHEEL_WIN_REWARDS: '',
      WHEEL_FAIL_REWARDS: '',
    }),
    rows(CorpsMatchFortressConfigLO, [{ id: 1, enterNum: 2 }]),
  ),
);

test.each([
  ['before the first round', at(1, 5), 1, 'noSeason', at(1, 6)],
  ['members take their places', at(2, 6), 2, 'garrison', at(2, 8)],
  ['officers fill the others', at(2, 8), 2, 'command', at(2, 9)],
  ['all attack', at(2, 9), 2, 'attack', at(2, 23)],
  ['until the next round', at(2, 23), 2, 'noRound', at(3, 6)],
  ['after the last', at(7, 23), 7, 'seasonOver', at(8)],
  ['at the end of the season', at(8), 7, 'noSeason', at(8, 6)],
  ['a new season whose dates are on their way', at(8, 7), 7, 'noRound', at(9, 6)],
])('%s', (_when, time, day, phase, endTime) => {
  const calendar = calendarAt(time, day);
  expect([calendar.activityState, calendar.activityStateTime]).toEqual([phase, endTime]);
});

test.each([
  ['long before a round', at(2, 23, 30), false, at(3, 5, 30), at(3, 6), 0],
  ['shortly before', at(3, 5, 45), true, at(3, 6), at(3, 6), 0],
  ['during it', at(2, 7), true, at(2, 23), 0, at(2, 23)],
])('officers call the guild: %s', (_when, time, isDue, changeTime, coolEndTime, endTime) => {
  expect(calendarAt(time, 2).gathering(1_800_000)).toEqual({ isDue, changeTime, coolEndTime, endTime });
});

const defender = (defPlayerId: number): CorpsMatchDefenderRecord => {
  const playerInfo = { id: defPlayerId, name: '', level: 1, icon: 1, iconOutLine: 1, roleId: 1 };
  return { fortressId: 1, defPlayerId, fighterMirror: { playerInfo }, broken: false };
};

test('guards in free places can be attacked and count for nothing else; late news raise nobody', () => {
  const record: FortressRecord = { fortressId: 1, isBroken: false, players: [defender(7), defender(-1)] };
  const side = new WarSide();
  side.set({ corpsMathFortressInfoVoMap: { 1: record } });
  const fortress = side.find(1);
  expect([fortress?.defPlayers.length, fortress?.canDeployPlayerNum, fortress?.playerVos.length]).toEqual([1, 1, 2]);
  fortress?.updatePushChallengeRecord('-1', true, true);
  fortress?.updatePushChallengeRecord(-1, false, false);
  expect([fortress?.playerVos.length, fortress?.isBroken, side.strength]).toEqual([1, true, '0/1']);
  side.set({ corpsMathFortressInfoVoMap: { 1: { fortressId: 1 } } });
  expect([side.find(1)?.playerVos, side.find(1)?.isBroken, side.strength]).toEqual([[], false, '1/1']);
});

test('guards may share an id: a blow fells one of them, and a member takes the place of one', () => {
  const side = new WarSide();
  const players = [defender(0), defender(0), defender(0)];
  side.set({ corpsMathFortressInfoVoMap: { 1: { fortressId: 1, isBroken: false, players } } });
  const fortress = side.find(1);
  fortress?.updateDefShowInfo({ ...defender(7), lastDefPlayerId: 0 });
  expect(fortress?.defPlayers.length).toBe(1);
  for (const left of [2, 1]) {
    fortress?.updatePushChallengeRecord(0, true, false);
    expect(fortress?.playerVos.length).toBe(left);
  }
});

test.each([
  [{ ownerObtain: 3, opponentStar: 2 }, true],
  [{ ownerObtain: 2, opponentStar: 2 }, true],
  [{ ownerObtain: 2, opponentStar: 2, opponentObtainScore: 1 }, false],
])('a round of %o is won: %s', (stars, isWon) => {
  const scores = { ownerInitScore: 0, ownerObtainScore: 0, opponentInitScore: 0, opponentObtainScore: 0 };
  const foe = { opponentId: 1, opponentName: '', backgroundId: 1, colorId: 1, icon: 1 };
  expect(isRoundWon({ ...scores, ...foe, ...stars })).toBe(isWon);
});

test('a line says who has won, and takes no name for markup', () => {
  const line: WarLine = {
    ...{ attackCorpsId: 5, attackerId: 1, attackerName: '<b>甲', defenderFortressId: 1, defenderPlayerId: -1 },
    ...{ obtainStar: 3, broken: false, time: 0 },
  };
  const plain = (more: Partial<WarLine>) => lineMarkup({ ...line, ...more }).replace(/<\/?color[^>]*>/g, '');
  expect(plain({ kill: true })).toMatch(/甲击败了守卫$/);
  expect(plain({})).toMatch(/^守卫成功防守了.*甲的进攻$/);
  expect(plain({})).not.toContain('<b>');
  CorpsModule.ins.corpsVo = { id: 5 } as Corps;
  expect(plain({})).toMatch(/甲不敌守卫，获得了/);
});
