import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, image, label, progress, repeat, row, scroll, spine, title, view } from '#ui/layout/pieces';
import { PieceShowcase } from '../view/PieceShowcase';
import { MartialArtsEquipRefineCostItem } from './MartialArtsEquipRefineCostItem';
import { attrPanel, divider, MAIN_BUTTON } from './pieces';
import { RaiseTab } from './RaiseTab';

export const MartialArtsEquipRefineViewH = bind(RaiseTab, {
  headBox: box(
    { w: 528, h: 264 },
    {
      showcase: view(() => PieceShowcase, { x: 0, y: 0 }),
      decomposeBtn: box(
        { x: 216, y: -100, w: 96, h: 112 },
        {
          furnaceImg: image('menu_cauldron', { x: 0, y: 12, w: 80, h: 80 }),
          furnaceTF: label('熔炉', { x: 0, y: -44 }),
        },
      ),
    },
  ),
  levelBox: row(
    { w: 560, h: 56, gap: 24, live: true },
    {
      curLevelTF: title('', { color: Look.ink, size: 44 }),
      arrowImg: image('arrow', { w: 24, h: 32 }),
      nextLevelTF: title('', { color: Look.jade, size: 44 }),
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
  attrPanel: attrPanel(),
  lineImg: divider(),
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
