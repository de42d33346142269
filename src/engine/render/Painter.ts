import type { Camera } from '../camera/Camera';
import { GameScreen } from '../camera/GameScreen';
import { boxOf } from '../scene/boxOf';
import type { Node } from '../scene/Node';
import type { ClipRect, DrawList } from './DrawList';

const DEGREES = Math.PI / 180;
/** Numbers per node in the stack: a, b, c, d, tx, ty and the opacity. */
const STRIDE = 7;
/** With less opacity than this, a node is invisible. */
const INVISIBLE = 1 / 512;

/**
 * Goes through the scene once per camera, and lets every visible component write itself into the draw list. Nothing is
 * kept between frames, so adding, hiding and reordering nodes has no extra cost.
 */
export class Painter {
  private stack = new Float64Array(STRIDE * 64);

  paint(root: Node, cameras: readonly Camera[], list: DrawList): void {
    list.begin(GameScreen.width, GameScreen.height);
    for (const camera of cameras) {
      const scale = camera.zoom * GameScreen.scale;
      const center = camera.node.localToWorld({ x: 0, y: 0 });
      const { stack } = this;
      stack[0] = stack[3] = scale;
      stack[1] = stack[2] = 0;
      stack[4] = GameScreen.width / 2 - center.x * scale;
      stack[5] = GameScreen.height / 2 - center.y * scale;
      stack[6] = 1;
      list.setClip(null);
      this.walk(root, STRIDE, camera.visibility, list);
    }
  }

  /** `at` is the place of the node's numbers in the stack, after those of its parent. */
  private walk(node: Node, at: number, layers: number, list: DrawList): void {
    if (!node.visible || !this.enter(node, at)) return;
    const renderer = (node.layer & layers) !== 0 ? node.renderer : null;
    if (renderer?.enabled) {
      this.load(at, list);
      list.isGray = renderer.gray;
      renderer.paint(list);
    }
    const { children } = node;
    if (children.length === 0) return;
    const outerClip = list.clipRect;
    if (node.clipsChildren) {
      const clip = this.clipOf(node, at, outerClip);
      if (clip.left >= clip.right || clip.bottom >= clip.top) return;
      list.setClip(clip);
    }
    for (let i = 0; i < children.length; i++) this.walk(children[i], at + STRIDE, layers, list);
    list.setClip(outerClip);
  }

  /** Calculates the node's matrix and opacity. False if nothing of it is visible. */
  private enter(node: Node, at: number): boolean {
    if (at + STRIDE > this.stack.length) {
      const grown = new Float64Array(this.stack.length * 2);
      grown.set(this.stack);
      this.stack = grown;
    }
    const { stack } = this;
    const from = at - STRIDE;
    const { scaleX, scaleY, angle, x, y, alpha: ownAlpha } = node.place;
    const alpha = stack[from + 6] * ownAlpha;
    if (alpha < INVISIBLE || scaleX === 0 || scaleY === 0) return false;
    const a = stack[from];
    const b = stack[from + 1];
    const c = stack[from + 2];
    const d = stack[from + 3];
    if (angle === 0) {
      stack[at] = a * scaleX;
      stack[at + 1] = b * scaleX;
      stack[at + 2] = c * scaleY;
      stack[at + 3] = d * scaleY;
    } else {
      const cos = Math.cos(angle * DEGREES);
      const sin = Math.sin(angle * DEGREES);
      stack[at] = (a * cos + c * sin) * scaleX;
      stack[at + 1] = (b * cos + d * sin) * scaleX;
      stack[at + 2] = (c * cos - a * sin) * scaleY;
      stack[at + 3] = (d * cos - b * sin) * scaleY;
    }
    stack[at + 4] = a * x + c * y + stack[from + 4];
    stack[at + 5] = b * x + d * y + stack[from + 5];
    stack[at + 6] = alpha;
    return true;
  }

  private load(at: number, list: DrawList): void {
    const { stack } = this;
    list.a = stack[at];
    list.b = stack[at + 1];
    list.c = stack[at + 2];
    list.d = stack[at + 3];
    list.tx = stack[at + 4];
    list.ty = stack[at + 5];
    list.alpha = stack[at + 6];
  }

  /** The node's rectangle in whole pixels, inside of the present clipping. A rotated node has the upright one. */
  private clipOf(node: Node, at: number, outer: ClipRect | null): ClipRect {
    const { stack } = this;
    const box = boxOf(node);
    const clip: ClipRect = { left: Infinity, bottom: Infinity, right: -Infinity, top: -Infinity };
    for (const x of [box.left, box.right]) {
      for (const y of [box.bottom, box.top]) {
        const px = stack[at] * x + stack[at + 2] * y + stack[at + 4];
        const py = stack[at + 1] * x + stack[at + 3] * y + stack[at + 5];
        clip.left = Math.min(clip.left, Math.round(px));
        clip.right = Math.max(clip.right, Math.round(px));
        clip.bottom = Math.min(clip.bottom, Math.round(py));
        clip.top = Math.max(clip.top, Math.round(py));
      }
    }
    if (!outer) return clip;
    clip.left = Math.max(clip.left, outer.left);
    clip.right = Math.min(clip.right, outer.right);
    clip.bottom = Math.max(clip.bottom, outer.bottom);
    clip.top = Math.min(clip.top, outer.top);
    return clip;
  }
}
