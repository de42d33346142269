/** The layers with pictures, from back to front. */
export enum BattleMapLayerType {
  BG = 'bg',
  BACK = 'back',
  ROAD = 'road',
  ITEM = 'item',
  BEFORE = 'before',
  BEFORE_TOP = 'top',
}

export const MAP_TILE_WIDTH = 750;
/** The number of pictures of one layer. They are numbered from 1, and repeated after the last. */
export const MAP_PICTURE_COUNT = 3;

/** The height in the scene of the lower edge of each layer's pictures. */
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
