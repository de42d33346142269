import { Sounds } from '#framework/audio/Sounds';
import type {
  BattleRecord,
  ChangeSkillCdRecord,
  DamageRecord,
  DodgeRecord,
  QingGongRecord,
  SkillCdReduceRecord,
  SkillEffectRecord,
  SkillSingRecord,
} from '../../sim/data/BattleRecords';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { DamageState } from '../../sim/data/DamageState';
import { BuiltInEffect } from '../base/BuiltInEffect';
import { RoleAnimName } from '../figure/RoleAnimName';
import type { RoundActor } from '../round/RoundActor';
import type { Played } from './BattleReportAction';
import { RoundAction } from './RoundAction';
import { knockBack } from './sharedActions';

/** A unit turns to its target and begins its cast. */
export class SingAction extends RoundAction<SkillSingRecord> {
  protected override readonly logName = '吟唱战报';

  protected override playOn(actor: RoundActor, { mp, anger, skillId, skillTargets = [] }: SkillSingRecord): Played {
    actor.attrs?.setMP(mp);
    actor.attrs?.setAnger(anger);
    const known = actor.type === BattleUnitType.PLAYER ? actor.attached.target : actor.attached.belongToActor;
    actor.facing?.faceToTarget(known ?? this.room.unitMgr.getActorById(skillTargets[0]));
    return actor.getSkill(skillId).sing(skillTargets);
  }
}

/** The cast is released: its effects, on each of its targets. */
export class SkillEffectAction extends RoundAction<SkillEffectRecord> {
  protected override readonly logName = '作用战报';

  protected override playOn(actor: RoundActor, { mp, skillId, targets = [] }: SkillEffectRecord): Played {
    actor.attrs?.setMP(mp);
    // At once: when the blow arrives, its targets may long have paid for a cast of their own, or got over a stun.
    for (const { owner, curState, mp: mpLeft } of targets) {
      const target = this.room.unitMgr.getActorById(owner);
      target?.states?.setState(curState);
      target?.attrs?.setMP(mpLeft);
    }
    return actor.getSkill(skillId).play(targets);
  }
}

/** One hit, also one that misses. */
export class DamageAction extends RoundAction<DamageRecord> {
  protected override readonly logName = '伤害战报';

  protected override playOn(actor: RoundActor, report: DamageRecord): Played {
    const { id2AttrChange, state, castId } = report;
    const { unitMgr, effectMgr } = this.room;
    for (const id in id2AttrChange)
      unitMgr.getActorById(id)?.attrs?.updateAttrs(id2AttrChange[id], state, castId, true);
    if (state & DamageState.DODGE) {
      actor.spine?.playDodge();
      actor.pops?.playPopState('DODGE');
    }
    if (report.dodge && report.derateDamage > 0) actor.pops?.changeDodge(report.derateDamage);
    if (actor.data.shield > 0) effectMgr.playEffectById(actor, BuiltInEffect.HuDun_Hit);
    if (state & DamageState.KNOCKBACK) knockBack(actor, castId);
    return this.playNested(report);
  }
}

/** A unit tumbles out of a blow's way. */
export class DodgeAction extends RoundAction<DodgeRecord> {
  protected override readonly logName = '闪身战报';

  protected override playOn(actor: RoundActor, report: DodgeRecord): Played {
    const { x: fromX, data } = actor;
    breakSkill(actor);
    this.applyChanges(report.id2AttrChange);
    this.room.effectMgr.playEffectById(actor, BuiltInEffect.ShanShen);
    actor.spine?.playAnimOnEndRunStand(RoleAnimName.ROLL);
    const to = this.room.placeOf(actor, report.pointX, report.pointY);
    actor.mover?.moveTo(to.x, to.y, report.moveTime);
    data.isDodgeing = true;
    actor.timer.once(report.moveTime, actor, () => {
      data.isDodgeing = false;
      actor.facing?.faceToByPos(fromX);
    });
    return this.playNested(report);
  }
}

/** A cast is interrupted. */
export class BreakSkillAction extends RoundAction<BattleRecord> {
  protected override readonly logName = '打断战报';

  protected override playOn(actor: RoundActor): void {
    breakSkill(actor);
    // The blow may have been shown a moment before its record came.
    if (!actor.spine?.isPlaying(RoleAnimName.HIT)) actor.spine?.playStand();
    actor.pops?.playPopState('BREAK');
  }
}

/** A leap out of the way is shown like a cast. */
export class QingGongAction extends RoundAction<QingGongRecord> {
  protected override playOn(actor: RoundActor, { passiveId }: QingGongRecord): void {
    void actor.getSkill(passiveId).sing([]);
  }
}

/** A skill is ready again at another time than it was. */
export class SkillCdReduceAction extends RoundAction<SkillCdReduceRecord> {
  protected override playOn(actor: RoundActor, { skillId, lastTime }: SkillCdReduceRecord): void {
    actor.getSkill(skillId).nextPlayTime = actor.timer.currTimer + lastTime;
  }
}

/** A skill's cooldown is another from now on. */
export class ChangeSkillCdAction extends RoundAction<ChangeSkillCdRecord> {
  protected override playOn(actor: RoundActor, { skillId, cd }: ChangeSkillCdRecord): void {
    actor.getSkill(skillId).cd = cd;
  }
}

function breakSkill(actor: RoundActor): void {
  actor.playSkillEnd();
  actor.sound?.play(actor.isAttacker ? Sounds.battle_break_ower : Sounds.battle_break);
}
