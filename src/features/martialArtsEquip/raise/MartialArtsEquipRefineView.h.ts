import { gainSheet } from '#model/quality/growthPieces';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, image, label, medalButton, progress, repeat, row, scroll, spine } from '#ui/layout/pieces';
import { MartialArtsEquipRefineCostItem } from './MartialArtsEquipRefineCostItem';
import { attrPanel, MAIN_BUTTON, showcase } from './pieces';
import { RaiseTab } from './RaiseTab';

export const MartialArtsEquipRefineViewH = bind(RaiseTab, {
  showcase: showcase(),
  decomposeBtn: medalButton('熔炉', { emblem: 'cauldron', x: 248, wtop: 24, scale: 0.9 }),
  levelBox: row(
    { w: 560, h: 56, gap: 24, live: true },
    {
      curLevelTF: label('', { size: TypeSize.title, bold: true }),
      arrowImg: image('arrow', { w: 24, h: 32 }),
      nextLevelTF: label('', { size: TypeSize.title, bold: true, color: Look.jade }),
    },
  ),
  expBox: box(
    { w: 496, h: 64 },
    {
      proBar: progress({ x: 0, y: 16, w: 496 }),
      proBarSpine: spine('', { x: -128, y: 16, visible: false }),
      proTF: label('', { x: -248, y: -16, size: TypeSize.small, color: Look.fadedInk, align: 'left' }),
      upgradExpTF: label('', { x: 248, y: -16, color: Look.jade, align: 'right' }),
    },
  ),
  sheetBox: gainSheet({ attrPanel: attrPanel() }),
  descTF: label('轻点添加材料，长按连续添加', { size: TypeSize.small, color: Look.fadedInk }),
  costPanel: scroll(
    { horizontal: true, w: 600, h: 176, live: true },
    { costBox: repeat(() => MartialArtsEquipRefineCostItem, { flow: 'row', h: 176, gap: 0 }) },
  ),
  bottomBox: row(
    { gap: 32 },
    { onekeyBtn: button('一键添加', { w: 224, h: 88 }), sureBtn: button('强化', MAIN_BUTTON) },
  ),
});
