import { component } from '#engine/scene/ClassRegistry';
import type { Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { SpineComponent } from '#ui/spine/SpineComponent';
import { BattleMapH } from './BattleMap.h';
import { BattleMapLayerType, MAP_PICTURE_COUNT, mapPictureName } from './BattleMapLayerType';

interface MapRoom {
  readonly camera: (Readonly<Point> & { readonly zoom?: number }) | null | undefined;
}

/** An endless landscape with its weather. Views with figures on it move `frontBox` in front of them. */
@component('BattleMap')
export class BattleMap extends BattleMapH {
  private _room: MapRoom | null = null;

  static async preloadLoadMap(mapId: string, count = MAP_PICTURE_COUNT): Promise<void> {
    await App.loader.preload(BattleMap.pictureNames(mapId, count));
  }

  /** The first `count` pictures of each layer. */
  static pictureNames(mapId: string, count: number): string[] {
    return Object.values(BattleMapLayerType)
      .flatMap((layer) => Array.from({ length: count }, (_, i) => mapPictureName(mapId, layer, i + 1)))
      .filter((name) => LoaderConfig.hasAsset(name));
  }

  get isLoading(): boolean {
    const { bg1Layer, bg2Layer, roadLayer, itemLayer, beforeLayer, beforeTopLayer } = this;
    return [bg1Layer, bg2Layer, roadLayer, itemLayer, beforeLayer, beforeTopLayer].some((layer) => layer.isLoading);
  }

  /** Makes the layers follow the room's camera. */
  init(room: MapRoom): void {
    this._room = room;
  }

  /** Runs after everything that can move the camera, as a layer that is one frame late shakes. */
  override lateUpdate(): void {
    this.updateMapPosition();
  }

  /** The foremost layer doesn't move, which is intended. */
  updateMapPosition(): void {
    const { camera } = this._room ?? {};
    if (!camera) return;
    // When the camera zooms out, only the figures get smaller, as the landscape would no longer cover the screen.
    const zoom = Math.min(1, camera.zoom ?? 1);
    const x = camera.x * zoom;
    this.node.scaleXY(1 / zoom, 1 / zoom);
    this.frontBox.scaleXY(1 / zoom, 1 / zoom);
    this.bg1Layer.updatePosition(x);
    this.bg2Layer.updatePosition(x);
    this.roadLayer.updatePosition(x);
    this.itemLayer.updatePosition(x);
    this.beforeLayer.updatePosition(x);
    this.effectLayer.updatePosition(x);
  }

  setMap(mapId: string): void {
    this.bg1Layer.changeMap(mapId, BattleMapLayerType.BG);
    this.bg2Layer.changeMap(mapId, BattleMapLayerType.BACK);
    this.roadLayer.changeMap(mapId, BattleMapLayerType.ROAD);
    this.itemLayer.changeMap(mapId, BattleMapLayerType.ITEM);
    this.beforeLayer.changeMap(mapId, BattleMapLayerType.BEFORE);
    this.beforeTopLayer.changeMap(mapId, BattleMapLayerType.BEFORE_TOP);
  }

  /** Sets the skeleton of the weather. Without one, the present weather is removed. */
  setEffect(url: string | null | undefined): void {
    if (!ConditionMgr.checkCondition(BattleConfigValueLO.OPEN_MAP_EFFECT)) return;
    for (const spine of this.atmosphereEffects) {
      spine.visible = !!url;
      if (!url) spine.stopAni();
      else {
        void spine.initByUrl(url);
        spine.playAni('loop', true);
      }
    }
  }

  /** The weather effects, one on each tile. */
  private get atmosphereEffects(): SpineComponent[] {
    return this.effectLayer.tiles.map((tile) => {
      const spine = tile.getComponent(SpineComponent) ?? tile.addComponent(SpineComponent);
      spine.initComp();
      return spine;
    });
  }
}
