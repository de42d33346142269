import { nightStage } from '#features/lottery/theme/view/pieces';
import { bannerTitle } from '#model/cell/bannerTitle';
import { CostItemComp } from '#model/cell/CostItemComp';
import { milestoneBar } from '#model/claim/pieces';
import { TaskRow } from '#model/claim/TaskRow';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { button, column, countdown, image, label, medalButton, redDot, row, title, view } from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { EventTab } from '../../../shared/EventTab';
import { VAT } from './vatSize';
import { WineVatView } from './WineVatView';

const SharedGoalRow = bind(TaskRow, {}, { w: 640 });
const tick = { w: 224, h: 64, gap: 4, justify: 'start' } as const;
const line = { wleft: 36, w: 320, align: 'left', ...ON_PICTURE } as const;

export const GalaMainViewH = bind(
  EventTab,
  {
    stageBox: nightStage('banquet_green', {
      bgImg: image('', { sidedAlign: 0 }),
      titleTF: bannerTitle(),
      timeTF: countdown('剩余时间：$1', { ...line, wtop: 88, size: TypeSize.small }),
      vatView: view(() => WineVatView, { x: 40, wbottom: 8 }),
      // The milestones stand where the wine will reach them.
      ownBar: milestoneBar({
        isUpright: true,
        isRising: true,
        pitch: 88,
        x: -216,
        wbottom: 8 + VAT.h - VAT.rim - VAT.inner.h,
        h: VAT.inner.h,
      }),
      achNumTF: label('', { ...line, wtop: 116 }),
      sideBox: column(
        { wright: 16, wtop: 24, w: 88, gap: 36, justify: 'start', live: true },
        {
          totalBtn: medalButton('共襄盛宴', { emblem: 'drinking' }, { totalRed: redDot({ wtop: 0, wright: 0 }) }),
          rewardBtn: medalButton('献酒榜', { emblem: 'podium-winner' }),
          signBtn: medalButton('赴宴签到', { emblem: 'scroll-brush' }, { signRed: redPoint() }),
        },
      ),
    }),
    sharedRow: view(() => SharedGoalRow),
    addBox: row(
      { w: 640, h: 136, gap: 24 },
      {
        tickBox: column(
          { w: 224, gap: 0 },
          {
            oneKeyBox: row(tick, {
              oneKeyTick: view(() => SelectCheckItem),
              oneKeyTF: label('一键添酒', { w: 140, align: 'left' }),
            }),
            skipBox: row(tick, {
              skipTick: view(() => SelectCheckItem),
              skipTF: label('省去斟酒', { w: 140, align: 'left' }),
            }),
          },
        ),
        addBtn: button(
          '',
          { main: true, w: 320, h: 120 },
          {
            addTF: title('添酒', { x: 0, y: 24, w: 280, size: 36, color: Look.paper }),
            costBox: view(() => CostItemComp, { x: 0, y: -24 }, { isPriceOnly: true }),
            addRedImg: redDot({ wtop: 0, wright: 0 }),
          },
        ),
      },
    ),
  },
  { w: 640, h: 1000, gap: 8 },
);
