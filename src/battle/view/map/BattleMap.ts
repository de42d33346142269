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

/** A landscape without end, with its weather. Whoever shows figures on it moves `frontBox` in front of them. */
@component('BattleMap')
export class BattleMap extends BattleMapH {
  private _room: MapRoom | null = null;

  static async preloadLoadMap(mapId: string, count = MAP_PICTURE_COUNT): Promise<void> {
    await App.loader.preload(BattleMap.pictureNames(mapId, count));
  }

  /** Of each layer the first `count`. */
  static pictureNames(mapId: string, count: number): string[] {
    return Object.values(BattleMapLayerType)
      .flatMap((layer) => Array.from({ length: count }, (_, i) => mapPictureName(mapId, layer, i + 1)))
      .filter((name) => LoaderConfig.hasAsset(name));
  }

  get isLoading(): boolean {
    const { bg1Layer, bg2Layer, roadLayer, itemLayer, beforeLayer, beforeTopLayer } = this;
    return [bg1Layer, bg2Layer, roadLayer, itemLayer, beforeLayer, beforeTopLayer].some((layer) => layer.isLoading);
  }

  /** From now on the layers follow the room's camera. */
  init(room: MapRoom): void {
    this._room = room;
  }

  /** After everything that may move the camera: a layer that comes a frame late trembles. */
  override lateUpdate(): void {
    this.updateMapPosition();
  }

  /** The foremost layer stays where it is: that is given. */
  updateMapPosition(): void {
    const { camera } = this._room ?? {};
    if (!camera) return;
    // A landscape just covers the screen: before a camera that has drawn back it keeps its size, and the figures get smaller.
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

  /** The skeleton of the weather; none clears the air. */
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

  /** One on each tile. */
  private get atmosphereEffects(): SpineComponent[] {
    return this.effectLayer.tiles.map((tile) => {
      const spine = tile.getComponent(SpineComponent) ?? tile.addComponent(SpineComponent);
      spine.initComp();
      return spine;
    });
  }
}
