import { AttrChangeList } from '#model/attribute/view/AttrChangeList';
import { RewardCell } from '#model/cell/RewardCell';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, label, progress, view } from '#ui/layout/pieces';
import { PetBuffGrid } from '../../view/PetBuffGrid';
import { PetStageView } from './PetStageView';
import { PetTab } from './PetTab';

export const PetUpStarViewH = bind(
  PetTab,
  {
    stageView: view(() => PetStageView),
    attrBox: view(() => AttrChangeList, { h: 144 }),
    maxTF: label('已达到最大星级', { over: true, size: 28, color: Look.fadedInk }),
    skillDescTF: label('', { w: 560, color: Look.fadedInk }),
    skillBox: view(() => PetBuffGrid, { scale: 0.7 }, { showsLocks: true }),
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
  { gap: 12 },
);
