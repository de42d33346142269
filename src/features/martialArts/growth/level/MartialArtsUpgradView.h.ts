import { CostList } from '#model/cell/CostList';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, grid, image, label, richText, scroll, template, view } from '#ui/layout/pieces';
import { MoveSlots } from '../../moves/view/MoveSlots';
import { CARD_TAB } from '../../view/cardTab';
import { MartialArtsUpgradAttrItem } from '../../view/cell/MartialArtsUpgradAttrItem';

export const MartialArtsUpgradViewH = bind(
  CBaseView,
  {
    panel: scroll(
      { gap: 8, live: true },
      {
        topLineImg: image('divider', { w: 592, h: 16, stretch: true }),
        attrBox: grid({ w: 560, columns: 2, gap: 0 }),
        zhaoshiContentBox: view(() => MoveSlots),
        lineImg: image('divider', { w: 592, h: 16, stretch: true }),
        descHtml: richText('', { w: 560 }),
      },
    ),
    attrPrefab: template(() => MartialArtsUpgradAttrItem),
    upgradConTF: label('', { color: Look.cinnabar, h: 32 }),
    costBox: view(() => CostList),
    bottomBox: box(
      { w: 640, h: 88 },
      {
        resetBtn: button('重生', { x: -232, y: 0, w: 136, h: 72 }),
        upgradBtn: button(
          '升级',
          { x: 0, y: 0, w: 280, h: 88, main: true },
          { redPointImg: image('red_dot', { x: 128, y: 36, w: 24, h: 24 }) },
        ),
      },
    ),
  },
  { ...CARD_TAB, gap: 8 },
);
