import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import type { Camera } from '#engine/camera/Camera';
import { CameraRenderPriority } from '#engine/camera/CameraRenderPriority';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { UIUtil } from '#ui/UIUtil';

/**
 * A map that lies beside the screen's layers, with a camera of its own below its root. It runs only while its scene
 * is seen and no battle has the screen: otherwise the whole root is inactive, without picture, touch or timer.
 */
export class MapWorld {
  private isSeen = false;
  private isFree = !BattleRoomMgr.ins.isFighting;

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

  /** By its scene. */
  setSeen(isSeen: boolean): void {
    this.isSeen = isSeen;
    this.update();
  }

  /** By the battles: the feature enters its map with `registerMap` of `BattleRoomMgr`. */
  setFree(isFree: boolean): void {
    this.isFree = isFree;
    this.update();
  }

  /** For whatever is made later: nodes don't inherit the render layer. */
  adopt(node: Node): void {
    UIUtil.changeUILayer(node, this.layer);
  }

  private update(): void {
    this.root.active = this.isSeen && this.isFree;
  }
}
