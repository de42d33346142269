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

/** One endless layer of a landscape: five tiles that move ahead before the camera reaches their end. */
@component('BattleMapLayer')
export class BattleMapLayer extends Component {
  /** 0 doesn't move in the world, 1 moves with the camera, and a negative layer passes in front of it. */
  speed = 0;
  readonly loopCount = MAP_PICTURE_COUNT;
  /** Maximum distance between the camera and the layer's middle. With 0 the layer never moves. */
  maxWidth = 1500;
  /** Positions of camera and layer at the last jump. */
  initialCameraX = 0;
  initialNodeX = 0;
  /** Pictures that no tile shows yet. */
  private pictures: { image: NXImage; name: string }[] = [];
  private cameraX = 0;

  /** The five tiles, created by the first call. */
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

  /** True if a tile that is or soon will be visible has no picture yet. */
  get isLoading(): boolean {
    return this.tiles.some((tile) => tile.getComponent(NXImage)?.isLoading);
  }

  /** Hides tiles whose picture doesn't exist. */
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

  /** Gives a tile its picture when the previous one becomes visible. The tile keeps it. */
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
    // The last tile's end becomes visible earlier on a wide screen.
    const reach = Math.min(this.maxWidth, HALF_WIDTH - GameScreen.visibleWidth / 2);
    if (Math.abs(cameraX - x) > reach) {
      // Jumps by whole rounds of the pictures, so that nothing on the screen changes.
      const round = this.loopCount * MAP_TILE_WIDTH;
      x += Math.round((cameraX - x) / round) * round;
      this.initialCameraX = cameraX;
      this.initialNodeX = x;
    }
    this.x = x;
  }
}
