import { expect, test } from 'vitest';
import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import { battleTables } from '#test/battle/battleTables';
import './HSkillConfig';

test.each([
  ['dao_1', [3, 2], 'dao_1'],
  ['0:dao_1,3_2:dao_2', [3, 2], 'dao_2'],
  ['0:dao_1,3_2:dao_2', [3, 1], 'dao_1'],
  ['3_2:dao_2', [0, 0], null],
  ['', [0, 0], null],
] satisfies [string, [number, number], string | null][])('"%s" shows camp %j %j', (skillEffect, camp, id) => {
  battleTables({ skills: [{ id: 'S', skillEffect }] });
  const row = HSkillConfigLO.get('S');
  expect(row?.getSkillEffectId(...camp)).toBe(id);
  expect(row?.hasCfg).toBe(skillEffect !== '');
});
