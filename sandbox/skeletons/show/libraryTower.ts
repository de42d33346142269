import { Drawing, INK } from '../Drawing';
import type { Rig } from '../Rig';
import { createShow } from './createShow';
import { climax } from './draws';
import { LIGHTS } from './shapes';

const FLOORS = 4;
const FLOOR_HEIGHT = 84;
const BOOKS = 10;
/** The books leave the tower at this height, and end in a ring around it. */
const HEART = 180;
const RING = { x: 244, y: 252 };
const BURST_AT = 1.7;

function drawTower(): Drawing {
  const drawing = new Drawing().form('-150 0!, -132 -22!, 132 -22!, 150 0!', '#5c6070', 2);
  for (let floor = 0; floor < FLOORS; floor++) {
    const half = 104 - floor * 17;
    const foot = -22 - floor * FLOOR_HEIGHT;
    const [eaves, ridge, tip] = [foot - 56, foot - FLOOR_HEIGHT - 2, half + 54];
    drawing.form(`${-half} ${foot}!, ${-half} ${eaves}!, ${half} ${eaves}!, ${half} ${foot}!`, '#8f3228', 2);
    for (const x of [-0.62 * half, 0, 0.62 * half]) {
      const [left, right, top, sill] = [x - half / 6, x + half / 6, foot - 44, foot - (floor || x ? 12 : 0)];
      drawing
        .blot(`${left} ${sill}!, ${left} ${top}!, ${right} ${top}!, ${right} ${sill}!`, '#ffdf8e')
        .stroke(`${x} ${top}, ${x} ${(top + sill) / 2}, ${x} ${sill}`, 2, INK, 0.7)
        .glow(x, foot - 28, 34, '#ffc861', 0.4);
    }
    const roof = (side: number) =>
      `${side * tip} ${eaves - 16}!, ${side * half} ${eaves - 16}, ${side * (half - 26)} ${ridge}!`;
    const back = roof(1).split(', ').reverse().join(', ');
    drawing
      .form(
        `${roof(-1)}, ${back}, ${half + 14} ${eaves + 3}, 0 ${eaves + 2}, ${-half - 14} ${eaves + 3}`,
        '#2f5a5c',
        2.4,
      )
      .stroke(
        `${8 - tip} ${eaves - 12}, ${-half} ${eaves - 1}, 0 ${eaves - 2}, ${half} ${eaves - 1}, ${tip - 8} ${eaves - 12}`,
        3,
        '#e0b863',
      );
    for (const x of [10 - tip, tip - 10])
      drawing.glow(x, eaves + 8, 20, '#ff9a3c', 0.8).dot(x, eaves + 8, 7, '#ec5434');
  }
  const top = -24 - FLOORS * FLOOR_HEIGHT;
  return drawing.form(`-10 ${top}!, 0 ${top - 36}!, 10 ${top}!`, '#e0b863', 1.6).glow(0, top - 30, 26, '#ffe9a8', 0.8);
}

/** The tower of the permanent pool. The game hangs the books of a draw on its bones `tihuan_0` to `tihuan_9`. */
export function createLibraryTower(): Rig {
  const rig = createShow({ animation1: climax(LIGHTS.gold, BURST_AT, HEART) }).part('tower', 'root', drawTower());
  const bones = rig.animations.animation1?.bones ?? {};
  for (let book = 0; book < BOOKS; book++) {
    const angle = Math.PI / 2 - (book * 2 * Math.PI) / BOOKS;
    const leavesAt = 0.15 + book * 0.11;
    /** A burst out of the tower, which slows down. */
    const flight = (from: number, to: number) =>
      [0, 0.6, 0.9, 1].map((share, step) => ({ time: leavesAt + step * 0.13, value: from + (to - from) * share }));
    const growth = [{ time: 0, value: 0 }, ...flight(0, 1.1)];
    rig.bone(`tihuan_${book}`, 'root', 0, -HEART);
    bones[`tihuan_${book}`] = {
      translatex: flight(0, Math.cos(angle) * RING.x),
      translatey: flight(0, Math.sin(angle) * RING.y),
      rotate: flight(200, -Math.cos(angle) * 16),
      scalex: growth,
      scaley: growth,
    };
  }
  return rig;
}
