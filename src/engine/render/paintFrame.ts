import { clamp } from '#framework/core/numbers';
import type { SpriteFrame } from '../assets/SpriteFrame';
import { GameScreen } from '../camera/GameScreen';
import { FilePicture } from '../host/FilePicture';
import type { Box } from '../scene/boxOf';
import { Node } from '../scene/Node';
import type { DrawList, Quad } from './DrawList';

/** From this scale on, a picture counts as enlarged. */
const ENLARGED = 1.12;

// One object for every part, as a frame paints hundreds of them.
const piece: Quad = { left: 0, bottom: 0, right: 0, top: 0, u0: 0, vTop: 0, u1: 0, vBottom: 0 };
const xs = [0, 0, 0, 0];
const ys = [0, 0, 0, 0];
const us = [0, 0, 0, 0];
const vs = [0, 0, 0, 0];

/** Paints the whole frame, stretched over the box. */
export function paintSimple(list: DrawList, frame: SpriteFrame, box: Box): void {
  fillPiece(frame, box);
  list.quad(piece);
  const { source } = frame.texture;
  // Only for enlarged nodes. A picture that is stretched over its box may be blurred.
  const limit = GameScreen.scale * ENLARGED;
  if (list.a > limit && list.a * (box.right - box.left) > limit * frame.width && source instanceof FilePicture) {
    source.sharpen(GameScreen.scale, askForFrame);
  }
}

function askForFrame(): void {
  Node.hasChanged = true;
}

/** Corners keep their size, and edges their thickness. If the box is too small for both corners, they shrink. */
export function paintSliced(list: DrawList, frame: SpriteFrame, box: Box): void {
  fillPiece(frame, box);
  const { left, right, top, bottom } = frame.insets;
  const fitX = Math.min(1, (box.right - box.left) / (left + right || 1));
  const fitY = Math.min(1, (box.top - box.bottom) / (top + bottom || 1));
  const u = (piece.u1 - piece.u0) / frame.width;
  const v = (piece.vBottom - piece.vTop) / frame.height;
  cut(xs, box.left, box.right, left * fitX, right * fitX);
  cut(ys, box.top, box.bottom, -top * fitY, -bottom * fitY);
  cut(us, piece.u0, piece.u1, left * u, right * u);
  cut(vs, piece.vTop, piece.vBottom, top * v, bottom * v);
  for (let row = 0; row < 3; row++) {
    piece.top = ys[row];
    piece.bottom = ys[row + 1];
    if (piece.top <= piece.bottom) continue;
    piece.vTop = vs[row];
    piece.vBottom = vs[row + 1];
    for (let column = 0; column < 3; column++) {
      piece.left = xs[column];
      piece.right = xs[column + 1];
      if (piece.right <= piece.left) continue;
      piece.u0 = us[column];
      piece.u1 = us[column + 1];
      list.quad(piece);
    }
  }
}

/** Paints the part from `start` over `range` of the width or height, from the left or the bottom. */
export function paintFilled(
  list: DrawList,
  frame: SpriteFrame,
  box: Box,
  fill: { isVertical: boolean; start: number; range: number },
): void {
  const from = clamp(Math.min(fill.start, fill.start + fill.range), 0, 1);
  const to = clamp(Math.max(fill.start, fill.start + fill.range), 0, 1);
  if (to <= from) return;
  fillPiece(frame, box);
  if (fill.isVertical) {
    const height = box.top - box.bottom;
    const v = piece.vTop - piece.vBottom;
    piece.top = box.bottom + height * to;
    piece.bottom += height * from;
    piece.vTop = piece.vBottom + v * to;
    piece.vBottom += v * from;
  } else {
    const width = box.right - box.left;
    const u = piece.u1 - piece.u0;
    piece.right = box.left + width * to;
    piece.left += width * from;
    piece.u1 = piece.u0 + u * to;
    piece.u0 += u * from;
  }
  list.quad(piece);
}

/** Sets `piece` to the whole frame over the whole box. */
function fillPiece({ rect, texture }: SpriteFrame, box: Box): void {
  piece.left = box.left;
  piece.bottom = box.bottom;
  piece.right = box.right;
  piece.top = box.top;
  piece.u0 = rect.x / texture.width;
  piece.vTop = rect.y / texture.height;
  piece.u1 = (rect.x + rect.width) / texture.width;
  piece.vBottom = (rect.y + rect.height) / texture.height;
}

/** Writes the two ends, and between them the ends of the borders. */
function cut(out: number[], from: number, to: number, firstBorder: number, lastBorder: number): void {
  out[0] = from;
  out[1] = from + firstBorder;
  out[2] = to - lastBorder;
  out[3] = to;
}
