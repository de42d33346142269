import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, button, emptyState, image, list, row, view } from '#ui/layout/pieces';
import { PetLineupPos } from '../../model/petTypes';
import { baseAttrRow } from '../../view/pieces';
import { PetCardListView } from './PetCardListView';
import { PetSlotView } from './PetSlotView';

const slot = (position: PetLineupPos, x: number, y: number, scale: number) =>
  view(() => PetSlotView, { x, y, scale }, { position });

export const PetViewH = bind(
  CBaseView,
  {
    lineupBox: box(
      { w: 640, h: 360 },
      {
        groundImg: image('art_spot_7', { x: 0, y: 0, w: 640, h: 360, stretch: true }),
        lineupTwo: slot(PetLineupPos.ASSIST_ONE, -208, 12, 0.85),
        lineupThree: slot(PetLineupPos.ASSIST_TWO, 208, 12, 0.85),
        lineupOne: slot(PetLineupPos.MAIN, 0, 4, 1),
      },
    ),
    summaryBox: row(
      { gap: 8, h: 72, live: true },
      { baseAttrBox: baseAttrRow({ w: 496 }), lotteryBtn: button('招募', { w: 136, h: 72, main: true }) },
    ),
    panel: list(() => PetCardListView),
    emptyBox: emptyState('尚未结识侠客，集齐拜帖或招募可得'),
  },
  { gap: 8 },
);
