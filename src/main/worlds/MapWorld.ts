import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import type { Camera } from '#engine/camera/Camera';
import { CameraRenderPriority } from '#engine/camera/CameraRenderPriority';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { LayerType } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { UIUtil } from '#ui/UIUtil';

/**
 * A map beside the layers of the screen, with its own camera below its root. It is active only while its scene is
 * visible and no battle covers the screen. Otherwise its root has no picture, touches or timers.
 */
export class MapWorld {
  private isSeen = false;
  /** The world boss is fought below a scene, and so covers nothing. Without a battle only sleep hides the scenes. */
  private isFree = !BattleRoomMgr.ins.isFighting || WindowMgr.frontLayer === LayerType.UI;

  constructor(
    readonly root: Node,
    readonly camera: Camera,
    private readonly layer: number,
  ) {
    camera.priority = CameraRenderPriority.Installation;
    camera.visibility = layer;
    root.active = false;
    this.adopt(root);
    App.root.addChild(root);
  }

  get isRunning(): boolean {
    return this.root.active;
  }

  /** Called by the map's scene. */
  setSeen(isSeen: boolean): void {
    this.isSeen = isSeen;
    this.update();
  }

  /** Called by the battles. The feature registers its map with `registerMap` of `BattleRoomMgr`. */
  setFree(isFree: boolean): void {
    this.isFree = isFree;
    this.update();
  }

  /** Call it for every node that is added later, as nodes don't inherit the render layer. */
  adopt(node: Node): void {
    UIUtil.changeUILayer(node, this.layer);
  }

  private update(): void {
    this.root.active = this.isSeen && this.isFree;
  }
}
