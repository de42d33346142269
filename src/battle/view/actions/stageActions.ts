import type {
  BossHpRecord,
  ExitSceneRecord,
  JoinSceneRecord,
  MoveRecord,
  ReviveRecord,
  SkillMoveRecord,
  SummonRecord,
} from '../../sim/data/BattleRecords';
import { SHMoveType } from '../../sim/data/BattleReportType';
import { BattleEvent } from '../base/BattleEvent';
import { RoleAnimName } from '../figure/RoleAnimName';
import type { BaseBattleScene } from '../room/BaseBattleScene';
import type { RoundActor } from '../round/RoundActor';
import { isAttackerId } from '../round/sides';
import { BattleReportAction } from './BattleReportAction';
import { RoundAction } from './RoundAction';

/** A unit that hasn't moved for this long has stopped running. */
const HALT_MS = 120;

/** Shows one step of a walking unit. */
export class MoveAction extends RoundAction<MoveRecord> {
  protected override playOn(actor: RoundActor, { pointX, pointY, face }: MoveRecord): void {
    // A dash, a roll or a knock-back is already moving the actor.
    if (actor.mover?.isMoving || actor.isDie) return;
    const { x, y } = this.room.placeOf(actor, pointX, pointY);
    const isWalking = actor.x !== x || actor.y !== y;
    actor.pos(x, y);
    actor.facing?.faceRight(face);
    this.room.sortUnit();
    if (!isWalking || !actor.spine || actor.isPlaying) return;
    if (actor.spine.isPlayIdle()) actor.spine.playAnim(RoleAnimName.RUN);
    actor.timer.once(HALT_MS, actor, halt, null, true);
  }
}

/** Shows how a skill moves its caster. */
export class SkillMoveAction extends RoundAction<SkillMoveRecord> {
  protected override readonly logName = '技能移动战报';

  protected override playOn(actor: RoundActor, { moveType, pointX, pointY, costTime }: SkillMoveRecord): void {
    if (actor.isDie) return;
    if (moveType !== SHMoveType.MOVE) {
      const pose = moveType === SHMoveType.DASH ? RoleAnimName.PLAYER_MOVE : RoleAnimName.PLAYER_FLIP;
      actor.facing?.faceToTarget(actor.attached.target);
      if (!actor.spine?.isPlaying(pose)) actor.spine?.playAnim(pose);
      actor.timer.once(costTime + HALT_MS, actor, halt, null, true);
    }
    const { x, y } = this.room.placeOf(actor, pointX, pointY);
    actor.mover?.moveTo(x, y, costTime);
    this.room.sortUnit();
  }
}

/** Revives a dead unit, or creates a new actor if it has left the stage. */
export class ReviveAction extends BattleReportAction<ReviveRecord, BaseBattleScene> {
  protected override onPlay({ hp, unit }: ReviveRecord): void {
    const { actor } = this;
    if (!actor?.states) {
      this.room.unitMgr.createUnit(unit);
      return;
    }
    actor.rise();
    if (hp) actor.attrs?.revive(hp);
    const { unitMgr } = this.room;
    unitMgr.updatePlayer?.(unitMgr.attackPlayer?.attached.info?.id);
  }
}

/** Applies the HP of the shared boss from the server. */
export class BossHpAction extends RoundAction<BossHpRecord> {
  protected override playOn(actor: RoundActor, { hp }: BossHpRecord): void {
    const { spine } = actor;
    if (actor.isDie && (!actor.visible || spine?.getCurrentAnim() === RoleAnimName.DEATH)) return;
    actor.attrs?.setHP(hp);
    if (!actor.isDie) return;
    spine?.playAnim(RoleAnimName.DEATH, false);
    spine?.once(BattleEvent.ModelPlayOnce, actor, () => {
      actor.visible = false;
    });
  }
}

/** Adds a summoned ally on the side of its player. */
export class SummonAction extends BattleReportAction<SummonRecord, BaseBattleScene> {
  protected override onPlay({ units, fighterVo }: SummonRecord): void {
    const { unitMgr } = this.room;
    // Copied, because the record can be played again.
    const fighter = { ...fighterVo, id: `${units[0]?.id}_${`${fighterVo.id}`.charAt(0)}` };
    unitMgr.createFighterOne(fighter, unitMgr.getPlayer(!isAttackerId(fighter.id))?.unitId);
    this.room.sortUnit();
    this.room.event(BattleEvent.PLAYER_CHANGE);
  }
}

/** Adds another player to the battle. */
export class JoinSceneAction extends BattleReportAction<JoinSceneRecord, BaseBattleScene> {
  protected override onPlay({ fighterVo }: JoinSceneRecord): void {
    const { unitMgr } = this.room;
    if (unitMgr.createFighter) unitMgr.createFighter(fighterVo);
    else unitMgr.createFighterOne(fighterVo);
    this.room.sortUnit();
  }
}

/** Removes another player from the battle. */
export class ExitSceneAction extends BattleReportAction<ExitSceneRecord, BaseBattleScene> {
  protected override onPlay({ playerId }: ExitSceneRecord): void {
    this.room.unitMgr.removeFighter?.(playerId);
  }
}

const MOVING_POSES = [RoleAnimName.RUN, RoleAnimName.PLAYER_MOVE, RoleAnimName.PLAYER_FLIP];

/** Called after a pause in the moves, as no record reports their end. */
function halt(this: RoundActor): void {
  if (MOVING_POSES.some((pose) => this.spine?.isPlaying(pose))) this.spine?.playStand();
}
