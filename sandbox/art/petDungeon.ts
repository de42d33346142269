import { drawChest } from '../skeletons/chest';
import { Brush } from './Brush';
import { glow } from './dreams';
import { fill, inked, line, type Picture, resized } from './Picture';
import { Ink, mix } from './palette';
import { numberAnew } from './portraits';

const STONE = '#8f8778';

/** The chest that enemies guard. Open, its lid leans back and light comes out. */
export function dungeonChest(isOpen: boolean): Picture {
  const { inside, body, lid } = drawChest(4);
  const light = glow('light', '#ffe08a', [0, -56, 74, 54], 0);
  const parts = isOpen
    ? `<g transform="translate(0 -42) scale(1 .62) translate(0 42) translate(0 -6)">${lid.svg}</g>${inside.svg}${light}${body.svg}`
    : body.svg + lid.svg;
  return { width: 144, height: 144, body: `<g transform="translate(72 136) scale(1.36)">${numberAnew(parts)}</g>` };
}

/** A day on the way: a stepping stone, and the gate at the end. */
export function dayStone(isLast: boolean): Picture {
  const brush = new Brush(`day ${isLast}`);
  const color = isLast ? '#8f2f26' : '#3c4a45';
  const body =
    inked(brush.blob(24, 25, 20, 0.06), mix(color, Ink.ink, 0.35)) +
    fill(brush.blob(24, 23, 17, 0.06), color) +
    line('M13 17Q22 8 34 14', '#ffffff', 2, 0.35);
  return { width: 48, height: 48, body };
}

/** The ring around today in the calendar. */
export function dayRing(): Picture {
  const body =
    line(new Brush('ring').ring(32, 32, 27, 1), Ink.ink, 7) + line(new Brush('ring').ring(32, 32, 27, 1), '#ffd369', 4);
  return { width: 64, height: 64, body };
}

/** A stone with the words of a master. */
export function tablet(): Picture {
  const words = [44, 64, 84].map((x) => line(`M${x} 40v14M${x - 4} 62l8 6M${x} 76v18`, '#ffe9a8', 4, 0.9)).join('');
  const body =
    inked('M20 130V30Q24 8 64 6Q104 8 108 30V130Z', STONE) +
    fill('M20 130V30Q24 12 44 8Q34 60 40 130Z', mix(STONE, Ink.ink, 0.3), 0.6) +
    words +
    inked('M8 126H120V142H8Z', mix(STONE, Ink.ink, 0.35));
  return resized({ width: 128, height: 144, body }, 1.15);
}
