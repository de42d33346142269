import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, button, image, repeat, spine, stack, template, view } from '#ui/layout/pieces';
import { CARD_TAB } from '../../view/cardTab';
import { PANEL_SIZE } from './campPanel';
import { MartialArtsGoodOrEvilAttrPanel } from './MartialArtsGoodOrEvilAttrPanel';
import { MartialArtsGoodOrEvilBannerItem } from './MartialArtsGoodOrEvilBannerItem';
import { MartialArtsGoodOrEvilEnterItem } from './MartialArtsGoodOrEvilEnterItem';
import { MartialArtsGoodOrEvilUpgradView } from './MartialArtsGoodOrEvilUpgradView';

const LevelDotH = bind(CBaseView, { dotImg: image('', { w: 24, h: 24 }) }, { w: 24, h: 24 });

@component('CampLevelDot')
class CampLevelDot extends LevelDotH {
  set isLit(isLit: boolean) {
    this.dotImg.skin = isLit ? 'star' : 'star_off';
  }
}

const EMBLEM = { x: 0, y: 16 };

export const MartialArtsGoodOrEvilViewH = bind(
  CBaseView,
  {
    bannerItem: view(() => MartialArtsGoodOrEvilBannerItem, { x: 0, wtop: 8 }),
    campBox: box(
      { w: 640, h: 256 },
      {
        bgImg: image('', { x: 0, y: 0, w: 640, h: 256 }),
        bgSpine: spine('', { ...EMBLEM, scale: 1.2 }),
        iconBtn: box(
          { ...EMBLEM, w: 152, h: 152 },
          {
            selectImg: image('ui_guang', { x: 0, y: 0, w: 256, h: 256 }),
            iconImg: image('', { x: 0, y: 0, w: 160, h: 160 }),
            maskImg: image('', { x: 0, y: 0, w: 168, h: 168 }),
            upSpine: spine('', { x: 0, y: 0, visible: false }),
          },
        ),
        dotBox: repeat(() => CampLevelDot, { flow: 'row', gap: 4, x: 0, y: -92, w: 200, h: 24 }),
        enterBox: box({ x: 0, y: 0, w: 640, h: 256 }),
        resetBtn: button('重置', { x: 264, y: -92, w: 96, h: 56, size: 24 }),
      },
    ),
    panelBox: stack(PANEL_SIZE, {
      upgradView: view(() => MartialArtsGoodOrEvilUpgradView),
      attrPanel: view(() => MartialArtsGoodOrEvilAttrPanel),
    }),
    enterPrefab: template(() => MartialArtsGoodOrEvilEnterItem),
  },
  { ...CARD_TAB, gap: 8 },
);
