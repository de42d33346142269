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

/** Shows the beginning, change or end of a buff: its effect and its icon on the unit. */
export class BuffAction extends UnitAction<BuffRecord> {
  protected override readonly logName = 'buff战报';

  protected override playOn(actor: BattleActorBase, report: BuffRecord): Played {
    const effectId = SHBuffConfigLO.get(report.buffId)?.effectId;
    if (effectId && report.alterType !== BuffAlterType.UPDATE) {
      if (report.alterType === BuffAlterType.ADD) {
        actor.data.addCornerMark(effectId, report.layer);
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

/** Shows a passive, also of an immortal, when it takes effect or ends. */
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

/** Shows the changes by an effect without a hit. */
export class EffectAction extends BattleReportAction<EffectRecord> {
  protected override readonly logName = '效果战报';

  protected override onPlay(report: EffectRecord): Played {
    this.applyChanges(report.id2AttrChange, DamageState.HIT);
    return this.playNested(report);
  }
}

/** Shows extra damage as a separate number beside that of the hit. */
export class BonusDamageAction extends UnitAction<BonusDamageRecord> {
  protected override readonly logName = '附伤战报';

  protected override playOn(actor: BattleActorBase, report: BonusDamageRecord): Played {
    actor.attrs?.updateAttrs(report.attrChange, 0, null, true);
    return this.playNested(report);
  }
}

/** Shows changes that belong to no hit, such as those by a passive after a miss. */
export class ValueReportAction extends UnitAction<ValueRecord> {
  protected override readonly logName = '值战报';

  protected override playOn(actor: BattleActorBase, report: ValueRecord): Played {
    actor.attrs?.updateAttrs(report.attrChange);
    return this.playNested(report);
  }
}

/** Shows one number for each element, but none for their sum. */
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

/** Shows regenerated HP. */
export class TimeRecoverAction extends UnitAction<TimeRecoverRecord> {
  protected override playOn(actor: BattleActorBase, report: TimeRecoverRecord): void {
    actor.attrs?.updateAttrs(report.attrChange, 0, report.owner);
  }
}

/** Applies attributes that were raised by a start effect or over time. */
export class AddAttrsAction extends UnitAction<AddAttrsRecord> {
  protected override playOn(actor: BattleActorBase, report: AddAttrsRecord): void {
    actor.attrs?.updateAttrs(report.attrChange);
  }
}

/** Applies the changes by the start effects before the first hit. */
export class InitAction extends BattleReportAction<InitRecord> {
  protected override onPlay(report: InitRecord): void {
    this.applyChanges(report.attrChange, 0, null);
  }
}

/** Adds the monsters of a new wave. */
export class GenerateMonsterAction extends BattleReportAction<GenerateMonsterRecord> {
  protected override onPlay({ units }: GenerateMonsterRecord): void {
    for (const unit of units) this.room.unitMgr.createUnit(unit);
    this.room.sortUnit();
  }
}

/** Does nothing, as the release is shown with the record of its targets. */
export class ReleaseAction extends BattleReportAction<SkillReleaseRecord> {
  protected override onPlay(): void {}
}

/** The actions that are the same in all rooms. */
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

/** Throws the target of a strong hit away from the attacker. */
export function knockBack(target: BattleActorBase, casterId: string | null): void {
  const caster = target.room.unitMgr.getActorById(casterId);
  if (!caster) return;
  target.mover?.moveX(target.x + SHBattleConfig.KnockBack_Distance * (caster.x < target.x ? 1 : -1), KNOCK_BACK_MS);
}

function showEffect(actor: BattleActorBase, effectId: string): void {
  actor.room.effectMgr.playEffectById(actor, effectId);
  actor.pops?.playPopStateByEffectId(effectId);
}
