import { Camera } from '#engine/camera/Camera';
import { CameraMgr } from '#engine/camera/CameraMgr';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import type { Point } from '#engine/scene/Node';
import { BattleConst } from '../../sim/data/BattleConst';
import type { BattleRoom } from '../base/BattleRoom';
import { BattleCameraMode } from './BattleCameraMode';

type Watched = Readonly<Point> | null | undefined;

const HEIGHT_ABOVE_GROUND = 300;

/** Keeps the fighters of a room in view. The camera only moves horizontally. */
@component('BattleCameraController')
export class BattleCameraController extends Component {
  /** The share of its way that the camera moves in 1/60 second. */
  smoothFactor = 0.12;
  /** How far the camera looks ahead of a player without an opponent. */
  horizontalOffset = 100;
  verticalOffset = HEIGHT_ABOVE_GROUND + BattleConst.Y;

  protected room: BattleRoom | null = null;
  /** Null while the camera doesn't follow. */
  private mode: BattleCameraMode | null = null;
  private pair: readonly [Watched, Watched] = [null, null];

  get camera(): Camera {
    return this.getComponent(Camera) ?? this.addComponent(Camera);
  }

  get zoom(): number {
    return this.camera.zoom;
  }

  /** A room without a render layer gets that of its battle type. The first type gets `baseLayer`. */
  init(room: BattleRoom, baseLayer: number): void {
    const { camera } = this;
    this.room = room;
    room.layer ||= CameraMgr.setCameraLayer(room.battleType, camera, baseLayer);
    camera.visibility = room.layer;
    camera.priority = room.priority;
    camera.projection = 'perspective';
    camera.fov = BattleConst.cameraNearFov;
    this.node.name = `${room.layer}`;
    this.updateImmediately();
    this.resume();
  }

  /** Runs after all units have moved, as a delay of one frame would make them shake. */
  override lateUpdate(): void {
    if (this.room && !this.room.isEnd) this.follow(this.room);
  }

  switchCamera(mode: BattleCameraMode, a?: Watched, b?: Watched): void {
    this.mode = mode === BattleCameraMode.customize && !(a && b) ? BattleCameraMode.normal : mode;
    this.pair = [a, b];
  }

  updateImmediately(): void {
    const { attackPlayer, enemyPlayer } = this.room?.unitMgr ?? {};
    if (attackPlayer && enemyPlayer) this.lookAt((attackPlayer.x + enemyPlayer.x) / 2);
    else this.lookAt(attackPlayer ? attackPlayer.x + this.horizontalOffset : this.x);
  }

  setActive(isActive: boolean): void {
    this.node.active = isActive;
    if (isActive) this.resume();
    else this.pause();
  }

  pause(): void {
    this.mode = null;
  }

  resume(): void {
    this.switchCamera(BattleCameraMode.normal);
  }

  /** Moves the camera by one step in the present mode. */
  protected follow(room: BattleRoom): void {
    const { mode } = this;
    const { attackPlayer, enemyPlayer } = room.unitMgr;
    if (mode === BattleCameraMode.customize) this.easeBetween(...this.pair);
    else if (mode === null || !attackPlayer) return;
    else if (mode === BattleCameraMode.qingGong) {
      const isEnemyAlone = attackPlayer.data.qingGong.length === 0 && !!enemyPlayer?.data.qingGong.length;
      this.lookAt(isEnemyAlone ? enemyPlayer.x - BattleConst.midDis / 2 : attackPlayer.x + BattleConst.midDis / 2);
    } else if (mode === BattleCameraMode._1V1 || (mode === BattleCameraMode.normal && enemyPlayer)) {
      this.easeBetween(attackPlayer, enemyPlayer);
    } else this.lookAt(attackPlayer.x + this.horizontalOffset);
  }

  private easeBetween(a: Watched, b: Watched): void {
    if (!a || !b || !this.room) return;
    const share = Math.min(1, this.smoothFactor * this.room.timer.deltaSecond * 60);
    this.lookAt(this.x + ((a.x + b.x) / 2 - this.x) * share);
  }

  private lookAt(x: number): void {
    this.pos(x, this.verticalOffset);
  }
}
