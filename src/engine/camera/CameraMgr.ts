import { Node, type Point } from '../scene/Node';
import type { Camera } from './Camera';

/** The highest render layer. The next bit would make the mask negative. */
const TOP_LAYER = 1 << 30;

/** Finds the camera that draws a render layer, among all that are running. */
export class CameraMgr {
  /** The cameras by the id of their node, in the order in which they were enabled. */
  static readonly _cameraMap = new Map<number, Camera>();
  /** The masks that `setCameraLayer` has assigned, by their key. */
  static readonly _layerMap = new Map<unknown, number>();

  static addCamera(camera: Camera): void {
    CameraMgr._cameraMap.set(camera.node.id, camera);
    Node.services.acrossCameras = CameraMgr.acrossCameras;
    CameraMgr.resetCameraClearFlags();
  }

  static removeCamera(camera: Camera): void {
    CameraMgr._cameraMap.delete(camera.node.id);
    camera.clearFlag = 'solid-color';
    CameraMgr.resetCameraClearFlags();
  }

  /** The running cameras in the order in which they draw. */
  static sorted(): Camera[] {
    return [...CameraMgr._cameraMap.values()].sort((a, b) => a.priority - b.priority);
  }

  /** Lets only the camera that draws first clear the picture. */
  static resetCameraClearFlags(): void {
    const first = CameraMgr.findMustMinPriorityCamera();
    for (const camera of CameraMgr._cameraMap.values()) {
      camera.clearFlag = camera === first ? 'solid-color' : 'depth-only';
    }
  }

  static findMustMinPriorityCamera(): Camera | undefined {
    return CameraMgr.sorted()[0];
  }

  /**
   * Gives the camera a render layer of its own, which is always the same for a key, and returns its mask. The first key
   * gets `defaultMask`. Lower bits are for the layers of the UI.
   */
  static setCameraLayer(key: unknown, camera: Camera, defaultMask: number): number {
    const mask = CameraMgr._layerMap.get(key) ?? CameraMgr.newLayer(defaultMask);
    CameraMgr._layerMap.set(key, mask);
    camera.visibility = mask;
    return mask;
  }

  /** The largest mask assigned so far, but at least `minimum`. */
  static findMaxLayer(minimum: number): number {
    return Math.max(minimum, ...CameraMgr._layerMap.values());
  }

  /** The camera that draws the layer. If there are several, the one enabled last. */
  static getCamera(mask: number): Camera | undefined {
    const cameras = [...CameraMgr._cameraMap.values()].reverse();
    return (
      cameras.find((camera) => camera.visibility === mask) ?? cameras.find((camera) => (camera.visibility & mask) !== 0)
    );
  }

  /** The place of `from` on the screen, in the world of the camera that draws `to`. Null if one camera draws both. */
  static acrossCameras(from: Node, to: Node): Point | null {
    const source = CameraMgr.getCamera(from.layer);
    const target = CameraMgr.getCamera(to.layer);
    if (!source || !target || source === target) return null;
    return target.screenToWorld(source.worldToScreen(from.localToWorld({ x: 0, y: 0 })));
  }

  static reset(): void {
    CameraMgr._cameraMap.clear();
    CameraMgr._layerMap.clear();
  }

  private static newLayer(defaultMask: number): number {
    if (CameraMgr._layerMap.size === 0) return defaultMask;
    const highest = CameraMgr.findMaxLayer(defaultMask);
    if (highest < TOP_LAYER) return highest << 1;
    // If no bit is left, a layer whose camera no longer runs is used again.
    for (const [key, mask] of CameraMgr._layerMap) {
      if ([...CameraMgr._cameraMap.values()].some((camera) => (camera.visibility & mask) !== 0)) continue;
      CameraMgr._layerMap.delete(key);
      return mask;
    }
    throw new Error(`CameraMgr: every render layer from ${defaultMask} to ${TOP_LAYER} has a running camera`);
  }
}
