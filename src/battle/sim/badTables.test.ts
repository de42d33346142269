import { expect, test } from 'vitest';
import { BattleStage, quickBattle } from '#test/battle/BattleStage';
import { complaints } from '#test/battle/complaints';
import { SHBuffEffectType } from './buff/SHBuffEffectType';
import { SHBuffMgr } from './buff/SHBuffMgr';
import { SHBattleContext } from './core/SHBattleContext';
import { SHSkillEffectType } from './effect/SHSkillEffectType';
import { SHPassivePhase } from './passive/SHPassivePhase';
import { SHPassiveType } from './passive/SHPassiveType';
import { SHInitEffectType } from './start/SHInitEffectType';

const phases = Object.values(SHPassivePhase);

/** A battle of two fighters with a buff, passive and effect of every kind, all with the same content. */
function battleWith(content: string) {
  const buffs = Object.values(SHBuffEffectType).map((effectType) => ({
    id: `B_${effectType}`,
    effectType,
    content,
    buffType: 'REPEAT',
    effectTimes: 3,
    time: 400,
    layer: 2,
  }));
  const effects = Object.values(SHSkillEffectType).map((type) => ({ id: `E_${type}`, type, content }));
  const passives = Object.values(SHPassiveType).map((type) => ({ id: `P_${type}`, type, content, phases, times: 50 }));
  const starts = Object.values(SHInitEffectType).map((initType) => ({ id: `S_${initType}`, initType, content }));
  const buffIds = buffs.map(({ id }) => id);
  const skills = effects.map(({ id }) => ({ id, selectChainId: 'ENEMIES', effectChainIds: [id], weight: 1 }));
  const fighter = {
    skillIds: ['DAO_NORMAL', ...skills.map(({ id }) => id)],
    passiveIds: passives.map(({ id }) => id),
    initEffectIds: [...starts.map(({ id }) => id), 'BUFFS'],
    values: { HP: 9000, ATTACK: 10 },
  };
  return quickBattle({
    battles: [{ id: 'ALL', maxTime: 20 }],
    type: 'ALL',
    skills,
    effects,
    buffs,
    passives,
    starts: [...starts, { id: 'BUFFS', initType: 'CAST_BUFF', content: buffIds.join() }],
    attacker: fighter,
    defender: fighter,
  });
}

test.each(['', '?,?;?,?;?', '-1,-1;-1,-1;-1', '[];{}', 'true,99999999;99999999:99999999'])(
  'with "%s" as content of every row a battle still ends',
  (content) => {
    complaints();
    const { allReports, battleResult } = battleWith(content);
    expect(battleResult).toMatch(/ATTACK|DEFEND|TIME_OUT/);
    expect(allReports?.length).toBeGreaterThan(10);
  },
);

const FIRE = { id: 'FIRE', effectType: 'BURN', time: 400, layer: 5, content: '[0.5]', tags: ['HOT'] };

test.each<[string, number, Partial<Record<SHPassiveType, string>>]>([
  ['a revival that fans the fire on the dead', 500, { REVIVE: '0.3' }],
  ['fire for fire', 1e9, { PRO_LOSE_HP_CAST_BUFF: '1,0.1,FIRE', HAS_BUFF_TAG_DEATH: 'HOT,ENEMIES,0.5' }],
])('%s: the battle ends, whatever phases the rows name', (_, HP, contents) => {
  const passives = Object.entries(contents).map(([type, content]) => ({ id: type, type, content, phases, times: 1e9 }));
  const fighter = { skillIds: ['DAO_NORMAL'], passiveIds: Object.keys(contents), values: { HP } };
  const stage = new BattleStage({ buffs: [FIRE], passives, attacker: fighter, defender: fighter });
  const { attacker, defender } = stage;
  SHBuffMgr.addBuff(attacker, defender, 'FIRE', new SHBattleContext());
  for (let blow = 0; blow < 5; blow++) {
    defender.attrs.modify(attacker, 'HP', -900, new SHBattleContext(), []);
    stage.run(300);
  }
  expect(stage.records.length).toBeLessThan(5000);
});
