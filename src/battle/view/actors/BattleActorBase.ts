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
/** Where a bone is taken to be that the skeleton lacks. */
const BODY_HEIGHT = 75;

/** What an actor knows of the views that show its skills. */
export interface ActorSkillView {
  readonly skillId: string;
  /** Cuts the cast short. */
  break(): void;
}

/**
 * The actor of a unit. Its components are absent until `addUnitComponents`, and stay so for a unit that enters the
 * battle dead.
 */
export class BattleActorBase<View extends ActorSkillView = ActorSkillView> extends BattleActor {
  readonly data = new BattleUnitData();
  /** The views of its skills; they go back to the pool with the actor. */
  readonly skillMap = new Map<string, View>();
  curSkill: View | null = null;
  shadow: Node | null = null;
  readonly #bonePoints = new Map<string, Point>();

  /** The unit's id in the records. `id` is the node's. */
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
  /** The martial art that it is casting. */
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

  /** Makes a unit of it once its data is filled, facing the other side. Who is to be heard adds `UnitSoundComp`. */
  addUnitComponents(): void {
    this.addActorComponent(UnitStateComp);
    this.addActorComponent(ActorMoveComp);
    this.addActorComponent(UnitSpineComp);
    this.addActorComponent(OrientationComp).faceRight(this.data.isTeam);
    this.addActorComponent(EffectLayerComp);
    // After the orientation: the head bar is not turned with the figure.
    this.addActorComponent(ActorAttrComp);
  }

  /** In the skeleton's space. The point is overwritten by the next call for this bone, as are those below. */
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

  /** Where blows land. */
  hitPos(inParent = true): Point {
    return this.firePos(SpineBattleRoleAnimation.bakeHit, inParent);
  }

  firePos(bone: string, inParent = true): Point {
    return inParent ? this.getBoneInParentPos(bone) : this.getBonePos(bone);
  }

  moveTopLayer(): void {
    this.room.setChildTop(this);
  }

  /** Fades out; at once where nobody would see it. */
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

  /** True when the figure is taken care of: it is a paper doll, or the skeleton of its role is being loaded. */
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
