import { AttrChangeRow } from '#model/attribute/view/AttrChangeRow';
import { gainSheet } from '#model/quality/growthPieces';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, image, label, repeat, row, scroll, view } from '#ui/layout/pieces';
import { PieceShowcase } from '../view/PieceShowcase';
import { MartialArtsEquipUpQualityCostItem } from './MartialArtsEquipUpQualityCostItem';
import { attrPanel, MAIN_BUTTON } from './pieces';
import { RaiseTab } from './RaiseTab';

export const MartialArtsEquipUpQualityViewH = bind(RaiseTab, {
  headBox: row(
    { over: true, gap: 0 },
    {
      curQulaityBox: view(() => PieceShowcase),
      arrowImg: image('arrow_better', { w: 48, h: 48, angle: -90 }),
      nextQualityBox: view(() => PieceShowcase),
    },
  ),
  sheetBox: gainSheet({
    levelBox: column(
      { gap: 0 },
      {
        stageRow: view(() => AttrChangeRow),
        levelRow: view(() => AttrChangeRow),
        limitRow: view(() => AttrChangeRow),
      },
    ),
    attrPanel: attrPanel(),
  }),
  hintTF: label('升品后保留全部强化经验', { size: TypeSize.small, color: Look.fadedInk }),
  panel: scroll(
    { horizontal: true, w: 600, h: 176, live: true },
    { costBox: repeat(() => MartialArtsEquipUpQualityCostItem, { flow: 'row', h: 176, gap: 0 }) },
  ),
  sureBtn: button('升品', MAIN_BUTTON),
});
