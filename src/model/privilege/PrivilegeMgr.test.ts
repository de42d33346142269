import { expect, test, vi } from 'vitest';
import { hostSources } from '#framework/core/hostSources';
import { Timer } from '#framework/core/Timer';
import { rows } from '#tables/core/TableWriter';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';
import { useTables } from '#test/useTables';
import { PrivilegeMgr } from './PrivilegeMgr';
import { PrivilegeType } from './PrivilegeType';

test('privileges of one effect add up, the one that ends last is their head, and each ends in time', () => {
  let now = 1_000_000;
  vi.spyOn(hostSources, 'now').mockImplementation(() => now);
  const pass = (ms: number): void => {
    now += ms;
    for (let i = 0; i < 3; i++) Timer.gSysTimer.step(ms);
  };
  useTables(
    rows(
      PrivilegedSettingLO,
      [1, 2, 3].map((id) => ({ id, type: 'HANG_EXP', effects: [{ type: 'HANG_EXP', target: '', value: 10 ** id }] })),
    ),
  );
  const ends = [10_000, 20_000, 15_000].map((ms) => now + ms);
  const source = { getPrivileges: () => ends.map((endTime, index) => ({ id: index + 1, endTime })) };
  // Updating a source twice adds its privileges only once.
  for (let i = 0; i < 2; i++) PrivilegeMgr.update(source);
  const group = () => PrivilegeMgr.get(PrivilegeType.HANG_EXP);
  expect([group()?.value, group()?.endTime, group()?.minTime]).toEqual([1110, ends[1], ends[0]]);
  pass(10_000);
  expect(PrivilegeMgr.getValue(PrivilegeType.HANG_EXP)).toBe(1110);
  pass(10);
  expect(PrivilegeMgr.getValue(PrivilegeType.HANG_EXP)).toBe(1100);
  pass(20_000);
  expect([PrivilegeMgr.has(PrivilegeType.HANG_EXP), PrivilegeMgr.checkPrivilege(1, [3])]).toEqual([false, [10, 1000]]);
  vi.restoreAllMocks();
});
