import { expect, test } from 'vitest';
import { SHAngerConfigLO } from '#tables/battle/SHAngerConfigLO';
import { rows } from '#tables/core/TableWriter';
import { BattleStage } from '#test/battle/BattleStage';
import { complaints } from '#test/battle/complaints';
import { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import type { AttrChange, BattleRecord } from '../data/BattleRecords';
import { DamageState } from '../data/DamageState';
import { UnitState } from '../data/UnitState';

const change = (stage: BattleStage, hp: number, context = new SHBattleContext(), reports: BattleRecord[] = []) =>
  stage.defender.attrs.modify(stage.attacker, 'HP', hp, context, reports) as AttrChange;

test('shields absorb a hit in the order in which they were added, and the end of the last is reported', () => {
  const stage = new BattleStage();
  const { defender, scene } = stage;
  const heard: unknown[] = [];
  scene.on(SHEventType.COST_SHIELD, {}, (_unit, absorbed, uuid) => heard.push([uuid, absorbed]));
  scene.on(SHEventType.SHIELD_DISAPPEAR, {}, () => heard.push('gone'));
  defender.addShield(1, 100);
  defender.addShield(2, 500);
  expect(change(stage, -300)).toEqual({ SHIELD: -300, HP: 0 });
  expect([...defender.buffs.buff2Shield]).toEqual([[2, 300]]);
  expect(change(stage, -350.5)).toEqual({ SHIELD: -300, HP: -51 });
  expect(heard).toEqual([[1, -100], [2, -300], [2, -300], 'gone']);
  expect(defender.attrs.hp).toBe(949);
});

test('damage gives anger by the share of HP lost, but not during a pause of anger', () => {
  const stage = new BattleStage({
    more: [
      rows(SHAngerConfigLO, [
        { id: 10, addAnger: 5 },
        { id: 25, addAnger: 20 },
        { id: 26, addAnger: 99 },
      ]),
    ],
    defender: { values: { HP: 10000 } },
  });
  stage.run(33);
  expect(change(stage, -250)).toEqual({ HP: -250, ANGER: 20 });
  expect(change(stage, -99)).toEqual({ HP: -99 });
  stage.defender.attrs.nextObtainAngerTime = stage.scene.execTime;
  expect(change(stage, -250)).toEqual({ HP: -250 });
});

test('a unit without MP gets 1000, and one with MP has it as its maximum', () => {
  const stage = new BattleStage({ defender: { values: { MP: 350 } } });
  expect([stage.attacker.attrs.mp, stage.attacker.attrs.mpMax]).toEqual([1000, 1000]);
  expect([stage.defender.attrs.mp, stage.defender.attrs.mpMax]).toEqual([350, 350]);
});

test('a unit without a maximum of HP uses its HP as maximum, and survives a hit', () => {
  const { attacker, defender } = new BattleStage({ defender: { values: { HP: 800, HP_MAX: 0 } } });
  defender.attrs.modify(attacker, 'HP', -100, new SHBattleContext(), []);
  expect([defender.attrs.hp, defender.attrs.hpMax]).toEqual([700, 800]);
});

test.each([
  ['heals end at the maximum', 5000, () => {}, { HP: 5000 }, 1000],
  ['a ban on healing', 50, (unit) => unit.addUnitState(UnitState.BAN_HEAL), { HP: 0 }, 500],
  ['a unit that cannot be hurt', -50, (unit) => unit.addUnitState(UnitState.IMMOBI_DAMAGE), { HP: 0 }, 500],
] satisfies [string, number, (unit: BattleStage['defender']) => void, AttrChange, number][])(
  '%s',
  (_name, amount, prepare, expected, hp) => {
    const stage = new BattleStage();
    stage.defender.attrs.setHP(500);
    prepare(stage.defender);
    expect(change(stage, amount)).toEqual(expected);
    expect(stage.defender.attrs.hp).toBe(hp);
  },
);

test('changes by NaN are ignored', () => {
  const said = complaints();
  const stage = new BattleStage();
  change(stage, Number.NaN);
  stage.defender.attrs.changeVal('ATTACK', Number.NaN);
  expect(stage.defender.data.attr).toMatchObject({ HP: 1000, ATTACK: 100 });
  expect(said).toEqual(['changeHP is NaN:val: NaN', 'changeVal is NaN:property: ATTACK']);
});

test('a hit can also lower the maximum HP, and a death is reported once until the revival', () => {
  const stage = new BattleStage();
  const { attacker, defender } = stage;
  const context = new SHBattleContext();
  context.addSkillState(DamageState.DE_HP_MAX);
  expect(change(stage, -100, context)).toEqual({ HP: -100, HP_MAX: -100 });
  const reports: BattleRecord[] = [];
  change(stage, -2000, undefined, reports);
  change(stage, -1, undefined, reports);
  expect(reports.map(({ type, owner }) => [type, owner])).toEqual([['DEATH', 'D1']]);
  expect([attacker.damage, defender.endureDamgeVal]).toEqual([2101, 2101]);
  defender.attrs.revive();
  defender.attrs.revive(500);
  expect([defender.attrs.hp, defender.isDie()]).toEqual([1, false]);
  expect(stage.told('REVIVE')).toMatchObject([{ hp: 1, unit: { id: 'D1' } }]);
  change(stage, -2000, undefined, reports);
  expect(reports).toHaveLength(2);
});
