import type { BoneInherit } from './SkeletonParts';

/**
 * Writes the axes of a bone that inherits only a part of its parent's transformation. The bone's own axes are in its
 * parent's space, and `rotation` is its angle there, in radians.
 */
export function inheritPart(
  world: Float32Array,
  to: number,
  parent: number,
  inherit: BoneInherit,
  rotation: number,
  axes: readonly [xx: number, xy: number, yx: number, yy: number],
): void {
  const [xx, xy, yx, yy] = axes;
  if (inherit === 'onlyTranslation') {
    world.set(axes, to);
    return;
  }
  const pxx = world[parent];
  const pxy = world[parent + 1];
  const pyx = world[parent + 2];
  const pyy = world[parent + 3];
  const area = pxx * pyy - pxy * pyx;
  if (inherit === 'noRotationOrReflection') {
    // The parent's scale counts along its own axes, but not its rotation.
    const length = Math.hypot(pxx, pxy) || 1;
    const cos = pxx / length;
    const sin = pxy / length;
    const width = Math.abs(area) / length;
    const stretch = (x: number, y: number, at: number) => {
      const along = (x * cos + y * sin) * length;
      const across = (y * cos - x * sin) * width;
      world[at] = along * cos - across * sin;
      world[at + 1] = along * sin + across * cos;
    };
    stretch(xx, xy, to);
    stretch(yx, yy, to + 2);
    return;
  }
  // The parent's rotation of the bone, with the bone's own scale and shear.
  const cos = Math.cos(rotation);
  const sin = Math.sin(rotation);
  let dirX = pxx * cos + pyx * sin;
  let dirY = pxy * cos + pyy * sin;
  const length = Math.hypot(dirX, dirY) || 1;
  dirX /= length;
  dirY /= length;
  const side = inherit === 'noScale' && area < 0 ? -1 : 1;
  const turn = (x: number, y: number, at: number) => {
    const along = x * cos + y * sin;
    const across = (y * cos - x * sin) * side;
    world[at] = along * dirX - across * dirY;
    world[at + 1] = along * dirY + across * dirX;
  };
  turn(xx, xy, to);
  turn(yx, yy, to + 2);
}
