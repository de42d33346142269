import type { Node, Point } from '#engine/scene/Node';
import {
  EffectAddType,
  EffectFaceType,
  EffectLayerType,
  EffectPosType,
  type SkillEditorEffectCfg,
} from '../../sim/data/SkillEditorConfig';
import type { BattleActorBase } from '../actors/BattleActorBase';
import type { FlowActor } from '../actors/FlowActor';
import { BattleMath } from '../base/BattleMath';
import type { BattleRoom } from '../base/BattleRoom';
import type { EffectData } from './EffectData';

const ORIGIN = { x: 0, y: 0 };

/** Places the node of an effect and decides whether it is mirrored. An effect without a position gets no parent. */
export class EffectPlaceUtil {
  static addEffectToActor(data: EffectData, actor: BattleActorBase, node: FlowActor): void {
    const { pos, layer } = data.cfg;
    const isWorn = layer === EffectLayerType.RoleDown || layer === EffectLayerType.RoleUp;
    if (pos === EffectPosType.Role_Follow && isWorn) EffectPlaceUtil.addRoleLayer(data, actor, node);
    else if (pos === EffectPosType.Role_Follow || pos === EffectPosType.Role_UnStick) {
      EffectPlaceUtil.addEffectLayer(data, actor, node);
      if (pos === EffectPosType.Role_Follow) node.startFlow(actor, data.cfg);
    }
  }

  /** Adds the effect to the unit itself, so that it is mirrored with the figure. */
  static addRoleLayer(data: EffectData, actor: BattleActorBase, node: FlowActor): void {
    if (data.cfg.layer === EffectLayerType.RoleDown) actor.effectLayers?.addToDown(node);
    else actor.effectLayers?.addToUp(node);
    const side = data.cfg.faceType === EffectFaceType.Relative ? null : sideAt(data, actor);
    place(node, ORIGIN, data.cfg, side === null ? 1 : side * facingOf(actor));
  }

  /** Adds the effect to the scene at the unit's position. */
  static addEffectLayer(data: EffectData, actor: BattleActorBase, node: FlowActor, layer = data.cfg.layer): void {
    const isScreen = layer === EffectLayerType.ScreenUp || layer === EffectLayerType.ScreenDown;
    if (!isScreen) layerOf(actor.room, layer)?.addChild(node);
    place(node, actor, data.cfg, sideAt(data, actor) ?? 1);
    actor.room.sortUnit();
  }

  static addEffectToBattleScene(data: EffectData, room: BattleRoom, node: FlowActor): void {
    const { cfg } = data;
    layerOf(room, cfg.layer)?.addChild(node);
    const { x, y } = scenePoint(data, room);
    node.pos(x + cfg.offX, y + cfg.offY);
    node.scaleXY(sideOnScene(data, node) * cfg.scaleX, cfg.scaleY);
    if (cfg.pos === EffectPosType.Screen_Bottom) node.startFlow(room.camera, cfg);
    room.sortUnit();
  }
}

/** Returns 1 for right and -1 for left. */
export function facingOf(actor: BattleActorBase): number {
  return actor.facing?.isFaceLeft() ? -1 : 1;
}

function place(node: Node, at: Readonly<Point>, cfg: SkillEditorEffectCfg, side: number): void {
  node.pos(at.x + cfg.offX * side, at.y + cfg.offY);
  node.scaleXY(side * cfg.scaleX, cfg.scaleY);
}

function layerOf(room: BattleRoom, layer: EffectLayerType): Node | null {
  switch (layer) {
    case EffectLayerType.RoleLayer:
      return room.heroUnitLayer;
    case EffectLayerType.EffectUp:
      return room.effectUpLayer;
    case EffectLayerType.EffectDown:
      return room.effectDownLayer;
    case EffectLayerType.ScreenUp:
      return room.screenUpLayer;
    case EffectLayerType.ScreenDown:
      return room.screenDownLayer;
    default:
      return null;
  }
}

function scenePoint({ cfg, targets }: EffectData, { camera }: BattleRoom): Readonly<Point> {
  switch (cfg.pos) {
    case EffectPosType.CrossOver:
      return BattleMath.getMidPoint(targets) ?? ORIGIN;
    case EffectPosType.Center:
      return camera;
    // The editor's data rely on these two getting their offset twice.
    case EffectPosType.Screen_Top:
    case EffectPosType.Screen_Bottom:
      return { x: camera.x + cfg.offX, y: camera.y + cfg.offY };
    default:
      return ORIGIN;
  }
}

/** The direction of an effect at an actor on the screen. Null if its rule can't decide. */
function sideAt({ cfg, caster, targets }: EffectData, actor: BattleActorBase): number | null {
  const isOnCaster = cfg.addType !== EffectAddType.Target;
  switch (cfg.faceType) {
    case EffectFaceType.Caster:
      return facingOf(caster);
    case EffectFaceType.Target:
      if (!isOnCaster) return facingOf(actor);
      return targets.length === 1 && targets[0] ? facingOf(targets[0]) : null;
    case EffectFaceType.Dir:
      return actor.isAttacker ? 1 : -1;
    case EffectFaceType.Relative:
      return isOnCaster || actor.x > caster.x ? 1 : -1;
    default:
      return 1;
  }
}

function sideOnScene({ cfg, caster }: EffectData, node: Node): number {
  switch (cfg.faceType) {
    case EffectFaceType.Caster:
      return facingOf(caster);
    case EffectFaceType.Dir:
      return caster.isAttacker ? 1 : -1;
    case EffectFaceType.Relative:
      return node.x > caster.x ? 1 : -1;
    default:
      return 1;
  }
}
