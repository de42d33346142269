import { CostItemComp } from '#model/cell/CostItemComp';
import { bind } from '#ui/layout/bind';
import { box, button, column, row, view } from '#ui/layout/pieces';
import { passiveRows } from '../../view/passiveCells';
import { PetStageView } from './PetStageView';
import { PetTab } from './PetTab';
import { PetWashBuffItem } from './PetWashBuffItem';

export const PetWashViewH = bind(
  PetTab,
  {
    stageView: view(() => PetStageView),
    buffContentBox: column(
      { gap: 8 },
      passiveRows(() => PetWashBuffItem),
    ),
    bottomBox: box(
      { w: 560, h: 136 },
      {
        costsBox: row(
          { x: 0, y: 44, gap: 24, live: true },
          { costBox: view(() => CostItemComp), lockCostBox: view(() => CostItemComp) },
        ),
        previewBtn: button('被动预览', { x: -204, y: -24, w: 152, size: 24 }),
        upBtn: button('洗炼', { x: 0, y: -24, w: 224, main: true }),
      },
    ),
  },
  { gap: 14 },
);
