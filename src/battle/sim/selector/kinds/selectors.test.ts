import { expect, test } from 'vitest';
import { HSelectChainConfigLO } from '#tables/battle/HSelectChainConfigLO';
import { HSelectConfigLO } from '#tables/battle/HSelectConfigLO';
import { rows } from '#tables/core/TableWriter';
import { BattleStage } from '#test/battle/BattleStage';
import { SHSelectChain } from '../../skill/SHSelectChain';

/** D1 to D4 are 100, 200, 300 and 400 away from the attacker. D3 is dead, and D4 is 60 higher. */
function select(types: [string, string][], canMove = true): string[] {
  const monster = { type: 'MONSTER' as const, skillIds: [] };
  const stage = new BattleStage({
    more: [
      rows(
        HSelectConfigLO,
        types.map(([type, content], index) => ({ id: `S${index}`, type, content })),
      ),
      rows(HSelectChainConfigLO, [{ id: 'C', selectIds: types.map((_type, index) => `S${index}`), death: true }]),
    ],
    defender: monster,
    defenders: [monster, monster, monster],
  });
  stage.scene.battleMode.canMove = canMove;
  stage.attacker.moveTo(0, 0);
  ['D1', 'D2', 'D3', 'D4'].forEach((id, index) => {
    stage.unit(id).moveTo(100 * (index + 1), index === 3 ? 60 : 0);
  });
  stage.unit('D3').attrs.setHP(0);
  const chain = new SHSelectChain();
  chain.init(stage.attacker, 'C', 9999);
  return chain.exec().map(({ id }) => id);
}

test.each([
  [[['ALL_ENEMY', '']], ['D1', 'D2', 'D4']],
  [[['FIXED_BOX', '400,59']], ['D1', 'D2']],
  [[['FIXED_BOX', '400,60,2']], ['D1', 'D2']],
  [[['FIXED_BOX', '']], ['D1', 'D2']],
  [[['FIXED_BOX', 'x,60']], []],
  [[['CIRCLE', '200']], ['D1', 'D2']],
  [[['CIRCLE', '900,1']], ['D1']],
  [[['NEAREST', '']], ['D1']],
  [
    [
      ['NEAREST', ''],
      ['AROUND', '201'],
    ],
    ['D1', 'D2', 'D3'],
  ],
  [[['AROUND', '201']], []],
  // Without previous units a box stays empty, and others start from all enemies.
  [
    [
      ['CIRCLE', '1'],
      ['BOX', '900,900'],
    ],
    [],
  ],
  [
    [
      ['CIRCLE', '1'],
      ['NEAREST', ''],
    ],
    ['D1'],
  ],
  [[['SELF', '']], ['A1']],
] satisfies [[string, string][], string[]][])('%j finds %j', (types, found) => {
  expect(select(types)).toEqual(found);
});

test('a companion doesn’t prevent a skill from finding its only enemy', () => {
  const find = (...types: string[]) => {
    const stage = new BattleStage({
      more: [
        rows(
          HSelectConfigLO,
          types.map((type) => ({ id: type, type })),
        ),
        rows(HSelectChainConfigLO, [{ id: 'C', selectIds: types }]),
      ],
      defenders: [
        { type: 'PET', skillIds: [] },
        { type: 'MONSTER', skillIds: [] },
      ],
    });
    stage.defender.attrs.setHP(0);
    const chain = new SHSelectChain();
    chain.init(stage.attacker, 'C', 0);
    return chain.exec().map(({ id }) => id);
  };
  expect([find('NEAREST'), find('SELECTABLE', 'NEAREST')]).toEqual([[], ['D3']]);
});

test('in battles where units stay in place only the fixed box has limits', () => {
  const find = (type: string) => select([[type, '100,10']], false);
  expect([find('BOX'), find('CIRCLE'), find('FIXED_BOX')]).toEqual([['D1', 'D2', 'D4'], ['D1', 'D2', 'D4'], ['D1']]);
});
