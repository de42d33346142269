import { CostItemComp } from '#model/cell/CostItemComp';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, image, label, repeat, richText, row, scroll, spine, view } from '#ui/layout/pieces';
import { MartialArtsUpStarCostItem } from '../../growth/materials/view/MartialArtsUpStarCostItem';
import { CARD_TAB } from '../../view/cardTab';
import { MartialArtsCultivateAttrItem } from './MartialArtsCultivateAttrItem';
import { MartialArtsCultivateMaterialItem } from './MartialArtsCultivateMaterialItem';

const BADGE = { y: 0, w: 168, h: 64, stretch: true };
const TIER = { y: 0, size: 40 };

export const MartialArtsCultivateViewH = bind(
  CBaseView,
  {
    tierBox: box(
      { w: 640, h: 72 },
      {
        curBox: box(
          { x: -120, y: 0, w: BADGE.w, h: BADGE.h },
          {
            curLvImg: image('img_biaoti_02', { ...BADGE, x: 0 }),
            curLvTF: label('', { ...TIER, x: 0, color: Look.paper }),
            curLvUiSpine: spine('', { x: 0, y: 0, visible: false }),
          },
        ),
        nextBox: box(
          { x: 120, y: 0, w: BADGE.w, h: BADGE.h },
          {
            jianImg: image('arrow', { x: -120, y: 0, w: 28, h: 36 }),
            nextLvImg: image('img_biaoti_04', { ...BADGE, x: 0 }),
            nextLvTF: label('', { ...TIER, x: 0, color: Look.paper }),
            nextLcUiSpine: spine('', { x: 0, y: 0, visible: false }),
          },
        ),
      },
    ),
    panel: scroll(
      { live: true, gap: 8 },
      {
        attrBox: repeat(() => MartialArtsCultivateAttrItem, { w: 496, gap: 0 }),
        skillImg: image('img_wx_txicon', { w: 80, h: 80 }),
        descHtml: richText('', { w: 528 }),
      },
    ),
    materialBox: row(
      { w: 640, h: 164, gap: 16, live: true },
      {
        costEnterBox: repeat(() => MartialArtsCultivateMaterialItem, { flow: 'row', gap: 16, h: 164 }),
        copyItem: view(() => MartialArtsUpStarCostItem),
      },
    ),
    costItem: view(() => CostItemComp),
    bottomBox: box(
      { w: 640, h: 88 },
      {
        preViewBtn: button('预览', { x: -232, y: 0, w: 136, h: 72 }),
        sureBtn: button(
          '潜修',
          { x: 0, y: 0, w: 280, h: 88, main: true },
          { redImg: image('red_dot', { x: 128, y: 36, w: 24, h: 24 }) },
        ),
        limitTF: label('潜修已圆满', { x: 0, y: 0, size: 28, color: Look.fadedInk }),
      },
    ),
  },
  { ...CARD_TAB, gap: 8 },
);
