import type { SpriteFrame } from '../assets/SpriteFrame';
import type { DrawList } from './DrawList';

/** A rectangle in a node's space, y up. */
export interface Box {
  left: number;
  bottom: number;
  right: number;
  top: number;
}

/** Texture coordinates of a frame's edges, counted from the top-left corner of the texture. */
interface Edges {
  u0: number;
  v0: number;
  u1: number;
  v1: number;
}

function edgesOf(frame: SpriteFrame): Edges {
  const { rect, texture } = frame;
  return {
    u0: rect.x / texture.width,
    v0: rect.y / texture.height,
    u1: (rect.x + rect.width) / texture.width,
    v1: (rect.y + rect.height) / texture.height,
  };
}

/** The whole frame, stretched over the box. */
export function paintSimple(list: DrawList, frame: SpriteFrame, box: Box): void {
  const { rect, texture } = frame;
  list.quad(
    box.left,
    box.bottom,
    box.right,
    box.top,
    rect.x / texture.width,
    rect.y / texture.height,
    (rect.x + rect.width) / texture.width,
    (rect.y + rect.height) / texture.height,
  );
}

/** Corners keep their size and edges their thickness; a box too small for both corners shrinks them. */
export function paintSliced(list: DrawList, frame: SpriteFrame, box: Box): void {
  const { u0, v0, u1, v1 } = edgesOf(frame);
  const { insets } = frame;
  const fitX = Math.min(1, (box.right - box.left) / (insets.left + insets.right || 1));
  const fitY = Math.min(1, (box.top - box.bottom) / (insets.top + insets.bottom || 1));
  const xs = [box.left, box.left + insets.left * fitX, box.right - insets.right * fitX, box.right];
  const ys = [box.top, box.top - insets.top * fitY, box.bottom + insets.bottom * fitY, box.bottom];
  const u = (u1 - u0) / frame.width;
  const v = (v1 - v0) / frame.height;
  const us = [u0, u0 + insets.left * u, u1 - insets.right * u, u1];
  const vs = [v0, v0 + insets.top * v, v1 - insets.bottom * v, v1];
  for (let row = 0; row < 3; row++) {
    const top = ys[row] as number;
    const bottom = ys[row + 1] as number;
    if (top <= bottom) continue;
    for (let column = 0; column < 3; column++) {
      const left = xs[column] as number;
      const right = xs[column + 1] as number;
      if (right <= left) continue;
      list.quad(
        left,
        bottom,
        right,
        top,
        us[column] as number,
        vs[row] as number,
        us[column + 1] as number,
        vs[row + 1] as number,
      );
    }
  }
}

/** The part from `start` over `range` of the width or the height, from the left or from the bottom. */
export function paintFilled(
  list: DrawList,
  frame: SpriteFrame,
  box: Box,
  fill: { isVertical: boolean; start: number; range: number },
): void {
  const from = clamp01(Math.min(fill.start, fill.start + fill.range));
  const to = clamp01(Math.max(fill.start, fill.start + fill.range));
  if (to <= from) return;
  const { u0, v0, u1, v1 } = edgesOf(frame);
  const { left, bottom, right, top } = box;
  if (fill.isVertical) {
    const height = top - bottom;
    const v = v0 - v1;
    list.quad(left, bottom + height * from, right, bottom + height * to, u0, v1 + v * to, u1, v1 + v * from);
  } else {
    const width = right - left;
    const u = u1 - u0;
    list.quad(left + width * from, bottom, left + width * to, top, u0 + u * from, v0, u0 + u * to, v1);
  }
}

function clamp01(value: number): number {
  return Math.max(0, Math.min(1, value));
}
