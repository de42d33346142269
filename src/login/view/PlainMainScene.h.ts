import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label, list, row } from '#ui/layout/pieces';
import { ViewEntryItem } from './ViewEntryItem';

export const PlainMainSceneH = bind(
  CBaseScene,
  {
    bgImg: image('', { wcenterX: 0, wcenterY: 0 }),
    nameTF: label('', { w: 640, size: 36, stroke: Look.paper }),
    walletBox: row({ gap: 40 }, { goldTF: label('', { w: 240, color: Look.ink }), copperTF: label('', { w: 240 }) }),
    viewList: list(() => ViewEntryItem, { w: 640, grid: true, fill: false }),
  },
  { pad: [48, 40, 40, 40], gap: 24 },
);
