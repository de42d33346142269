import type { Point } from '#engine/scene/Node';
import { BattleConst } from '../../sim/data/BattleConst';
import { SHBattleConfig } from '../../sim/data/SHBattleConfig';
import { SHBattleMoleType } from '../../sim/data/SHBattleMode';
import { SkillPosType } from '../../sim/data/SkillEditorConfig';
import { BattleMath } from '../base/BattleMath';
import { BattleCameraMode } from '../camera/BattleCameraMode';
import { EffectCategory } from '../effects/EffectCategory';
import { SpaceEffectPlayer } from '../effects/players/SpaceEffectPlayer';
import { RoleAnimName } from '../figure/RoleAnimName';
import { NormalSkillView } from './NormalSkillView';
import type { Entries } from './RoundSkillView';

/** Darkens the stage this long before the companion's own effects begin. */
const DARKEN_FRAMES = 2;
/** How long to wait for a release after its time. */
const OVERDUE_MS = 500;

/** A companion appears beside the enemy, attacks in the dark and leaves. If companions walk along, it only attacks. */
export class PartnerSkillView extends NormalSkillView {
  /** The caller of delays that end when the cast is interrupted. */
  private readonly singer = {};

  override break(): void {
    this.timer.clearAll(this.singer);
    super.break();
  }

  protected override async onSing(): Promise<void> {
    if (this.isAmongWaves) return super.onSing();
    const { caster, room } = this;
    const { action, speed, singTime, afterTime } = this.skillConfig;
    // The battle waits for a companion, except among waves.
    if (room.data.model !== SHBattleMoleType._1VN) {
      room.unitMgr.holdCooldowns(SHBattleConfig.XIAKE_ENTER_TIME + afterTime);
    }
    const anchor = this.takePlace();
    caster.spine?.playAnim(RoleAnimName.PARTNER_ENTER, false);
    // There is no record for a cast that has found no target, or that was cut off by the end of the battle.
    this.addTimer(SHBattleConfig.XIAKE_ENTER_TIME + this.castLength + OVERDUE_MS, this.leave, undefined, true);
    await this.WaitForMS(SHBattleConfig.XIAKE_ENTER_TIME, this.singer);
    if (room.isEnd) return;
    caster.moveTopLayer();
    if (room.active) room.camera.switchCamera(BattleCameraMode.customize, caster, anchor);
    this.playEffects(SpaceEffectPlayer.SpaceEffectConfig(afterTime), EffectCategory.SING);
    this.timer.frameOnce(DARKEN_FRAMES, this, this.playSingEffect);
    if (action) {
      caster.spine?.setSpeedRate(speed);
      caster.spine?.playAnim(action, false);
    }
    await this.WaitForMS(singTime, this.singer);
  }

  protected override async onPlay(entries: Entries): Promise<void> {
    if (this.isAmongWaves) return super.onPlay(entries);
    this.timer.clear(this, this.leave);
    this.playRelease();
    await this.wait(this.hitDelay);
    await this.wait(this.getTrackSkillHitTime());
    this.playHits(entries);
    await this.wait(this.castLength + SHBattleConfig.XIAKE_ENTER_TIME - this.elapsed);
    await this.leave();
  }

  protected override onDispose(): void {
    this.timer.clearAll(this.singer);
  }

  private get isAmongWaves(): boolean {
    return !!this.room.type.companionsWalkAlong && !this.room.unitMgr.enemyPlayer;
  }

  private async leave(): Promise<void> {
    const { caster, room } = this;
    caster.spine?.setSpeedRate(1);
    caster.spine?.playAnim(RoleAnimName.PARTNER_LEAVE, false);
    await this.wait(caster.spine?.getAnimTime(RoleAnimName.PARTNER_LEAVE) ?? 0);
    if (room.active) room.camera.switchCamera(BattleCameraMode.normal);
    caster.visible = false;
  }

  /** Moves the companion to its player's side of the targets. Returns the point that it faces. */
  private takePlace(): Point {
    const { caster, targetActors } = this;
    const own = caster.attached.belongToActor;
    const foe = own && targetActors.includes(own) ? this.room.unitMgr.getPlayer(!caster.isAttacker) : null;
    if (foe) targetActors.push(foe);
    const { x, y } = foe ?? BattleMath.getMidPoint(targetActors) ?? caster;
    const distance = this.skillConfig.skillPos === SkillPosType.near ? BattleConst.nearDis : BattleConst.farDis;
    caster.visible = true;
    caster.pos(own && own.x > x ? x + distance : x - distance, y);
    caster.facing?.faceToByPos(x);
    return { x, y };
  }
}
