import { beforeEach, expect, test } from 'vitest';
import { hostSources } from '#framework/core/hostSources';
import { GuardConfigValueLO } from '#tables/convoy/GuardConfigValueLO';
import { GuardGoodsConfigLO } from '#tables/convoy/GuardGoodsConfigLO';
import { GuardInsuranceConfigLO } from '#tables/convoy/GuardInsuranceConfigLO';
import type { SampleOf } from '#tables/core/Field';
import { rows, values } from '#tables/core/TableWriter';
import { useTables } from '#test/useTables';
import { ConvoyCart } from './ConvoyCart';
import { ConvoySeason, periodText } from './ConvoySeason';
import { refusalOf } from './orders';

const at = (day: number, hour = 0, minute = 0) => new Date(2026, 5, day, hour, minute).getTime();
const SEASON = { season: 1, group: 1, startTime: at(1), readyTime: at(2), rewardTime: at(4, 20), endTime: at(6) };

function useHours(DAILY_OPEN_HOURS: number, DAILY_END_HOURS: number): void {
  useTables(
    values(GuardConfigValueLO, { DAILY_OPEN_HOURS, DAILY_END_HOURS } as SampleOf<typeof GuardConfigValueLO.columns>),
    rows(GuardGoodsConfigLO, [{ id: 1, lowHp: 1000, maxPer: 25 }]),
    rows(GuardInsuranceConfigLO, [{ id: 1, per: 10 }]),
  );
}

function seasonAt(time: number): ConvoySeason {
  hostSources.now = () => time;
  const season = new ConvoySeason(() => {});
  season.set(SEASON);
  return season;
}

beforeEach(() => useHours(12, 22));

test.each([
  ['before the season', at(1) - 1, 'closed', at(1)],
  ['from its start', at(1), 'signUp', at(2)],
  ['in the night', at(2), 'prepare', at(2, 12)],
  ['from the opening hour', at(2, 12), 'open', at(2, 22)],
  ['from the closing hour', at(2, 22), 'prepare', at(3, 12)],
  ['on the last day the truce cuts the hours short', at(4, 13), 'open', at(4, 20)],
  ['then', at(4, 20), 'truce', at(6)],
  ['after its end', at(6), 'closed', at(6)],
])('%s', (_when, time, phase, endTime) => {
  const season = seasonAt(time);
  expect([season.phase, season.phaseEndTime]).toEqual([phase, endTime]);
});

test('a road that never closes is open until the truce', () => {
  useHours(0, 24);
  const season = seasonAt(at(3, 3));
  expect([season.phase, season.phaseEndTime, season.gathering(0).endTime]).toEqual(['open', at(4, 20), at(4, 20)]);
});

test.each([
  [
    'long before the hours',
    at(2, 9),
    { isDue: false, changeTime: at(2, 11), coolEndTime: at(2, 12), endTime: at(2, 22) },
  ],
  ['shortly before', at(2, 11, 30), { isDue: true, changeTime: at(2, 22), coolEndTime: at(2, 12), endTime: at(2, 22) }],
  ['during them', at(2, 15), { isDue: true, changeTime: at(2, 22), coolEndTime: 0, endTime: at(2, 22) }],
  ['when no more come', at(5), { isDue: false, changeTime: at(6), coolEndTime: 0, endTime: 0 }],
])('the guild is gathered %s', (_when, time, expected) => {
  expect(seasonAt(time).gathering(3_600_000)).toEqual(expected);
});

test('a period that ends at midnight ends on the day before', () => {
  expect(periodText(at(1), at(6))).toBe('6/1 00:00:00~6/5 23:59:59');
});

const record = { id: 'c1', corpsId: 7, baseId: 1, path: [1, 2], playerGuardSize: 0, monsterSize: 0, endTime: at(9) };
const cart = (insurancePer: number, curHp = 9000) => new ConvoyCart({ ...record, curHp, maxHp: 10_000, insurancePer });

test('insurance raises what is safe, up to the cap of the grade', () => {
  const insured = [0, 10, 20].map((insurancePer) => {
    const each = cart(insurancePer);
    each.updateInsurancePer(1);
    return each.minHpPer;
  });
  expect(insured).toEqual([20, 25, 30]);
});

test('a cart is fought in its order, and is over when nothing can be taken from it', () => {
  hostSources.now = () => at(3);
  const attacked = cart(0, 1000);
  const player = { id: '99', name: '', icon: 1, iconOutLine: 1 };
  const look = (guards: object, members: object) =>
    attacked.updateViewGoodsInfo({
      curHp: 1000,
      insurancePer: 0,
      corpsId: 7,
      monsterInfos: guards as never,
      playerInfos: members as never,
    });
  look({ 5: { id: 2, playerBaseVo: player } }, { 99: player });
  expect([refusalOf(attacked, 5), refusalOf(attacked, '99'), refusalOf(attacked), refusalOf(attacked, 6)]).toEqual([
    undefined,
    '需要优先击败防卫镖师才能进攻帮派防守成员',
    '还有防卫镖师未击败',
    '该防守成员已被击败',
  ]);
  const large = '1234567890123456789';
  look({ 5: { id: 2, playerBaseVo: player } }, { [large]: player });
  expect(attacked.defenders.map(({ id }) => id)).toEqual([5, large]);
  expect(Object.assign(cart(0, 0), { view: attacked.view }).isOver).toBe(true);
  look({}, { 99: player });
  expect([refusalOf(attacked, '99'), refusalOf(attacked), attacked.isOver]).toEqual([
    undefined,
    '还有帮派防守成员未击败',
    false,
  ]);
  look({}, {});
  expect(attacked.isOver).toBe(true);
});
