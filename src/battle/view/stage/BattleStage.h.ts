import { Component } from '#engine/scene/Component';
import { bind } from '#ui/layout/bind';
import { box, view } from '#ui/layout/pieces';
import { BattleMap } from '../map/BattleMap';
import { BattleSpaceLayer } from './BattleSpaceLayer';

const ORIGIN = { x: 0, y: 0 };

export const BattleStageH = bind(
  Component,
  {
    worldBox: box(ORIGIN, {
      battleMap: view(() => BattleMap, ORIGIN),
      screenDownLayer: box(ORIGIN),
      spaceLayer: view(() => BattleSpaceLayer, ORIGIN),
      effectDownLayer: box(ORIGIN),
      heroUnitLayer: box(ORIGIN),
      mapFrontLayer: box(ORIGIN),
      effectUpLayer: box(ORIGIN),
      screenUpLayer: box(ORIGIN),
      battleTextLayer: box(ORIGIN),
    }),
  },
  { w: 720, h: 1280 },
);
