import { MAP_PICTURE_COUNT, mapPictureName } from '#battle/view/map/BattleMapLayerType';
import { svgOf } from '../art/Picture';
import { LAYERS } from './layers';
import { MAP_LOOKS } from './mapLooks';
import { Panorama } from './Panorama';

const pictures = new Map<string, () => string>();

for (const [mapId, look] of Object.entries(MAP_LOOKS)) {
  for (const { layer, height, paint } of LAYERS) {
    let panorama: Panorama | undefined;
    for (let number = 1; number <= MAP_PICTURE_COUNT; number++) {
      pictures.set(mapPictureName(mapId, layer, number), () => {
        if (!panorama) {
          panorama = new Panorama(`${mapId} ${layer}`, height);
          paint(panorama, look);
        }
        return coarse(svgOf(panorama.tile(number)));
      });
    }
  }
}

export const MAP_PICTURE_NAMES: readonly string[] = [...pictures.keys()];

/** A landscape gets one pixel for each unit: finer lines would only travel longer. */
function coarse(svg: string): string {
  return svg.replace(/ d="[^"]+"/g, (path) => path.replace(/-?\d*\.\d+/g, (number) => `${Math.round(+number)}`));
}

/** One tile of a landscape as SVG text; null for any other name. */
export function mapFile(name: string): string | null {
  return pictures.get(name)?.() ?? null;
}
