import { numbersOf } from '../core/content';
import { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import { UnitState } from '../data/UnitState';
import type { SHBattleScene } from '../scene/SHBattleScene';
import type { SHUnit } from '../unit/SHUnit';
import { BuffKind } from './BuffKind';
import type { BuffStep } from './BuffStep';
import { SHBuffEffectType } from './SHBuffEffectType';
import { SHBuffMgr } from './SHBuffMgr';

interface Rescue {
  /** The revived unit's HP, as a share of its maximum. */
  revive: number;
  /** The share of HP that the unit gains if the buff ends unused. */
  recover: number;
}

/** "revive,recover": revives its unit, once a battle. */
export class ImmunoDeathBuff extends BuffKind<Rescue> {
  constructor() {
    super({
      content: (text) => {
        const [revive = 0, recover = 0] = numbersOf(text);
        return { revive, recover };
      },
      tick: rescue,
      remove: (step) => {
        // Doesn't heal a unit that is dead for good.
        if (step.content.recover > 0 && !step.target.isDie()) healShare(step, step.content.recover);
        step.record.valueReports = null;
      },
    });
  }

  override registerEvent(scene: SHBattleScene): void {
    scene.on(SHEventType.DIE, this, this.onDie);
  }

  private onDie(unit: SHUnit): void {
    for (const state of unit.getBuffStateByEffectType(SHBuffEffectType.IMMUNO_DEATH)) {
      const context = new SHBattleContext();
      SHBuffMgr.execBuff(unit, state, context);
      SHBuffMgr.removeBuff(unit, state, context, null);
    }
  }
}

function rescue(step: BuffStep<Rescue>): false | void {
  const { target, content, record } = step;
  if (!target.isDie() || target.hasUnitState(UnitState.POISON)) return false;
  content.recover = 0;
  if (target.attrs.reviveFlag) return false;
  target.attrs.revive();
  healShare(step, content.revive);
  record.removeState = UnitState.DEATH;
}

function healShare(step: BuffStep<Rescue>, share: number): void {
  step.change('HP', step.target.attrs.hpMax * share);
}
