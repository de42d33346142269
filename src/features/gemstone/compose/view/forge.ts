import { defineClip } from '#ui/animation/clips';
import { Look, LookPicture } from '#ui/layout/look';
import { animated, backed, box, image, label, spine, view } from '#ui/layout/pieces';
import type { GemSocket } from '../../view/GemSocket';
import { GemstoneCurGemItem } from './GemstoneCurGemItem';

const swell = [
  [0, 1],
  [0.12, 1.2, 'sineOut'],
  [0.3, 1, 'sineInOut'],
] as const;

defineClip('gemForged', { tracks: { '': { scaleX: swell, scaleY: swell } } });

/** The dark table of both compose screens: the gem to be made, its chance, and three cells for what goes into it. */
export function forge<Cell extends GemSocket>(cell: () => new () => Cell, w: number, h: number) {
  const top = h * 0.22;
  const bottom = 112 - h / 2;
  const pitch = Math.min(144, (w - 16) / 3);
  return backed(
    box(
      { w, h },
      {
        haloSpine: spine('fx_xuanzhong', { x: 0, y: top + 40, scale: 1.5, alpha: 0.5, play: 'loop', loop: true }),
        gemItem: animated(
          view(() => GemstoneCurGemItem, { x: 0, y: top }),
          'gemForged',
        ),
        rateTF: label('', { x: 0, y: top - 156, color: Look.gold }),
        lineImg: image('img_fgx', { x: 0, y: bottom + 108, w: w - 64, h: 8 }),
        costItem1: view(cell, { x: -pitch, y: bottom }),
        costItem2: view(cell, { x: 0, y: bottom }),
        costItem3: view(cell, { x: pitch, y: bottom }),
        uiSpine: spine('', { x: 0, y: top + 40, scale: 1.5 }),
      },
    ),
    LookPicture.tips,
  );
}
