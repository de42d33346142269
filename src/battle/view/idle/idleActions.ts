import { WeaponType } from '#ui/role/WeaponType';
import type {
  BattleRecord,
  DamageRecord,
  DodgeRecord,
  MoveRecord,
  SkillEffectRecord,
  SkillMoveRecord,
  SkillSingRecord,
  SkillSprintRecord,
  UpdateMainRoleRecord,
} from '../../sim/data/BattleRecords';
import { SHMoveType } from '../../sim/data/BattleReportType';
import { DamageState } from '../../sim/data/DamageState';
import { UnitState } from '../../sim/data/UnitState';
import { BattleReportAction, type Played, UnitAction } from '../actions/BattleReportAction';
import { knockBack } from '../actions/sharedActions';
import { BuiltInEffect } from '../base/BuiltInEffect';
import { RoleAnimName } from '../figure/RoleAnimName';
import { PopStateType } from '../pops/popKinds';
import type { CHActor } from './CHActor';
import type { CHBattleScene } from './CHBattleScene';

/** Shorter sprints aren't shown. */
const SHORTEST_SPRINT = 6;

/** The action of a record in the idle battle. No action waits for its end. */
abstract class CHReportAction<Report extends BattleRecord = BattleRecord> extends UnitAction<Report, CHBattleScene> {}

/** Shows one step of a walking unit. */
export class CHMoveAction extends CHReportAction<MoveRecord> {
  protected override playOn(actor: CHActor, { face, pointX, pointY }: MoveRecord): void {
    actor.facing?.faceRight(face);
    actor.stepTo(pointX, pointY);
  }
}

/** Shows a dash to the target. */
export class CHSprintAction extends CHReportAction<SkillSprintRecord> {
  protected override playOn(actor: CHActor, { face, pointX, pointY, costTime }: SkillSprintRecord): void {
    if (Math.abs(actor.x - pointX) < SHORTEST_SPRINT) {
      actor.mover?.setPos(pointX, pointY);
      return;
    }
    actor.facing?.faceRight(face);
    this.room.effectMgr.playEffectById(actor, BuiltInEffect.WEIYI_PROCEED);
    actor.spine?.playAnimOnEndRunStand(RoleAnimName.PLAYER_MOVE);
    actor.mover?.moveTo(pointX, pointY, costTime);
  }
}

/** Shows the walk, dash or leap at the beginning of a skill. */
export class CHSkillMoveAction extends CHReportAction<SkillMoveRecord> {
  protected override playOn(actor: CHActor, { moveType, face, pointX, pointY, costTime }: SkillMoveRecord): void {
    if (moveType !== SHMoveType.MOVE) {
      const name = moveType === SHMoveType.DASH ? RoleAnimName.PLAYER_MOVE : RoleAnimName.PLAYER_FLIP;
      actor.switchWeapon(WeaponType.quan);
      if (!actor.spine?.isPlaying(name)) actor.spine?.playAnimOnEndRunStand(name);
    }
    actor.facing?.faceRight(face);
    actor.mover?.moveTo(pointX, pointY, costTime);
  }
}

/** Turns a unit to its target and starts its cast. */
export class CHSingAction extends CHReportAction<SkillSingRecord> {
  protected override playOn(actor: CHActor, report: SkillSingRecord): void {
    actor.facing?.faceToTarget(this.room.unitMgr.getActorById(report.skillTargets?.[0]));
    this.room.skillMgr.getSkill(actor, report.skillId).sing(report);
  }
}

/** Shows the effects of a released cast on all its targets. */
export class CHSkillEffectAction extends CHReportAction<SkillEffectRecord> {
  protected override playOn(actor: CHActor, { skillId, targets = [] }: SkillEffectRecord): void {
    this.room.skillMgr.getSkill(actor, skillId).play(targets);
  }
}

/** Shows a hit or a miss. */
export class CHDamageAction extends CHReportAction<DamageRecord> {
  protected override playOn(actor: CHActor, report: DamageRecord): Played {
    const { id2AttrChange, state, owner, castId } = report;
    for (const id in id2AttrChange) {
      this.room.unitMgr.getActorById(id)?.attrs?.updateAttrs(id2AttrChange[id], state, owner, true);
    }
    if (state & DamageState.DODGE) {
      actor.spine?.playDodge();
      actor.pops?.playPopState(PopStateType.DODGE);
    }
    if (state & DamageState.KNOCKBACK) knockBack(actor, castId);
    return this.playNested(report);
  }
}

/** Shows the hero rolling aside to dodge. */
export class CHDodgeAction extends CHReportAction<DodgeRecord> {
  protected override playOn(actor: CHActor, { pointX, pointY, moveTime }: DodgeRecord): void {
    actor.playSkillEnd();
    actor.switchWeapon(WeaponType.quan);
    actor.spine?.playAnimOnEndRunStand(RoleAnimName.ROLL);
    actor.mover?.moveTo(pointX, pointY, moveTime);
  }
}

/** Shows the interruption of a cast. */
export class CHBreakSkillAction extends CHReportAction {
  protected override playOn(actor: CHActor): void {
    actor.playSkillEnd();
    actor.spine?.playStand();
  }
}

/** Sets the unit's state to dead, which shows its death. */
export class CHDeathAction extends CHReportAction {
  protected override playOn(actor: CHActor): void {
    actor.states?.addUnitState(UnitState.DEATH);
  }
}

/** Brings the hero or the companion up to date with the player's data. */
export class CHUpdateMainRoleAction extends BattleReportAction<UpdateMainRoleRecord, CHBattleScene> {
  protected override onPlay({ unit }: UpdateMainRoleRecord): void {
    this.room.unitMgr.updateUnit(unit);
  }
}
