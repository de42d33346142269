import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, button, image, repeat, spine, stack, view } from '#ui/layout/pieces';
import { CardTab } from '../../view/CardTab';
import { PANEL_SIZE } from './campPanel';
import { MartialArtsGoodOrEvilAttrPanel } from './MartialArtsGoodOrEvilAttrPanel';
import { MartialArtsGoodOrEvilBannerItem } from './MartialArtsGoodOrEvilBannerItem';
import { CHOSEN_RING, MartialArtsGoodOrEvilEnterItem } from './MartialArtsGoodOrEvilEnterItem';
import { MartialArtsGoodOrEvilUpgradView } from './MartialArtsGoodOrEvilUpgradView';

const LevelDotH = bind(CBaseView, { dotImg: image('', { w: 32, h: 32 }) }, { w: 32, h: 32 });

/** A star for one level, lit once it is reached. */
@component('CampLevelDot')
class CampLevelDot extends LevelDotH {
  set isLit(isLit: boolean) {
    this.dotImg.skin = isLit ? 'star' : 'star_off';
    this.dotImg.alpha = isLit ? 1 : 0.4;
  }
}

const EMBLEM = { x: 0, y: 16 };

export const MartialArtsGoodOrEvilViewH = bind(CardTab, {
  bannerItem: view(() => MartialArtsGoodOrEvilBannerItem, { x: 0, wtop: 8 }),
  campBox: box(
    { w: 640, grow: true },
    {
      bgImg: image('', { x: 0, y: 0, w: 640, h: 256 }),
      bgSpine: spine('', { ...EMBLEM, scale: 1.2 }),
      iconBtn: box(
        { ...EMBLEM, w: 152, h: 152 },
        {
          upSpine: spine('', { x: 0, y: 0, scale: 1.2, visible: false }),
          iconImg: image('', { x: 0, y: 0, w: 160, h: 160 }),
          maskImg: image('', { x: 0, y: 0, w: 152, h: 152 }),
          selectImg: image(CHOSEN_RING, { x: 0, y: 0, w: 180, h: 180 }),
        },
      ),
      dotBox: repeat(() => CampLevelDot, { flow: 'row', gap: 0, x: 0, y: -92, w: 176, h: 32 }),
      enterBox: repeat(() => MartialArtsGoodOrEvilEnterItem, { flow: 'box', x: 0, y: 0, w: 640, h: 256 }),
      resetBtn: button('重置', { x: 260, y: -82, w: 96, h: 64, size: 24 }),
    },
  ),
  panelBox: stack(PANEL_SIZE, {
    upgradView: view(() => MartialArtsGoodOrEvilUpgradView),
    attrPanel: view(() => MartialArtsGoodOrEvilAttrPanel),
  }),
});
