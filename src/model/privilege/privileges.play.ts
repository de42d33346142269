import { expect, test } from 'vitest';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { HOUR_MS } from '#sandbox/game/WorldClock';
import { EXPLORE_COST, TORCH } from '#sandbox/tables/cavern/cavern';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';
import { game } from '#test/driver/GameDriver';
import { lose } from '#test/driver/onServer';
import { PrivilegeMgr } from './PrivilegeMgr';

test('the server grants the same privileges that the client shows', async () => {
  await game.login({ stages: ['veteran'] });
  const types = [...new Set(PrivilegedSettingLO.getAll().map(({ type }) => type))];
  const shown = types.map((type) => [type, PrivilegeMgr.ins.privilegeMap.get(type)?.value ?? 0]);
  expect(shown).toEqual(types.map((type) => [type, game.player.privilege(type)]));

  // The privilege fills the stamina above its usual limit, and the server lets the player spend that.
  await game.skip(10 * HOUR_MS);
  expect(VitalityModule.ins.GetValue(TORCH)).toBe(80);
  lose(EXPLORE_COST);
  await game.untilAnswered();
  expect(VitalityModule.ins.GetValue(TORCH)).toBe(79);
});
