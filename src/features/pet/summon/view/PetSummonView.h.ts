// Offered to servers, data and hosts: nothing in the game calls it.

import { CostItemComp } from '#model/cell/CostItemComp';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, button, image, label, redDot, row, view } from '#ui/layout/pieces';
import { PetIconBox } from '../../view/PetIconBox';
import { baseAttrRow } from '../../view/pieces';
import { PetLotteryModelItem } from './PetLotteryModelItem';
import { PetRefreshProbabilityView } from './PetRefreshProbabilityView';

const cell = (x: number) => view(() => PetLotteryModelItem, { x, y: 0 });
const LEFT = { align: 'left' } as const;

export const PetSummonViewH = bind(
  CBaseView,
  {
    offerBox: box(
      { w: 640, h: 456 },
      {
        groundImg: image('img_xk_banner', { x: 0, y: 48, w: 640, h: 360 }),
        modelOne: cell(-212),
        modelTwo: cell(0),
        modelThree: cell(212),
      },
    ),
    baseAttrBox: baseAttrRow({ w: 640 }),
    floodBox: backed(
      box(
        { w: 640, h: 160 },
        {
          petCell: view(() => PetIconBox, { x: -240, y: 0 }),
          emptySelectBox: image('icon_plus', { x: -240, y: 0, w: 80, h: 80 }),
          promiseBox: row(
            { x: -164, y: 40, anchorX: 0, gap: 0, live: true },
            { floodTimesTF: label(), preNameTF: label() },
          ),
          thenTF: label('必出', { x: -164, y: 0, ...LEFT }),
          floodNameTF: label('', { x: -108, y: 0, size: 28, ...LEFT }),
          limitTF: label('', { x: -164, y: -40, color: Look.fadedInk, ...LEFT }),
          previewBtn: button('概率', { x: 236, y: 0, w: 128, h: 72 }),
        },
      ),
      LookPicture.card,
    ),
    pityBox: row(
      { h: 72, live: true },
      {
        timesBox: row(
          { gap: 4, live: true },
          { timesTF: label('', { size: 28, color: Look.cinnabar }), timesHintTF: label('次内必出高品质侠客') },
        ),
        privilegeBtn: button('月卡特权', { w: 160, h: 72, size: 24 }),
      },
    ),
    bottomBox: box(
      { w: 640, h: 136 },
      {
        freeRefreshBox: box({ x: -147.5, y: 44, w: 240, h: 40 }, { freeTimesTF: label('', { x: 0, y: 0 }) }),
        freeRefreshBtn: button('免费刷新', { x: -147.5, y: -24 }),
        redPointImg: redDot({ x: -52, y: 8 }),
        refreshCostBox: view(() => CostItemComp, { x: 0, y: 44 }),
        refreshBtn: button('刷新', { x: 0, y: -24, main: true }),
      },
    ),
    probabilityView: view(() => PetRefreshProbabilityView, { sidedAlign: 0, visible: false }),
  },
  { w: 640 },
);
