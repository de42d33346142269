import { expect, test } from 'vitest';
import { BattleStage } from '#test/battle/BattleStage';

const HELP = { id: 'HELP', selectChainId: 'ENEMIES', effectChainIds: ['HIT'], cd: 6000, weight: 1 };

test('companions cast in turn, and wait while their player can’t act', () => {
  const partner = { type: 'PARTNER' as const, skillIds: ['HELP'] };
  const stage = new BattleStage({
    skills: [HELP],
    attackers: [partner, partner, partner],
    defender: { values: { HP: 9999 } },
  });
  stage.scene.battleMode.battleMoleType = 0;
  stage.run(25000);
  const turns = stage.told('SKILL_SING').map(({ owner, time }) => [owner, time]);
  // The first step of the AI is at 66 ms, and starts the turns.
  expect(turns).toEqual([
    ['A2', 6066],
    ['A3', 12066],
    ['A4', 18066],
    ['A2', 24066],
  ]);
  stage.attacker.attrs.setHP(0);
  stage.run(12000);
  expect(stage.told('SKILL_SING')).toHaveLength(4);
});

test('units walk to their targets where this is allowed, and stop near them', () => {
  const stage = new BattleStage({ defender: { type: 'MONSTER' } });
  const { attacker, defender, scene } = stage;
  scene.battleMode.canMove = true;
  defender.ai?.pause();
  defender.moveTo(600, -300);
  stage.run(5000);
  expect(attacker.x).toBe(412);
  const walked = stage.told('MOVE');
  expect(walked[0]).toMatchObject({ owner: 'A1', pointX: -188, pointY: -300, face: true, time: 66 });
  expect(walked.every(({ owner }) => owner === 'A1')).toBe(true);

  attacker.ai?.setMoveSpeed([20, 9]);
  attacker.ai?.onEnable();
  defender.moveTo(1000, -300);
  stage.run(33);
  expect(attacker.x).toBe(432);
});

test('a unit waits for a target out of its skill’s reach, and walks on if the target doesn’t come', () => {
  const reach = { selectChainId: 'ENEMIES', effectChainIds: ['HIT'], weight: 1 };
  const stage = new BattleStage({
    skills: [
      { ...reach, id: 'FAR', skillType: 'NORMAL', range: [300, 50] },
      { ...reach, id: 'CLOSE', range: [220, 50] },
    ],
    attacker: { skillIds: ['FAR', 'CLOSE'] },
    defender: { type: 'MONSTER' },
  });
  const { attacker, defender, scene } = stage;
  scene.battleMode.canMove = true;
  defender.ai?.pause();
  defender.moveTo(90, -300);
  attacker.skills.updateSkill(attacker.skills.getSkills()[1] ?? null);
  stage.run(2000);
  expect(attacker.x).toBe(-200);
  stage.run(1000);
  expect(attacker.x).toBe(-128);
  expect(stage.told('SKILL_SING')[0]).toMatchObject({ owner: 'A1', skillId: 'CLOSE' });
});

test('MP regenerates faster with more haste, up to a limit', () => {
  const constants = { MP_RESTORE_TIME: 5000, MP_DEFAULT_RESTORE: 10 };
  const hasty = { values: { MP: 500, MP_RESTORE_SPEED: 0.2, HASTE: 0.9 } };
  const stage = new BattleStage({ constants, attacker: hasty, defender: { values: { MP: 500 } } });
  for (const unit of stage.scene.unitMgr.unitinfos) unit.attrs.setMP(0);
  stage.run(6000);
  const gains = (id: string) =>
    stage
      .told('ADD_ATTRS')
      .filter(({ owner }) => owner === id)
      .map(({ time }) => Math.round(time));
  expect(gains('A1').slice(0, 3)).toEqual([526, 1053, 1579]);
  expect(gains('D1')).toEqual([5000]);
});
