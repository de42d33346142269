import { RewardCell } from '#model/cell/RewardCell';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, button, label, progress, row, view } from '#ui/layout/pieces';
import { PetBuffGrid } from '../../view/PetBuffGrid';
import { PetStageView } from './PetStageView';
import { PetTab } from './PetTab';

const nextValue = () => label('', { w: 144, color: Look.jade });

export const PetUpStarViewH = bind(
  PetTab,
  {
    stageView: view(() => PetStageView),
    attrBox: backed(
      row(
        { gap: 4, w: 560, h: 56 },
        {
          nextTF: label('下一星', { size: 20, color: Look.fadedInk }),
          hpTF: nextValue(),
          defendTF: nextValue(),
          attackTF: nextValue(),
        },
      ),
      LookPicture.band,
    ),
    maxTF: label('已达到最大星级', { over: true, size: 28, color: Look.fadedInk }),
    skillDescTF: label('', { w: 560, color: Look.fadedInk }),
    skillBox: view(() => PetBuffGrid, {}, { showsLocks: true }),
    bottomBox: box(
      { w: 560, h: 136 },
      {
        petCostBox: view(() => RewardCell, { x: -228, y: -8, scale: 0.85 }),
        costNameTF: label('', { x: -168, y: 12, w: 104, align: 'left' }),
        costNumTF: label('', { x: 8, y: 12, align: 'right' }),
        costTotalNumTF: label('', { x: 8, y: 12, align: 'left' }),
        costProgress: progress({ x: -52, y: -28, w: 232 }),
        upBtn: button('升星', { x: 184, y: -8, w: 192, main: true }),
      },
    ),
  },
  { gap: 14 },
);
