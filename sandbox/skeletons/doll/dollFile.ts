import { SkeletonAtlas } from '#engine/spine/SkeletonAtlas';
import type { PartTable } from '#ui/role/PaperDoll';
import type { Drawing } from '../Drawing';
import { drawHairTop } from '../fighter/drawHair';
import { drawFace, drawNeck } from '../fighter/drawHead';
import { drawSabre, drawSpear, drawSword } from '../fighter/drawWeapon';
import type { FighterLook } from '../fighter/fighterLook';
import { skeletonFile } from '../skeletonFile';
import { dollLook } from './dollLook';

type Draw = (look: FighterLook) => Drawing;

const HEAD_PARTS: Record<string, Draw> = { b_tou: drawNeck, c_tou: drawFace, z_tou: drawHairTop };
const WEAPON_PARTS: Record<string, Draw> = { w_dao: drawSabre, w_jian: drawSword, w_changbing: drawSpear };
const HEADS = ['tou_1', 'tou_2'];
const WEAPONS = ['1', '2', '3'];
const SHARPNESS = 2;
const GAP = 4;

/** Files of the paper dolls: "doll_T_material.json", "doll_T_bu_jin_uv.json" and "doll_T_body_1.svg". */
export function dollFile(name: string, extension: string): string | null {
  if (name === 'doll_T_material' && extension === 'json') return JSON.stringify({ effect: 'doll' });
  if (name === 'doll_T_bu_jin_uv' && extension === 'json') return JSON.stringify(layOut().table);
  if (/^doll_T_body_\d$/.test(name) && extension === 'svg') return layOut().svg;
  return null;
}

/**
 * Draws every variant of every part into one texture. A figure finds a variant by how far it lies from the
 * place of the part in the figure's own texture, so both have the same size.
 */
function layOut(): { table: PartTable; svg: string } {
  const atlas = new SkeletonAtlas(skeletonFile('doll_T', 'atlas') as string);
  const { width, height } = atlas.pages[0];
  const table: PartTable = {};
  const groups: string[] = [];
  let [x, y, rowHeight] = [GAP, GAP, 0];
  for (const [part, draw] of Object.entries({ ...HEAD_PARTS, ...WEAPON_PARTS })) {
    const own = atlas.regions.get(`${part}/${part}`);
    if (!own) throw new Error(`The doll has no part "${part}"`);
    const variants: PartTable[string] = {};
    table[part] = variants;
    const names = part in HEAD_PARTS ? HEADS : WEAPONS;
    const first = draw(dollLook(0)).box;
    names.forEach((variant, i) => {
      if (x + own.width + GAP > width) {
        x = GAP;
        y += rowHeight + GAP;
        rowHeight = 0;
      }
      variants[variant] = { x: (x - own.x) / width, y: (y - own.y) / height };
      const place = `translate(${x} ${y}) scale(${SHARPNESS}) translate(${-first.left} ${-first.top})`;
      groups.push(`<g transform="${place}">${draw(dollLook(i)).svg}</g>`);
      x += own.width + GAP;
      rowHeight = Math.max(rowHeight, own.height);
    });
  }
  const size = `width="${width}" height="${height}"`;
  return { table, svg: `<svg xmlns="http://www.w3.org/2000/svg" ${size}>${groups.join('')}</svg>` };
}
