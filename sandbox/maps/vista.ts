import { MAP_LAYER_BOTTOM, MAP_TILE_WIDTH } from '#battle/view/map/BattleMapLayerType';
import type { Picture } from '../art/Picture';
import { LAYERS } from './layers';
import { MAP_LOOKS } from './mapLooks';
import { Panorama } from './Panorama';

/** The height of the scene at which a vista ends below: on the road, a little before the fighters' feet. */
const FOOT = -384;

/** A banner is too flat for the road: it shows what grows behind it. */
const BANNER_FOOT = -250;

/** A picture that fills the screen reaches from the upper edge of the sky down into what grows before the road. */
const SCREEN_FOOT = -870;

/** One stretch of a landscape with all its layers, as a still picture; `tile` counts from 1. */
export function vista(mapId: string, [width, height]: readonly [number, number], tile = 1): Picture {
  const look = Object.entries(MAP_LOOKS).find(([id]) => id === mapId)?.[1];
  if (!look) return { width, height, body: '' };
  const scale = width / MAP_TILE_WIDTH;
  const foot = height > 2 * width ? SCREEN_FOOT : width > 2 * height ? BANNER_FOOT : FOOT;
  const top = foot + height / scale;
  const layers = LAYERS.map(({ layer, height: layerHeight, paint }) => {
    const panorama = new Panorama(`${mapId} ${layer}`, layerHeight);
    paint(panorama, look);
    return `<g transform="translate(0 ${top - MAP_LAYER_BOTTOM[layer] - layerHeight})">${panorama.tile(tile).body}</g>`;
  });
  return { width, height, body: `<g transform="scale(${scale})">${layers.join('')}</g>` };
}
