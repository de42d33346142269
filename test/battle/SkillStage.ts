import { SHBattleContext } from '#battle/sim/core/SHBattleContext';
import { SHSkillContext } from '#battle/sim/core/SHSkillContext';
import type { BattleRecord } from '#battle/sim/data/BattleRecords';
import type { SkillEffectRow } from '#battle/sim/data/rows';
import type { SHSkill } from '#battle/sim/skill/SHSkill';
import { SHSkillHelper } from '#battle/sim/skill/SHSkillHelper';
import { BattleStage, type StageSetup } from './BattleStage';

/** A stage with one skill effect, which the attacker's hits apply one by one. All hits belong to one cast. */
export class SkillStage extends BattleStage {
  readonly skill: SHSkill;
  readonly cast: SHSkillContext;
  /** The calculation of the last hit. */
  context = new SHBattleContext();

  constructor(effect: Partial<SkillEffectRow>, setup: StageSetup = {}) {
    super({
      ...setup,
      effects: [{ id: 'E', ...effect }, ...(setup.effects ?? [])],
      skills: [{ id: 'S', selectChainId: 'ENEMIES', effectChainIds: ['E'] }, ...(setup.skills ?? [])],
    });
    const skill = SHSkillHelper.initSkill(this.attacker, 'S');
    if (!skill) throw new Error('SkillStage: no skill');
    this.skill = skill;
    this.cast = new SHSkillContext(skill);
    this.attacker.changeActionState('RELEASE');
  }

  /** One hit; gives its record, null when there is none. */
  hit(target = this.defender): BattleRecord | null {
    this.context = new SHBattleContext(this.cast);
    const [chain] = this.skill.multistageEffector;
    return chain?.exec(this.attacker, target, this.context).valueReport ?? null;
  }
}
