import { Component } from '#engine/scene/Component';
import { bind } from '#ui/layout/bind';
import { box, view } from '#ui/layout/pieces';
import { BattleMapLayer } from './BattleMapLayer';
import { MAP_LAYER_BOTTOM } from './BattleMapLayerType';

const layer = (y: number, speed: number) => view(() => BattleMapLayer, { x: 0, y }, { speed });

export const BattleMapH = bind(Component, {
  bg1Layer: layer(MAP_LAYER_BOTTOM.bg, 0.92),
  bg2Layer: layer(MAP_LAYER_BOTTOM.back, 0.68),
  roadLayer: layer(MAP_LAYER_BOTTOM.road, 0),
  itemLayer: layer(MAP_LAYER_BOTTOM.item, 0),
  frontBox: box(
    { x: 0, y: 0 },
    {
      effectLayer: layer(0, 0.15),
      beforeLayer: layer(MAP_LAYER_BOTTOM.before, -0.35),
      beforeTopLayer: layer(MAP_LAYER_BOTTOM.top, -0.6),
    },
  ),
});
