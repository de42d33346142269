import type { Material } from '#engine/assets/Material';
import { Node } from '#engine/scene/Node';
import type { PaperDoll } from '#ui/role/PaperDoll';
import { RoleModelTable } from '#ui/role/RoleModelTable';
import { SpineChangeSprite } from '#ui/role/SpineChangeSprite';
import type { WeaponType } from '#ui/role/WeaponType';
import { SpineComponent } from '#ui/spine/SpineComponent';
import { SpineMaterials } from '#ui/spine/SpineMaterials';
import { UIUtil } from '#ui/UIUtil';
import { RoleAnimName } from './RoleAnimName';

/** The figure of a unit: its skeleton, and for paper dolls the hair behind and in front of it. */
export class SpineBattleRoleAnimation extends Node {
  /** The bone at which hits are shown. */
  static readonly bakeHit = 'chest';

  readonly faxing_H_spine = this.addSkeleton('发型后边');
  readonly spine = this.addSkeleton('spine节点');
  readonly faxing_Q_spine = this.addSkeleton('发型前边');
  weaponType: WeaponType | undefined;

  private readonly doll = this.spine.addComponent(SpineChangeSprite);
  private readonly skeletons = [this.faxing_H_spine, this.spine, this.faxing_Q_spine];

  constructor() {
    super('SpineBattleRoleAnimation');
    this.doll.faxing_H = this.faxing_H_spine;
    this.doll.faxing_Q = this.faxing_Q_spine;
  }

  get isZhiWawa(): boolean {
    return this.doll.isZhiWawa;
  }

  get playbackRate(): number {
    return this.spine.playbackRate;
  }
  set playbackRate(rate: number) {
    for (const skeleton of this.skeletons) skeleton.playbackRate = rate;
  }

  load(source: string | PaperDoll): Promise<void> {
    return this.doll.load(source);
  }

  compare(source: string | PaperDoll): boolean {
    return this.doll.compare(source);
  }

  setWeaponType(type: WeaponType): void {
    this.weaponType = type;
  }

  /** The skeleton's name of an animation. A role stands and runs in the way for its weapon. */
  nameOf(name: string): string {
    const isByWeapon = name === RoleAnimName.STAND || name === RoleAnimName.RUN;
    if (!isByWeapon || !(this.isZhiWawa || RoleModelTable.hasRole(this.spine.spineUrl))) return name;
    const weapon = this.weaponType ?? RoleModelTable.getRoleWeapon(this.spine.spineUrl) ?? undefined;
    return name === RoleAnimName.STAND
      ? this.doll.getZhiwawaIdleActionName(weapon)
      : this.doll.getZhiwawaRunActionName(weapon);
  }

  playAni(name: string, loop = false, start = 0): void {
    const own = this.nameOf(name);
    for (const skeleton of this.skeletons) skeleton.playAni(own, loop, start);
  }

  pauseAni(): void {
    for (const skeleton of this.skeletons) skeleton.pauseAni();
  }

  resumeAni(): void {
    for (const skeleton of this.skeletons) skeleton.resumeAni();
  }

  setHitColor(): void {
    this.paint(SpineMaterials.hitColorMat, SpineMaterials.hitColor);
  }

  defaultColor(color = '#ffffff'): void {
    this.paint(null, color);
  }

  setToParent(parent: Node): void {
    parent.addChild(this);
    UIUtil.changeUILayer(this, parent.layer);
  }

  /** Also prevents a skeleton that is still loading from being shown. */
  clear(): void {
    this.weaponType = undefined;
    this.doll.clearZhiWawa();
    this.spine.clear();
  }

  private paint(material: Material | null, color: string): void {
    for (const skeleton of this.skeletons) {
      // A paper doll's material contains its parts.
      if (skeleton !== this.spine || !this.isZhiWawa) skeleton.customMaterial = material;
      skeleton.color = color;
    }
  }

  private addSkeleton(name: string): SpineComponent {
    const skeleton = new Node(name).addComponent(SpineComponent);
    skeleton.initComp();
    this.addChild(skeleton);
    return skeleton;
  }
}
