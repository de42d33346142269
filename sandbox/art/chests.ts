import { drawChest } from '../skeletons/chest';
import { type Picture, resized } from './Picture';
import { numberAnew } from './portraits';

/** The treasure box that the skeleton shows, closed. */
export function chest(quality: number, size: number): Picture {
  const { body, lid } = drawChest(quality);
  const drawn = `<g transform="translate(64 104) scale(1.16)">${numberAnew(body.svg + lid.svg)}</g>`;
  return resized({ width: 128, height: 128, body: drawn }, size / 128);
}
