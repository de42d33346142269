import { expect, test } from 'vitest';
import { BuffStage } from '#test/battle/BuffStage';
import { SHBattleContext } from '../../core/SHBattleContext';

const ART = { id: 'ART', tag: 'T', selectChainId: 'ENEMIES', effectChainIds: ['HIT'], weight: 1 };
const defender = { skillIds: ['DAO_NORMAL', 'ART'] };
const LASTING = { effectType: 'DECAY', buffType: 'ONCE', layer: 9 };

function kill(stage: BuffStage): void {
  stage.defender.attrs.modify(stage.attacker, 'HP', -2000, new SHBattleContext(), []);
}

test('a unit with the buff is revived once a battle, unless it is poisoned', () => {
  const stage = new BuffStage(
    { effectType: 'IMMUNO_DEATH', content: '0.3,0.1' },
    { buffs: [{ ...LASTING, id: 'VENOM', effectType: 'POISON_STATE' }] },
  );
  stage.add();
  kill(stage);
  expect([stage.defender.isDie(), stage.defender.attrs.hp]).toEqual([false, 301]);
  expect(stage.records.map(({ type }) => type)).toEqual(['BUFF', 'DEATH', 'REVIVE', 'BUFF', 'BUFF']);
  stage.remove(stage.add());
  expect(stage.defender.attrs.hp).toBe(401);
  stage.add();
  kill(stage);
  expect([stage.defender.isDie(), stage.defender.buffs.buffStateMap.size]).toEqual([true, 0]);

  const poisoned = new BuffStage(
    { effectType: 'IMMUNO_DEATH', content: '0.3,0.1' },
    { buffs: [{ ...LASTING, id: 'VENOM', effectType: 'POISON_STATE' }] },
  );
  poisoned.add();
  poisoned.add(poisoned.defender, 'VENOM');
  kill(poisoned);
  expect([poisoned.defender.isDie(), poisoned.defender.attrs.hp]).toEqual([true, -1000]);
});

test('each tick can remove harmful buffs by chance', () => {
  const row = { effectType: 'PRO_REMOVE_ALL_DEBUFF', content: '1', buffType: 'REPEAT', effectTimes: 2, time: 1000 };
  const stage = new BuffStage(row, { buffs: [{ ...LASTING, id: 'BAD', dispelType: 'HARMFUL' }] });
  stage.add();
  for (let i = 0; i < 2; i++) stage.add(stage.defender, 'BAD');
  stage.run(2100);
  expect(stage.told('BUFF').map(({ buffId, alterType }) => `${buffId} ${alterType}`)).toEqual([
    ...['B ADD', 'BAD ADD', 'BAD ADD', 'BAD REMOVE', 'BAD REMOVE', 'B UPDATE', 'B REMOVE'],
  ]);
});

test('useful buffs are refused by chance, and harmful ones aren’t', () => {
  const buffs = [
    { ...LASTING, id: 'GOOD', dispelType: 'USEFUL' },
    { ...LASTING, id: 'BAD', dispelType: 'HARMFUL' },
  ];
  const stage = new BuffStage({ effectType: 'ADD_USEFUL_BUFF_FAIL_PRO', content: '1' }, { buffs });
  const state = stage.add();
  const tryBoth = () => ['GOOD', 'BAD'].map((id) => stage.add(stage.defender, id) !== null);
  expect(tryBoth()).toEqual([false, true]);
  stage.remove(state);
  expect(tryBoth()).toEqual([true, true]);
});

test('martial arts are delayed from the moment when the first could be cast', () => {
  const stage = new BuffStage({ effectType: 'SKILL_DELAY_BUFF', content: '3000' }, { skills: [ART], defender });
  const { skills } = stage.defender;
  const [normal, art] = skills.getSkills();
  const mayCast = () => [normal, art].map((skill) => skill && skills.checkSkill(skill, false, false));
  stage.add();
  stage.scene.unitMgr.forEach((unit) => {
    unit.ai?.pause();
  });
  stage.run(5000);
  expect(mayCast()).toEqual([true, false]);
  stage.run(2900);
  expect(mayCast()).toEqual([true, false]);
  stage.run(200);
  expect(mayCast()).toEqual([true, true]);
  expect(stage.defender.buffs.buffStateMap.size).toBe(0);
});

test('a skill has another type or other targets while the buff lasts', () => {
  const stage = new BuffStage(
    { effectType: 'CHANGE_SKILL_TYPE', content: 'T,true' },
    {
      skills: [ART, { ...ART, id: 'ZERO', tag: '0', isPhsy: true }],
      defender: { skillIds: ['ART', 'ZERO'] },
      buffs: [{ ...LASTING, id: 'AIM', effectType: ' CHANGE_SELECTID_ADD_PASSIVE', content: 'T,ENEMIES,P' }],
      passives: [{ id: 'P', type: 'SUCK_MP', phases: ['EFFECT_ADJUST'] }],
    },
  );
  const [art, zero] = stage.defender.skills.getSkills();
  const state = stage.add();
  expect([art?.isPhsy, zero?.isPhsy]).toEqual([true, true]);
  stage.remove(state);
  // The former flag goes to the skill whose tag equals the flag's text.
  expect([art?.isPhsy, zero?.isPhsy]).toEqual([true, false]);

  const selector = art?.selector;
  const aim = stage.add(stage.defender, 'AIM');
  expect(art?.selector).not.toBe(selector);
  stage.remove(aim);
  expect(art?.selector).toBe(selector);
  expect(stage.told('PASSIVE').map(({ altertType }) => altertType)).toEqual(['ADD']);
});

test('a unit with the buff takes a share of its caster’s damage', () => {
  const stage = new BuffStage({ effectType: 'SHARE_DAMAGE' });
  const { attacker, defender: friend } = stage;
  const state = stage.add();
  stage.add(attacker);
  expect(attacker.shareDamageUnits).toEqual([friend.id]);
  stage.remove(state);
  expect(attacker.shareDamageUnits).toEqual([]);
});

test('a group can hold several kinds of buffs, and each is removed by its own handler', () => {
  const stage = new BuffStage(
    { effectType: 'ADD_ATTRS', content: 'ATTACK:1', layer: 1 },
    { buffs: [{ ...LASTING, id: 'STUN', effectType: 'STUN', group: 'B' }] },
  );
  stage.add(stage.defender, 'STUN');
  stage.add();
  expect([stage.defender.isControl(), stage.defender.getAttr('ATTACK')]).toEqual([false, 200]);
});
