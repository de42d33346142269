import type { Node, Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import type { PaperDoll } from '#ui/role/PaperDoll';
import type { WeaponType } from '#ui/role/WeaponType';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import type { BattleActorBase } from '../actors/BattleActorBase';
import { BattleEvent } from '../base/BattleEvent';
import { RoleAnimName } from './RoleAnimName';
import { SkeletonComp } from './SkeletonComp';
import { SpineBattleRoleAnimation } from './SpineBattleRoleAnimation';

const WHITE = '#ffffff';
const HIT_COLOR_MS = 230;
/** The minimum time between two hit colours. With many attackers, the unit would never have its own colours. */
const HIT_COLOR_EVERY_MS = 700;
const STANDS: ReadonlySet<string> = new Set(['idle', 'idle_changbing', 'idle_dao', 'idle_jian', 'idle_kongshou']);

/** Shows and animates the figure of a unit. Requests during the load are played after it. */
export class UnitSpineComp extends SkeletonComp<BattleActorBase> {
  readonly spineAni = new SpineBattleRoleAnimation();
  isloading = false;
  protected readonly skeleton = this.spineAni.spine;
  private orgColor = WHITE;
  private hitColorAt = Number.NEGATIVE_INFINITY;

  protected override onAdd(actor: BattleActorBase): void {
    this.spineAni.setToParent(actor);
  }

  get weaponType(): WeaponType | undefined {
    return this.spineAni.weaponType;
  }

  get isZhiWawa(): boolean {
    return this.spineAni.isZhiWawa;
  }

  protected get unitRate(): number {
    return this.actor.data.speedRate;
  }

  load(source: string | PaperDoll | null | undefined): void {
    if (!source) return;
    const { actor, room, spineAni } = this;
    const { bossScale = 1, hasGiantBoss } = room.type;
    const isEnemyBoss = !actor.isAttacker && (hasGiantBoss || actor.type === BattleUnitType.MONSTER_BOSS);
    const scale = room.animScale * (isEnemyBoss ? bossScale : 1);
    spineAni.scaleXY(scale, scale);
    if (spineAni.compare(source)) {
      if (!this.isloading) this.timer.callLater(this, this.eventLoaded);
      return;
    }
    this.isloading = true;
    this.listenToSkeleton();
    this.skeleton.once(SpineEvent.LOADED, this, this.onLoaded);
    void spineAni.load(source);
    this.setSpeedRate(1);
  }

  setWeaponType(type: WeaponType): void {
    this.spineAni.setWeaponType(type);
  }

  getAllAnimNames(): readonly string[] {
    return this.skeleton.getAniNames();
  }

  getCurrentAnim(): string {
    return this.skeleton.action;
  }

  isPlaying(name: string): boolean {
    return !this.isPaused && this.getCurrentAnim() === this.spineAni.nameOf(name);
  }

  isPlayIdle(): boolean {
    return !this.isPaused && STANDS.has(this.getCurrentAnim());
  }

  /** Plays the standing animation if the figure lacks this one. */
  playAnim(name: string, loop = true): void {
    this.timer.clear(this, this.pause);
    this.off(BattleEvent.ModelPlayOnce, this, this.playStand);
    const isLacking = this.skeleton.isReady && !this.hasAnim(this.spineAni.nameOf(name));
    if (isLacking) this.spineAni.playAni(RoleAnimName.STAND, true);
    else this.spineAni.playAni(name, loop);
  }

  /** Stops at `ms` of the animation, until the next one. */
  playHalf(name: string, ms: number): void {
    if (this.actor.isDie) return;
    this.playAnim(name, false);
    this.timer.once(ms, this, this.pause);
  }

  playAnimOnEndRunStand(name: string): void {
    if (this.actor.isDie) return;
    this.playAnim(name, false);
    this.once(BattleEvent.ModelPlayOnce, this, this.playStand);
  }

  /** Leans aside when a hit misses, if the figure has this animation. */
  playDodge(): void {
    if (this.hasAnim(RoleAnimName.DODGE)) this.playAnimOnEndRunStand(RoleAnimName.DODGE);
  }

  /** Plays the animation of a skill, or the figure's own attack if it lacks this. Returns what is played. */
  playAction(action: string): string {
    const name =
      [action, RoleAnimName.ATTACK].find((each) => this.hasAnim(each)) ?? this.getAllAnimNames()[0] ?? action;
    this.playAnimOnEndRunStand(name);
    return name;
  }

  playStand(): void {
    if (!this.actor.isDie) this.playAnim(RoleAnimName.STAND);
  }

  pause(): void {
    this.spineAni.pauseAni();
  }

  resume(): void {
    this.spineAni.resumeAni();
  }

  setOrgColor(color: string): void {
    this.orgColor = color;
    this.restoreColor();
  }

  restoreColor(): void {
    this.spineAni.defaultColor(this.orgColor);
  }

  playOnHitColorAnim(): void {
    const { currTimer } = App.timer;
    if (!this.room.active || currTimer - this.hitColorAt < HIT_COLOR_EVERY_MS) return;
    this.hitColorAt = currTimer;
    this.spineAni.setHitColor();
    this.timer.once(HIT_COLOR_MS, this, this.restoreColor, null, true);
  }

  /** Writes the bone's position in the skeleton's space to `out`, if the bone exists. */
  getBakeBonePos(bone: string, out: Point): void {
    this.skeleton.getBoneWorld(bone, out);
  }

  /** Makes the node follow the bone until `unBindBone`. */
  bindToBone(node: Node, bone: string): void {
    this.unBindBone(bone);
    this.skeleton.addChild(node);
    this.skeleton.sockets.push({ path: bone, target: node });
  }

  unBindBone(bone: string): void {
    const { skeleton } = this;
    const bound = skeleton.sockets.find(({ path }) => path === bone);
    bound?.target.removeSelf().scaleXY(1, 1);
    skeleton.sockets = skeleton.sockets.filter((socket) => socket !== bound);
  }

  protected setPlaybackRate(rate: number): void {
    this.spineAni.playbackRate = rate;
  }

  protected override onClear(): void {
    this.isloading = false;
    this.setOrgColor(WHITE);
    this.spineAni.clear();
  }

  private onLoaded(): void {
    this.isloading = false;
    // The present animation may have another name in the new figure.
    if (!this.getCurrentAnim() || (this.isLoop && STANDS.has(this.getCurrentAnim()))) this.playStand();
    this.timer.callLater(this, this.eventLoaded);
  }

  private eventLoaded(): void {
    this.restoreColor();
    this.event(BattleEvent.ModelLoaded);
  }
}
