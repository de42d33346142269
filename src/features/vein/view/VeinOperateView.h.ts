import { CostItemComp } from '#model/cell/CostItemComp';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE } from '#ui/layout/look';
import { box, button, label, progress, redDot, repeat } from '#ui/layout/pieces';
import { VeinElixirItem } from './VeinElixirItem';

export const VeinOperateViewH = bind(
  CBaseView,
  {
    gainTF: label('', { x: 0, y: 166, color: Look.jade }),
    itemContentBox: repeat(() => VeinElixirItem, { flow: 'row', x: 0, y: 84, w: 640, gap: 24 }),
    descTF: label('', { x: 0, y: 84, size: 28, color: Look.fadedInk }),
    conditionBox: box(
      { x: 0, y: -44 },
      {
        costContentBox: repeat(() => CostItemComp, { flow: 'row', x: -96, y: 0, gap: 24 }),
        successRateTF: label('', { x: 208, y: 0, color: Look.jade }),
      },
    ),
    warmConditionBox: box(
      { x: 0, y: -44 },
      {
        progress: progress({ x: 0, y: 0, w: 480, h: 36 }),
        additionTF: label('', { x: 0, y: 0, ...ON_PICTURE }),
      },
    ),
    chongAcupointsBtn: button('冲击穴位', { main: true, x: 0, y: -128, w: 256 }, { redImg: redDot({ x: 120, y: 32 }) }),
  },
  { w: 640, h: 336 },
);
