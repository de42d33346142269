import type { Node, Point } from '#engine/scene/Node';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import type { WeaponType } from '#ui/role/WeaponType';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import type { SkillEditorUnitCfg } from '../../sim/data/SkillEditorConfig';
import { ActorAttrComp } from '../bars/ActorAttrComp';
import { EffectLayerComp } from '../figure/EffectLayerComp';
import { SpineBattleRoleAnimation } from '../figure/SpineBattleRoleAnimation';
import { UnitSoundComp } from '../figure/UnitSoundComp';
import { UnitSpineComp } from '../figure/UnitSpineComp';
import type { UnitPopComp } from '../pops/UnitPopComp';
import { UnitStateComp } from '../states/UnitStateComp';
import { ActorMoveComp } from './ActorMoveComp';
import { BattleActor } from './BattleActor';
import { BattleUnitData } from './BattleUnitData';
import { OrientationComp } from './OrientationComp';

const FADE_MS = 500;
/** The assumed height of a bone that the skeleton lacks. */
const BODY_HEIGHT = 75;

/** The part of the skill views that an actor uses. */
export interface ActorSkillView {
  readonly skillId: string;
  /** Interrupts the cast. */
  break(): void;
}

/**
 * The actor of a unit. Its components are missing until `addUnitComponents`, and for good if the unit enters the battle
 * dead.
 */
export class BattleActorBase<View extends ActorSkillView = ActorSkillView> extends BattleActor {
  readonly data = new BattleUnitData();
  /** The views of its skills, which are returned to the pool with the actor. */
  readonly skillMap = new Map<string, View>();
  curSkill: View | null = null;
  shadow: Node | null = null;
  readonly #bonePoints = new Map<string, Point>();

  /** The unit's id in the records, whereas `id` is that of the node. */
  get unitId(): string {
    return this.data.id;
  }
  get type(): BattleUnitType {
    return this.data.type;
  }
  get cfg(): SkillEditorUnitCfg | null {
    return this.data.unitConfig;
  }
  get isAttacker(): boolean {
    return this.data.isAttacker;
  }
  get isDie(): boolean {
    return this.data.isDie;
  }
  get isPlaying(): boolean {
    return this.curSkill !== null;
  }
  /** Id of the martial art that the unit is casting. */
  get curPlaySkillBaseId(): string | number | undefined {
    return this.curSkill ? this.data.getMaVo(this.curSkill.skillId)?.baseId : undefined;
  }

  get spine(): UnitSpineComp | undefined {
    return this.getActorComponent(UnitSpineComp);
  }
  get mover(): ActorMoveComp | undefined {
    return this.getActorComponent(ActorMoveComp);
  }
  get facing(): OrientationComp | undefined {
    return this.getActorComponent(OrientationComp);
  }
  get attrs(): ActorAttrComp | undefined {
    return this.getActorComponent(ActorAttrComp);
  }
  get pops(): UnitPopComp | undefined {
    return this.attrs?.popComp;
  }
  get states(): UnitStateComp | undefined {
    return this.getActorComponent(UnitStateComp);
  }
  get sound(): UnitSoundComp | undefined {
    return this.getActorComponent(UnitSoundComp);
  }
  get effectLayers(): EffectLayerComp | undefined {
    return this.getActorComponent(EffectLayerComp);
  }

  /** Adds the components after the data were set. The unit faces the other side. Callers add `UnitSoundComp`. */
  addUnitComponents(): void {
    this.addActorComponent(UnitStateComp);
    this.addActorComponent(ActorMoveComp);
    this.addActorComponent(UnitSpineComp);
    this.addActorComponent(OrientationComp).faceRight(this.data.isTeam);
    this.addActorComponent(EffectLayerComp);
    // Added after the orientation, as the head bar must not be mirrored with the figure.
    this.addActorComponent(ActorAttrComp);
  }

  /** The bone's position in the skeleton's space. As below, the next call for this bone reuses the point. */
  getBonePos(bone: string): Point {
    const point = this.#bonePoints.get(bone) ?? { x: 0, y: 0 };
    this.#bonePoints.set(bone, point);
    point.x = 0;
    point.y = BODY_HEIGHT;
    this.spine?.getBakeBonePos(bone, point);
    return point;
  }

  getBoneInParentPos(bone: string): Point {
    const point = (this.spine?.spineAni ?? this).localToWorld(this.getBonePos(bone));
    return this.parent?.worldToLocal(point) ?? point;
  }

  /** The position at which hits are shown. */
  hitPos(inParent = true): Point {
    return this.firePos(SpineBattleRoleAnimation.bakeHit, inParent);
  }

  firePos(bone: string, inParent = true): Point {
    return inParent ? this.getBoneInParentPos(bone) : this.getBonePos(bone);
  }

  moveTopLayer(): void {
    this.room.setChildTop(this);
  }

  /** Fades the actor out, or hides it at once if the room isn't shown. */
  hiden(onDone?: () => void): void {
    const vanish = () => {
      this.visible = false;
      onDone?.();
    };
    if (this.mover && this.room.active && !this.room.isBackOut) this.mover.hiden(FADE_MS, vanish);
    else vanish();
  }

  playSkillEnd(breakIt = true): void {
    const { curSkill } = this;
    this.curSkill = null;
    if (breakIt) curSkill?.break();
  }

  /** True if the figure needs no further change: it is a paper doll, or its skeleton is being loaded. */
  switchWeapon(weaponType: WeaponType): boolean {
    const { spine, data } = this;
    if (!spine || (data.type !== BattleUnitType.PLAYER && data.type !== BattleUnitType.BOSS)) return false;
    spine.setWeaponType(weaponType);
    if (data.zhiWawa) return true;
    const url = PlayerRoleConfigLO.get(data.baseId ?? 0)?.roleLo?.URL;
    if (!url || url === spine.url) return false;
    spine.load(url);
    return true;
  }

  protected override onDispose(): void {
    this.curSkill = null;
    for (const view of this.skillMap.values()) this.room.poolMgr.recover(view);
    this.skillMap.clear();
  }
}
