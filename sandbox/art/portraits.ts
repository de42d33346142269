import { LEGS } from '../skeletons/beast/beast';
import { monsterLookOf, petLookOf } from '../skeletons/beast/beastLooks';
import {
  drawHead,
  drawJaw,
  drawMane,
  drawPetHead,
  drawShank,
  drawTail,
  drawThigh,
  drawTrunk,
} from '../skeletons/beast/drawBeast';
import { fighterLookOf } from '../skeletons/createSkeleton';
import type { Drawing } from '../skeletons/Drawing';
import { drawForearm, drawUpperArm } from '../skeletons/fighter/drawArm';
import { drawSkirt, drawTorso } from '../skeletons/fighter/drawBody';
import { drawDisguise } from '../skeletons/fighter/drawDisguise';
import { drawHairBack, drawHairTop, drawLock, drawRibbon } from '../skeletons/fighter/drawHair';
import { drawFace, drawNeck } from '../skeletons/fighter/drawHead';
import type { FighterLook } from '../skeletons/fighter/fighterLook';
import { Brush } from './Brush';
import { fill, line, type Picture } from './Picture';
import { Ink, mix, QUALITY_COLORS } from './palette';
import { colorIn } from './qualities';

/** The part of a figure that a portrait shows, in the figure's own units. */
interface Crop {
  x: number;
  y: number;
  width: number;
}

/** "hero_card_jian" shows who fights as "role_jian". */
const figureIn = (name: string) =>
  name.replace(
    /^(hero|npc|pet|monster)_(?:head|round|card|bust|talk)_/,
    (_, kind) => `${kind === 'hero' ? 'role' : kind}_`,
  );

type Parts = readonly (Drawing | undefined)[];

const svgOf = (drawings: Parts) => drawings.map((drawing) => drawing?.svg ?? '').join('');

/** The fighter who bears this name in battle, from the belt up. */
export function heroPortrait(name: string, width: number, height: number): Picture {
  return paint(
    name,
    { width, height },
    bustOf(name),
    height > width ? { x: -43, y: -206, width: 92 } : { x: -38, y: -202, width: 82 },
  );
}

/** The same without a ground, to stand in a scene and talk. */
export function talkingHero(name: string): Picture {
  const bust = bustOf(name, (look, x) => [drawForearm(look, x, -101)]);
  return { width: 448, height: 520, body: `<g transform="scale(4) translate(56 210)">${numberAnew(bust)}</g>` };
}

function bustOf(name: string, forearm: (look: FighterLook, x: number) => Parts = () => []): string {
  const look = fighterLookOf(figureIn(name));
  // In battle, too, the head is a little larger than life.
  const head = (drawings: Parts) =>
    `<g transform="translate(1 -133) scale(1.14) translate(-1 133)">${svgOf(drawings)}</g>`;
  const figure =
    head([drawRibbon(look), drawHairBack(look)]) +
    svgOf([
      ...forearm(look, 12),
      drawUpperArm(look, 12, -125),
      drawSkirt(look, true),
      drawSkirt(look, false),
      drawTorso(look),
      ...forearm(look, -12),
      drawUpperArm(look, -12, -125),
    ]) +
    head([drawNeck(look), drawFace(look), drawHairTop(look), drawLock(look), drawDisguise(look)]);
  return `<g transform="scale(${look.girth ?? 1} 1)">${figure}</g>`;
}

/** A pet or a monster: its head, or on a card the whole animal. */
export function beastPortrait(name: string, isPet: boolean, width: number, height: number): Picture {
  const look = isPet ? petLookOf(figureIn(name)) : monsterLookOf(figureIn(name));
  const legs = (from: number, to: number) =>
    Object.values(LEGS)
      .slice(from, to)
      .flatMap((x) => [drawShank(look, x), drawThigh(look, x)]);
  const head = isPet ? [drawMane(look), drawPetHead(look)] : [drawMane(look), drawJaw(look), drawHead(look)];
  const figure = svgOf([drawTail(look), ...legs(0, 2), drawTrunk(look), ...legs(2, 4), ...head]);
  if (height > width) return paint(name, { width, height }, figure, { x: -78, y: -228, width: 172 });
  return paint(name, { width, height }, figure, isPet ? { x: 4, y: -136, width: 92 } : { x: -6, y: -128, width: 104 });
}

/** The figure on a wash of its colour, before a pale moon; with "round" in the name, as a medallion. */
function paint(
  name: string,
  { width, height }: { width: number; height: number },
  figure: string,
  crop: Crop,
): Picture {
  const brush = new Brush(name);
  const color = colorIn(name) ?? brush.pick(QUALITY_COLORS.slice(1));
  const scale = width / crop.width;
  const moon = brush.blob(width * 0.6, Math.min(width, height) * 0.42, width * 0.33, 0.03);
  const painting =
    `<defs><radialGradient id="g" cx=".5" cy=".4" r=".8"><stop stop-color="${mix(color, Ink.paper, 0.72)}"/><stop offset="1" stop-color="${mix(color, Ink.deepPaper, 0.15)}"/></radialGradient></defs>` +
    `<rect width="${width}" height="${height}" fill="url(#g)"/>${fill(moon, Ink.paper, 0.55)}` +
    `<g transform="scale(${scale.toFixed(4)}) translate(${-crop.x} ${-crop.y})">${numberAnew(figure)}</g>`;
  if (!name.includes('_round_')) {
    const frame = line(`M2 2L${width - 2} 2L${width - 2} ${height - 2}L2 ${height - 2}Z`, Ink.ink, 4);
    return { width, height, body: painting + frame };
  }
  const circle = `<circle cx="${width / 2}" cy="${height / 2}" r="${width / 2 - 2}"`;
  const rim = `${circle} fill="none" stroke="${Ink.ink}" stroke-width="4"/>`;
  return { width, height, body: `<clipPath id="o">${circle}/></clipPath><g clip-path="url(#o)">${painting}</g>${rim}` };
}

/** Clips are numbered through the whole run of the process: here each picture's begin at 0, so it never changes. */
export function numberAnew(svg: string): string {
  const numbers = new Map<string, number>();
  return svg.replace(/(id="|url\(#)([a-z])(\d+)/g, (_, before: string, letter: string, id: string) => {
    if (!numbers.has(id)) numbers.set(id, numbers.size);
    return `${before}f${letter}${numbers.get(id)}`;
  });
}
