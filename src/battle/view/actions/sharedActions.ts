import { SHBuffConfigLO } from '#tables/battle/SHBuffConfigLO';
import { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';
import type {
  AddAttrsRecord,
  BonusDamageRecord,
  BuffRecord,
  EffectRecord,
  ElementDamageRecord,
  GenerateMonsterRecord,
  InitRecord,
  PassiveRecord,
  SkillReleaseRecord,
  TimeRecoverRecord,
  ValueRecord,
} from '../../sim/data/BattleRecords';
import { type BattleReportType, BuffAlterType, PassiveAlterType } from '../../sim/data/BattleReportType';
import { DamageState } from '../../sim/data/DamageState';
import { SHBattleConfig } from '../../sim/data/SHBattleConfig';
import type { BattleActorBase } from '../actors/BattleActorBase';
import { BattleEvent } from '../base/BattleEvent';
import { type ActionClass, BattleReportAction, type Played, UnitAction } from './BattleReportAction';

const KNOCK_BACK_MS = 70;

/** A buff comes, changes or goes: its effect and its mark on the unit. */
export class BuffAction extends UnitAction<BuffRecord> {
  protected override readonly logName = 'buff战报';

  protected override playOn(actor: BattleActorBase, report: BuffRecord): Played {
    const effectId = SHBuffConfigLO.get(report.buffId)?.effectId;
    if (effectId && report.alterType !== BuffAlterType.UPDATE) {
      if (report.alterType === BuffAlterType.ADD) {
        actor.data.addCornerMark(effectId);
        showEffect(actor, effectId);
      } else {
        actor.data.removeCornerMark(effectId);
        this.room.effectMgr.removeEffectByEffectId(actor, effectId);
      }
      this.room.event(BattleEvent.MARK_CHANGE);
    }
    actor.attrs?.updateAttrs(report.attrChange, 0, report.owner);
    if (report.addState) actor.states?.addUnitState(report.addState);
    if (report.removeState) actor.states?.removeState(report.removeState);
    return this.playNested(report);
  }
}

/** A passive fires or ends, an immortal's too. */
export class PassiveAction extends UnitAction<PassiveRecord> {
  protected override readonly logName = '被动战报';

  protected override playOn(actor: BattleActorBase, report: PassiveRecord): Played {
    const { room } = this;
    const effectId = SHPassiveConfigLO.get(report.passiveId)?.effectId;
    if (report.altertType === PassiveAlterType.TRIGGER) {
      const immortal = report.originId && room.unitMgr.getInfoById(report.originId);
      if (immortal) room.event(BattleEvent.ADD_PASSIVE, immortal);
      if (effectId) showEffect(actor, effectId);
    } else if (report.altertType === PassiveAlterType.REMOVE && effectId) {
      room.effectMgr.removeEffectByEffectId(actor, effectId);
    }
    this.applyChanges(report.id2AttrChange);
    return this.playNested(report);
  }
}

/** The changes that an effect makes without a hit. */
export class EffectAction extends BattleReportAction<EffectRecord> {
  protected override readonly logName = '效果战报';

  protected override onPlay(report: EffectRecord): Played {
    this.applyChanges(report.id2AttrChange, DamageState.HIT);
    return this.playNested(report);
  }
}

/** Extra damage, a number of its own beside that of the hit. */
export class BonusDamageAction extends UnitAction<BonusDamageRecord> {
  protected override readonly logName = '附伤战报';

  protected override playOn(actor: BattleActorBase, report: BonusDamageRecord): Played {
    actor.attrs?.updateAttrs(report.attrChange, 0, null, true);
    return this.playNested(report);
  }
}

/** Changes that belong to no hit, such as what a passive did on a miss. */
export class ValueReportAction extends UnitAction<ValueRecord> {
  protected override readonly logName = '值战报';

  protected override playOn(actor: BattleActorBase, report: ValueRecord): Played {
    actor.attrs?.updateAttrs(report.attrChange);
    return this.playNested(report);
  }
}

/** Each element has its own number; their sum has none. */
export class ElementDamageAction extends UnitAction<ElementDamageRecord> {
  protected override readonly logName = '元素伤害战报';

  protected override playOn({ attrs, pops }: BattleActorBase, report: ElementDamageRecord): Played {
    const { attrChange, elementDamage } = report;
    attrs?.updateAttrs(attrChange, 0, null, false, 'HP');
    attrs?.changeHP(attrChange?.HP ?? 0, DamageState.HIT, null, false);
    for (const element in elementDamage) pops?.additionalHp(elementDamage[element] ?? 0, element);
    return this.playNested(report);
  }
}

/** Life that comes back by itself. */
export class TimeRecoverAction extends UnitAction<TimeRecoverRecord> {
  protected override playOn(actor: BattleActorBase, report: TimeRecoverRecord): void {
    actor.attrs?.updateAttrs(report.attrChange, 0, report.owner);
  }
}

/** Attributes that a start effect or the passing of time has raised. */
export class AddAttrsAction extends UnitAction<AddAttrsRecord> {
  protected override playOn(actor: BattleActorBase, report: AddAttrsRecord): void {
    actor.attrs?.updateAttrs(report.attrChange);
  }
}

/** What the start effects have changed before the first blow. */
export class InitAction extends BattleReportAction<InitRecord> {
  protected override onPlay(report: InitRecord): void {
    this.applyChanges(report.attrChange, 0, null);
  }
}

/** A new wave enters. */
export class GenerateMonsterAction extends BattleReportAction<GenerateMonsterRecord> {
  protected override onPlay({ units }: GenerateMonsterRecord): void {
    for (const unit of units) this.room.unitMgr.createUnit(unit);
    this.room.sortUnit();
  }
}

/** What a release looks like is shown with the record of its targets. */
export class ReleaseAction extends BattleReportAction<SkillReleaseRecord> {
  protected override onPlay(): void {}
}

/** The records that every room plays alike. */
export const SHARED_ACTIONS = {
  BUFF: BuffAction,
  PASSIVE: PassiveAction,
  EFFECT: EffectAction,
  BONUS_DAMAGE: BonusDamageAction,
  VALUE_REPORT: ValueReportAction,
  ELEMENT_DAMAGE: ElementDamageAction,
  TIME_RECOVER: TimeRecoverAction,
  ADD_ATTRS: AddAttrsAction,
  INIT: InitAction,
  GENERATE_MONSTER: GenerateMonsterAction,
  SKILL_RELEASE: ReleaseAction,
} satisfies Partial<Record<BattleReportType, ActionClass>>;

/** A heavy blow throws its target away from whoever dealt it. */
export function knockBack(target: BattleActorBase, casterId: string | null): void {
  const caster = target.room.unitMgr.getActorById(casterId);
  if (!caster) return;
  target.mover?.moveX(target.x + SHBattleConfig.KnockBack_Distance * (caster.x < target.x ? 1 : -1), KNOCK_BACK_MS);
}

function showEffect(actor: BattleActorBase, effectId: string): void {
  actor.room.effectMgr.playEffectById(actor, effectId);
  actor.pops?.playPopStateByEffectId(effectId);
}
