/** The layers that have pictures, from the back to the front. */
export enum BattleMapLayerType {
  BG = 'bg',
  BACK = 'back',
  ROAD = 'road',
  ITEM = 'item',
  BEFORE = 'before',
  BEFORE_TOP = 'top',
}

export const MAP_TILE_WIDTH = 750;
/** Pictures of one layer, numbered from 1; after the last the first comes again. */
export const MAP_PICTURE_COUNT = 3;

/** The height of the scene at which the pictures of each layer have their lower edge. */
export const MAP_LAYER_BOTTOM: Readonly<Record<BattleMapLayerType, number>> = {
  bg: -200,
  back: -200,
  road: -680,
  item: -230,
  before: -1040,
  top: -1040,
};

export function mapPictureName(mapId: string, layer: BattleMapLayerType, number: number): string {
  return `${mapId}_${layer}${number}`;
}
