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
  /** Pictures that no tile shows yet. */
  private pictures: { image: NXImage; name: string }[] = [];
  private cameraX = 0;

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

  /** Something that is seen, or will be in a moment, has no picture yet. */
  get isLoading(): boolean {
    return this.tiles.some((tile) => tile.getComponent(NXImage)?.isLoading);
  }

  /** A tile whose picture doesn't exist is hidden. */
  changeMap(mapId: string, layer: BattleMapLayerType): void {
    this.pictures = PICTURE_NUMBERS.map((number, i) => {
      const tile = this.tiles[i];
      const name = mapPictureName(mapId, layer, number);
      tile.visible = LoaderConfig.hasAsset(name);
      if (tile.visible) tile.name = name;
      const image = tile.getComponent(NXImage) ?? tile.addComponent(NXImage);
      image.skin = '';
      return { image, name: tile.visible ? name : '' };
    });
    this.initialCameraX = this.initialNodeX = 0;
    this.dress();
  }

  updatePosition(cameraX: number, _cameraY?: number): void {
    this.cameraX = cameraX;
    this.follow(cameraX);
    this.dress();
  }

  /** A tile gets its picture while the one before it comes into sight, and keeps it. */
  private dress(): void {
    const right = this.cameraX + GameScreen.visibleWidth / 2 + MAP_TILE_WIDTH;
    const left = this.cameraX - GameScreen.visibleWidth / 2;
    this.pictures = this.pictures.filter(({ image, name }) => {
      const x = this.x + image.node.x;
      if (x - MAP_TILE_WIDTH / 2 > right || x + MAP_TILE_WIDTH / 2 < left) return true;
      image.skin = name;
      return false;
    });
  }

  private follow(cameraX: number): void {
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
