import { STAGE_GOLD } from '#features/martialArts/view/cell/cardSheet';
import { qualityStage } from '#model/quality/stage';
import { defineClip } from '#ui/animation/clips';
import { Look, LookPicture } from '#ui/layout/look';
import { animated, backed, box, column, label, spine, view } from '#ui/layout/pieces';
import type { GemSocket } from '../../view/GemSocket';
import { GemstoneCurGemItem } from './GemstoneCurGemItem';

const swell = [
  [0, 1],
  [0.12, 1.2, 'sineOut'],
  [0.3, 1, 'sineInOut'],
] as const;

defineClip('gemForged', { tracks: { '': { scaleX: swell, scaleY: swell } } });

const CELLS_HEIGHT = 200;

/** Part of both compose screens: the gem to be made, its chance, and three cells for what goes into it. */
export function forge<Cell extends GemSocket>(cell: () => new () => Cell, w: number) {
  const pitch = Math.min(144, (w - 24) / 3);
  return column(
    { w, fill: true, gap: 8 },
    {
      stageBox: qualityStage(
        { w, grow: true },
        {
          gemItem: animated(
            view(() => GemstoneCurGemItem, { x: 0, y: 0 }),
            'gemForged',
          ),
          rateTF: label('', { x: 0, wbottom: 24, color: STAGE_GOLD, stroke: Look.ink }),
          uiSpine: spine('', { x: 0, y: 40, scale: 1.5 }),
        },
      ),
      cellBox: backed(
        box(
          { w, h: CELLS_HEIGHT },
          {
            costItem1: view(cell, { x: -pitch, y: 0 }),
            costItem2: view(cell, { x: 0, y: 0 }),
            costItem3: view(cell, { x: pitch, y: 0 }),
          },
        ),
        LookPicture.tips,
      ),
    },
  );
}
