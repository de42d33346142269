import { SHBuffMgr } from '#battle/sim/buff/SHBuffMgr';
import type { SHBuffState } from '#battle/sim/buff/SHBuffState';
import { SHBattleContext } from '#battle/sim/core/SHBattleContext';
import { SHSkillContext } from '#battle/sim/core/SHSkillContext';
import { SHTempInfoKey } from '#battle/sim/core/SHTempInfoKey';
import type { BattleMAInfoVo } from '#battle/sim/data/BattleInitInfo';
import { SHPassiveChainContext } from '#battle/sim/passive/SHPassiveChainContext';
import { SHPassiveMgr } from '#battle/sim/passive/SHPassiveMgr';
import type { SHPassiveState } from '#battle/sim/passive/SHPassiveState';
import type { SHPassiveType } from '#battle/sim/passive/SHPassiveType';
import type { SHSkill } from '#battle/sim/skill/SHSkill';
import { SHSkillHelper } from '#battle/sim/skill/SHSkillHelper';
import type { SHUnit } from '#battle/sim/unit/SHUnit';
import { rows } from '#tables/core/TableWriter';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { BattleStage, type StageSetup } from './BattleStage';

export interface PassiveSetup extends StageSetup {
  /** The defender has the passive. */
  isDefending?: boolean;
  /** Runs when the battle has begun. */
  prepare?: (stage: PassiveStage) => void;
}

const ART = { id: 'ART', costMp: 200, cd: 9000, tag: 'ART', selectChainId: 'ENEMIES', effectChainIds: ['HIT'] };
const LASTING = { effectType: 'SILENCE', buffType: 'ONCE', layer: 9 };
const DEBUFF = { ...LASTING, id: 'DEBUFF', dispelType: 'HARMFUL', group: 'D', tags: ['BAD'] };
const BOON = { ...LASTING, id: 'BOON', dispelType: 'USEFUL', group: 'B', tags: ['GOOD'] };

/**
 * A stage with one passive, which the test lets meet hits of the attacker on the defender. There are a debuff and a
 * useful buff, "DEBUFF" and "BOON", and "ART", the skill of a martial art.
 */
export class PassiveStage extends BattleStage {
  readonly owner: SHUnit;
  readonly state: SHPassiveState;
  /** The calculation of the present hit. */
  context = new SHBattleContext();
  readonly chain = new SHPassiveChainContext();

  constructor(type: SHPassiveType, content: string, { isDefending, prepare, ...setup }: PassiveSetup = {}) {
    super({
      ...setup,
      passives: [{ id: 'P', type, content, times: 99 }, ...(setup.passives ?? [])],
      buffs: [DEBUFF, BOON, ...(setup.buffs ?? [])],
      skills: [ART, ...(setup.skills ?? [])],
      more: [rows(MartialArtsConfigLO, [{ id: 1, battleType: 'JIAN' }]), ...(setup.more ?? [])],
    });
    this.owner = isDefending ? this.defender : this.attacker;
    const state = this.owner.passives.addPassive('P');
    if (!state) throw new Error(`PassiveStage: no passive of type ${type}`);
    this.state = state;
    prepare?.(this);
  }

  /** A skill of that unit; "ART" belongs to a martial art. */
  skill(skillId: string, unit = this.attacker): SHSkill {
    const info = skillId === 'ART' ? ({ baseId: 1, slotId: 1 } as BattleMAInfoVo) : null;
    const skill = SHSkillHelper.initSkill(unit, skillId, info);
    if (!skill) throw new Error(`PassiveStage: no skill ${skillId}`);
    return skill;
  }

  /** The coming hits belong to a cast of the attacker. */
  cast(skillId = 'ART'): SHSkillContext {
    const cast = new SHSkillContext(this.skill(skillId));
    cast.targets = [this.defender];
    this.context = new SHBattleContext(cast);
    return cast;
  }

  /** Lets the passive meet a hit with that damage; true when it fired. */
  hit(damage = 100): boolean {
    const { attacker, defender, context, owner, state } = this;
    context.addTempInfo(defender, SHTempInfoKey.BASE_DAMAGE, -damage);
    context.skillDamage = damage;
    if (damage > 0) context.addValue(defender, 'HP', -damage);
    const [phase = 'EFFECT_ADJUST'] = state.getSupportPhase();
    return SHPassiveMgr.execSinglePassive(owner, state, phase, attacker, defender, context, this.chain);
  }

  give(unit: SHUnit, buffId: string): SHBuffState | null {
    return SHBuffMgr.addBuff(this.attacker, unit, buffId, new SHBattleContext());
  }

  /** The HP change that the hit will bring the unit. */
  staged(unit: SHUnit): number {
    return this.context.getValue(unit, 'HP');
  }
}
