import { Node, type Point } from '../scene/Node';
import type { Camera } from './Camera';

/** The highest bit that a render layer can have without making the mask negative. */
const TOP_LAYER = 1 << 30;

/** Knows every running camera, and which one draws a given render layer. */
export class CameraMgr {
  /** By the id of the camera's node, in the order in which they were enabled. */
  static readonly _cameraMap = new Map<number, Camera>();
  /** The masks handed out by `setCameraLayer`. */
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

  /** The running cameras, the one that draws first in front. */
  static sorted(): Camera[] {
    return [...CameraMgr._cameraMap.values()].sort((a, b) => a.priority - b.priority);
  }

  /** Only the camera that draws first wipes the picture. */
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
   * Gives the camera a render layer of its own, the same one for the same key, and returns its mask.
   * The first key gets `defaultMask`; lower bits stay free for the layers of the UI.
   */
  static setCameraLayer(key: unknown, camera: Camera, defaultMask: number): number {
    const mask = CameraMgr._layerMap.get(key) ?? CameraMgr.newLayer(defaultMask);
    CameraMgr._layerMap.set(key, mask);
    camera.visibility = mask;
    return mask;
  }

  /** The largest mask handed out so far, or `minimum` when that is larger. */
  static findMaxLayer(minimum: number): number {
    return Math.max(minimum, ...CameraMgr._layerMap.values());
  }

  /** The camera that draws the layer; of several the one enabled last. */
  static getCamera(mask: number): Camera | undefined {
    const cameras = [...CameraMgr._cameraMap.values()].reverse();
    return (
      cameras.find((camera) => camera.visibility === mask) ?? cameras.find((camera) => (camera.visibility & mask) !== 0)
    );
  }

  /** Where `from` is seen on the screen, in the world of the camera that draws `to`; null when one draws both. */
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
    // All bits are taken: one whose camera no longer runs is free again.
    for (const [key, mask] of CameraMgr._layerMap) {
      if ([...CameraMgr._cameraMap.values()].some((camera) => (camera.visibility & mask) !== 0)) continue;
      CameraMgr._layerMap.delete(key);
      return mask;
    }
    throw new Error(`CameraMgr: every render layer from ${defaultMask} to ${TOP_LAYER} has a running camera`);
  }
}
