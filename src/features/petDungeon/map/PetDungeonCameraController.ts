import { BattleConst } from '#battle/sim/data/BattleConst';
import type { BattleMapLayer } from '#battle/view/map/BattleMapLayer';
import { Camera } from '#engine/camera/Camera';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Ease } from '#framework/core/Ease';
import type { PetDungeonBattleRoom } from './PetDungeonBattleRoom';

/** Low, so that the walkers stand above the pages. */
const CAMERA_Y = -186;
/** How far the hero stands from the camera, as he looks ahead, and the pet from the hero. */
const HERO_OFFSET = -60;
const PET_OFFSET = -150;
/** A glide ends this far before its target, and a camera that lacks no more than the slack counts as there. */
const STOP_DISTANCE = 150;
const STOP_SLACK = 10;
/** How many times faster than a stroll the way to a target is. */
const GLIDE_RATE = 4;
/** At the entrance hero and pet are seen from nearby. */
const HOME_ZOOM = 1.5;

interface Glide {
  from: number;
  to: number;
  seconds: number;
  elapsed: number;
  done: () => void;
}

/** Walks the camera through the dungeon, and with it the landscape, the hero and the pet. */
@component('PetDungeonCameraController')
export class PetDungeonCameraController extends Component {
  room!: PetDungeonBattleRoom;
  camera!: Camera;
  /** Units a second. */
  moveSpeed = 160;
  /** Called after every step. */
  onMove: (() => void) | null = null;
  /** Where the walk has come to. At the entrance the camera stands elsewhere. */
  private place = 0;
  private isWalking = false;
  private glide: Glide | undefined;

  override onLoad(): void {
    this.camera.projection = 'perspective';
  }

  /** Takes up a walk where it was left, with the layers of the landscape as they stood. */
  init(cameraX = 0, layerXs: Readonly<Record<string, number>> = {}): void {
    this.pause();
    this.place = cameraX;
    for (const [name, layer] of Object.entries(this.layers)) {
      layer.initialCameraX = cameraX;
      layer.x = layer.initialNodeX = layerXs[name] ?? 0;
    }
    this.resetCamera();
  }

  get cameraX(): number {
    return this.place;
  }

  get heroX(): number {
    return this.place + HERO_OFFSET;
  }

  /** The layers by the names under which their places are stored. */
  get layers(): Readonly<Record<string, BattleMapLayer>> {
    const { bg1Layer, bg2Layer, roadLayer, itemLayer, beforeLayer, effectLayer, beforeTopLayer } = this.room.battleMap;
    return { bg1Layer, bg2Layer, roadLayer, itemLayer, beforeLayer, effectLayer, beforeTopLayer };
  }

  /** The entrance shows hero and pet side by side. */
  moveCameraToCultivatePage(): void {
    this.pause();
    this.camera.fov = Camera.fovAt(HOME_ZOOM);
    this.lookAt(this.heroX + PET_OFFSET / 2);
  }

  /** Leads the camera back from the entrance to the walk. */
  resetCamera(): void {
    this.camera.fov = BattleConst.cameraNearFov;
    this.lookAt(this.place);
    this.placeWalkers();
  }

  /** Stops. A glide under way ends without calling `done`. */
  pause(): void {
    this.isWalking = false;
    this.glide = undefined;
  }

  /** Strolls on until something else is asked for. */
  resume(): void {
    this.pause();
    this.isWalking = true;
  }

  isAt(x: number): boolean {
    return x - STOP_DISTANCE - this.place <= STOP_SLACK;
  }

  /** Goes to stand before that place. */
  moveToCenter(x: number, done: () => void): void {
    this.pause();
    const to = x - STOP_DISTANCE;
    const seconds = (to - this.place) / this.moveSpeed / GLIDE_RATE;
    this.glide = { from: this.place, to, seconds, elapsed: 0, done };
  }

  override update(dt: number): void {
    const { glide } = this;
    if (glide) this.place = placeOn(glide, dt);
    else if (this.isWalking) this.place += this.moveSpeed * dt;
    else return;
    this.resetCamera();
    this.onMove?.();
    if (!glide || glide.elapsed < glide.seconds) return;
    this.glide = undefined;
    glide.done();
  }

  private lookAt(x: number): void {
    this.camera.node.pos(x, CAMERA_Y);
    const { battleMap } = this.room;
    battleMap.bg1Layer.updatePosition(x);
    battleMap.bg2Layer.updatePosition(x);
    battleMap.roadLayer.updatePosition(x);
    battleMap.itemLayer.updatePosition(x);
    battleMap.beforeLayer.updatePosition(x);
    battleMap.effectLayer.updatePosition(x);
    battleMap.beforeTopLayer.updatePosition(x);
  }

  private placeWalkers(): void {
    const { roleBox, petBox } = this.room;
    roleBox.pos(this.heroX, BattleConst.Y);
    petBox.pos(this.heroX + PET_OFFSET, BattleConst.Y);
  }
}

/** Moves the camera along its glide, which slows down towards the end. */
function placeOn(glide: Glide, dt: number): number {
  const { from, to, seconds } = glide;
  glide.elapsed = Math.min(glide.elapsed + dt, seconds);
  return seconds > 0 ? Ease.sineOut(glide.elapsed, from, to - from, seconds) : to;
}
