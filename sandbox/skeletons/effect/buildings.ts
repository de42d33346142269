import { Drawing, INK } from '../Drawing';

const WALL = '#efe3c8';
const STONE = '#a89a86';
const DOOR = '#5b3a2e';
const RED = '#a8402f';
const GOLD = '#c9a24b';
const SLATE = '#3f4f56';

const block = (x: number, y: number, half: number, height: number) =>
  `${x - half} ${y}!, ${x - half} ${y - height}!, ${x + half} ${y - height}!, ${x + half} ${y}!`;

/** The ground that a building stands on. */
const ledge = (color = '#8f9a78') =>
  new Drawing()
    .form('-122 2, -96 -14, 0 -20, 98 -14, 124 2, 84 20, 30 34!, -10 24, -50 32!, -92 18', '#7c7466', 1.8)
    .form('-120 0, -94 -14, 0 -20, 96 -14, 122 0, 70 10, 0 13, -70 10', color, 1.4);

interface Hall {
  x?: number;
  y?: number;
  half: number;
  storeys: number;
  roof: string;
  /** By how much each storey is narrower than the one below. */
  taper?: number;
}

function roof(drawing: Drawing, [x, y]: readonly [number, number], half: number, color: string): Drawing {
  const eave = half + 22;
  return drawing
    .form(
      `${x - eave} ${y - 4}!, ${x - half} ${y - 8}, ${x - half * 0.6} ${y - 24}!, ${x + half * 0.6} ${y - 24}!, ${x + half} ${y - 8}, ${x + eave} ${y - 4}!, ${x + half} ${y + 4}, ${x} ${y + 2}, ${x - half} ${y + 4}`,
      color,
      1.8,
    )
    .stroke(`${x - half * 0.6} ${y - 22}, ${x} ${y - 23}, ${x + half * 0.6} ${y - 22}`, 2.4, GOLD);
}

function hall(drawing: Drawing, { x = 0, y = -2, half, storeys, roof: color, taper = 12 }: Hall): Drawing {
  drawing.form(block(x, y, half + 10, 8), STONE, 1.4);
  let floor = y - 8;
  for (let storey = 0; storey < storeys; storey++) {
    const wide = half - storey * taper;
    const height = storey === 0 ? 38 : 20;
    drawing.form(block(x, floor, wide, height), WALL, 1.5).wash(block(x, floor - height + 12, wide, 12), INK, 0.25);
    for (const side of [-1, 1]) drawing.form(block(x + side * (wide - 4), floor, 3, height), RED, 0.8);
    drawing.form(block(x, floor, storey === 0 ? 10 : 6, height * 0.65), storey === 0 ? DOOR : GOLD, 1);
    roof(drawing, [x, floor - height], wide, color);
    floor -= height + 17;
  }
  return drawing.form(`${x - 4} ${floor - 6}, ${x} ${floor - 22}, ${x + 4} ${floor - 6}`, GOLD, 1);
}

const flag = (drawing: Drawing, x: number, color: string) =>
  drawing
    .form(block(x, -4, 1.6, 128), DOOR, 0.8)
    .form(`${x} -130!, ${x + 20} -124, ${x + 40} -112!, ${x + 20} -104, ${x} -92!`, color, 1.3);

function arena(cloth: string): Drawing {
  const drawing = flag(flag(ledge(), -92, cloth), 84, cloth);
  for (const x of [-52, 52]) drawing.form(block(x, -26, 4, 84), RED, 1.2);
  roof(drawing, [0, -110], 58, SLATE)
    .form(block(0, -2, 78, 26), STONE, 1.6)
    .form(block(0, -24, 82, 7), cloth, 1.3);
  return drawing
    .form(block(0, 2, 18, 20), WALL, 1.2)
    .form('-22 -58, 0 -80, 22 -58, 0 -36', WALL, 2)
    .dot(0, -58, 10, cloth);
}

function cave(rock: string, light: string): Drawing {
  return ledge('#8d8670')
    .form('-106 -4!, -88 -70, -58 -104!, -34 -98, -6 -158!, 26 -116, 52 -128!, 84 -70, 108 -4!', rock, 2)
    .wash('-6 -160, 60 -130, 112 0, 40 0, 24 -80', INK, 0.25)
    .form('-38 -2!, -32 -50, 0 -76, 32 -50, 38 -2!', '#1b191c', 1.6)
    .glow(0, -28, 32, light, 0.95)
    .stroke('-62 -92, -70 -60, -66 -30', 2, INK, 0.5)
    .stroke('-8 -140, -16 -112, -10 -90', 2, INK, 0.5);
}

function gate(color: string): Drawing {
  const drawing = ledge();
  for (const x of [-78, -32, 32, 78]) drawing.form(block(x, -2, 5, Math.abs(x) > 50 ? 74 : 116), RED, 1.3);
  drawing.form(block(0, -56, 84, 9), RED, 1.2).form(block(0, -84, 28, 24), GOLD, 1.4);
  for (const x of [-62, 62]) roof(drawing, [x, -76], 22, color);
  return roof(drawing, [0, -118], 44, color);
}

function altar(): Drawing {
  const drawing = ledge('#8d8670')
    .form(block(0, -2, 84, 14), STONE, 1.5)
    .form(block(0, -16, 58, 14), STONE, 1.5);
  for (const x of [-74, 74]) drawing.form(block(x, -16, 9, 74), '#7c7466', 1.5).glow(x, -102, 18, '#ff9a4a');
  return drawing
    .glow(0, -92, 66, '#b78cff', 0.7)
    .form('-24 -30!, -28 -124!, 0 -152!, 28 -124!, 24 -30!', '#4c4658', 1.8)
    .stroke('0 -130, -10 -108, 10 -92, -10 -74, 2 -46', 4, '#e8d6ff');
}

const village = (color: string, ground?: string) =>
  hall(hall(ledge(ground), { x: 44, y: -10, half: 36, storeys: 2, roof: color }), {
    x: -46,
    y: 2,
    half: 40,
    storeys: 1,
    roof: color,
  });

/** The places of the gameplay list, by the number in their name. */
const BUILDINGS: Readonly<Record<number, () => Drawing>> = {
  0: () => flag(village('#35557a', '#7fa6b3'), 98, '#35557a'),
  1: () => hall(flag(flag(ledge(), -104, GOLD), 92, GOLD), { half: 68, storeys: 2, roof: '#b8863c', taper: 24 }),
  3: () => cave('#8b8574', '#ffd36b'),
  4: altar,
  5: () => arena(RED),
  6: () => hall(ledge('#8d8670'), { half: 50, storeys: 3, roof: '#4c3a5e' }),
  7: () => hall(ledge(), { half: 40, storeys: 4, roof: SLATE, taper: 7 }),
  8: () => gate('#2f6553'),
  9: () => cave('#4f5563', '#7fd4ff'),
  10: () => flag(village('#6e2a24', '#8a6f5c'), -100, INK),
};

/** A building on its ledge, by the number at the end of its name. */
export function buildingOf(name: string): Drawing {
  const make = BUILDINGS[Number(/\d+$/.exec(name)?.[0])] ?? (() => village(SLATE));
  return make();
}
