import { GameScreen } from '#engine/camera/GameScreen';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { NXImage } from '#ui/widgets/NXImage';
import { type BattleMapLayerType, MAP_PICTURE_COUNT, MAP_TILE_WIDTH, mapPictureName } from './BattleMapLayerType';

/** The picture of each tile, from left to right. */
const PICTURE_NUMBERS = [2, 3, 1, 2, 3];
const HALF_WIDTH = (PICTURE_NUMBERS.length * MAP_TILE_WIDTH) / 2;

/** One endless layer of a landscape: five tiles that jump ahead before the camera reaches their end. */
@component('BattleMapLayer')
export class BattleMapLayer extends Component {
  /** 0 stands still in the world, 1 goes with the camera, less than 0 passes in front of it. */
  speed = 0;
  readonly loopCount = MAP_PICTURE_COUNT;
  /** How far the camera may get from the layer's middle; 0 keeps the layer where it is. */
  maxWidth = 1500;
  /** Where camera and layer stood at the last jump. */
  initialCameraX = 0;
  initialNodeX = 0;

  /** The five children, made at the first call. */
  get tiles(): readonly Node[] {
    const { node } = this;
    for (let i = node.children.length; i < PICTURE_NUMBERS.length; i++) {
      const tile = new Node('tile').pos(MAP_TILE_WIDTH * (1 - this.loopCount + i), 0);
      tile.anchor_Y = 0;
      tile.layer = node.layer;
      node.addChild(tile);
    }
    return node.children;
  }

  /** A tile whose picture doesn't exist is hidden. */
  changeMap(mapId: string, layer: BattleMapLayerType): void {
    PICTURE_NUMBERS.forEach((number, i) => {
      const tile = this.tiles[i];
      const name = mapPictureName(mapId, layer, number);
      tile.visible = LoaderConfig.hasAsset(name);
      if (tile.visible) tile.name = name;
      (tile.getComponent(NXImage) ?? tile.addComponent(NXImage)).skin = tile.visible ? name : '';
    });
    this.initialCameraX = this.initialNodeX = 0;
  }

  updatePosition(cameraX: number, _cameraY?: number): void {
    if (this.maxWidth === 0) return;
    let x = (cameraX - this.initialCameraX) * this.speed + this.initialNodeX;
    // A wide screen sees the last tile's end earlier.
    const reach = Math.min(this.maxWidth, HALF_WIDTH - GameScreen.visibleWidth / 2);
    if (Math.abs(cameraX - x) > reach) {
      // By whole rounds of the pictures, so that nothing on the screen twitches.
      const round = this.loopCount * MAP_TILE_WIDTH;
      x += Math.round((cameraX - x) / round) * round;
      this.initialCameraX = cameraX;
      this.initialNodeX = x;
    }
    this.x = x;
  }
}
