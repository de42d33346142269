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
    skillDescTF: label('', { w: 560, color: Look.fadedInk }),
    maxTF: label('已达到最大星级', { over: true, color: Look.fadedInk }),
    skillBox: view(() => PetBuffGrid, { scale: 0.8 }, { showsLocks: true }),
    bottomBox: box(
      { w: 560, h: 128 },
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
  { gap: 8 },
);
