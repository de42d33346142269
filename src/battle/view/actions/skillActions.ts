import { Sounds } from '#framework/audio/Sounds';
import { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';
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

/** Turns a unit to its target and starts its cast. */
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

/** Shows the effects of a released cast on all its targets. */
export class SkillEffectAction extends RoundAction<SkillEffectRecord> {
  protected override readonly logName = '作用战报';

  protected override playOn(actor: RoundActor, { mp, skillId, targets = [] }: SkillEffectRecord): Played {
    actor.attrs?.setMP(mp);
    // Applied at once. When the hit is shown, the targets may have paid for a cast or their stun may be over.
    for (const { owner, curState, mp: mpLeft } of targets) {
      const target = this.room.unitMgr.getActorById(owner);
      target?.states?.setState(curState);
      target?.attrs?.setMP(mpLeft);
    }
    return actor.getSkill(skillId).play(targets);
  }
}

/** Shows a hit or a miss. */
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

/** Shows a unit rolling aside to dodge. */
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

/** Shows the interruption of a cast. */
export class BreakSkillAction extends RoundAction<BattleRecord> {
  protected override readonly logName = '打断战报';

  protected override playOn(actor: RoundActor): void {
    breakSkill(actor);
    // The hit may have been shown shortly before this record.
    if (!actor.spine?.isPlaying(RoleAnimName.HIT)) actor.spine?.playStand();
    actor.pops?.playPopState('BREAK');
  }
}

/** Shows a leap to dodge, which is played like a skill but has the cooldown of its passive. */
export class QingGongAction extends RoundAction<QingGongRecord> {
  protected override playOn(actor: RoundActor, { passiveId }: QingGongRecord): void {
    const leap = actor.getSkill(passiveId);
    void leap.sing([]);
    leap.nextPlayTime = leap.castTime + (SHPassiveConfigLO.get(passiveId)?.cd ?? 0);
  }
}

/** Changes the time at which a skill is ready. */
export class SkillCdReduceAction extends RoundAction<SkillCdReduceRecord> {
  protected override playOn(actor: RoundActor, { skillId, lastTime }: SkillCdReduceRecord): void {
    actor.getSkill(skillId).nextPlayTime = actor.timer.currTimer + lastTime;
  }
}

/** Changes the cooldown of a skill. */
export class ChangeSkillCdAction extends RoundAction<ChangeSkillCdRecord> {
  protected override playOn(actor: RoundActor, { skillId, cd }: ChangeSkillCdRecord): void {
    actor.getSkill(skillId).cd = cd;
  }
}

function breakSkill(actor: RoundActor): void {
  actor.playSkillEnd();
  actor.sound?.play(actor.isAttacker ? Sounds.battle_break_ower : Sounds.battle_break);
}
