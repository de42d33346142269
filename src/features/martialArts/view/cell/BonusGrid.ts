import { component } from '#engine/scene/ClassRegistry';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, repeat, scroll } from '#ui/layout/pieces';
import { MartialArtsZhaoshiAttrItem } from './MartialArtsZhaoshiAttrItem';

const BonusGridH = bind(
  CBaseView,
  {
    attrPanel: scroll(
      { live: true },
      {
        attrBox: repeat(() => MartialArtsZhaoshiAttrItem, {
          flow: 'grid',
          w: 512,
          columns: 2,
          justify: 'start',
          gap: 0,
        }),
      },
    ),
    attrDescTF: label('暂无加成', { x: 0, y: 0, color: Look.fadedInk }),
  },
  { frame: 'card', w: 544, h: 112, pad: 16 },
);

/** Attribute bonuses in two columns on a card; it scrolls when they are many. */
@component('BonusGrid')
export class BonusGrid extends BonusGridH {
  set array(attrs: readonly AttrValue[]) {
    this.attrDescTF.visible = attrs.length === 0;
    this.attrBox.show(attrs, (item) => item.show());
  }

  scrollToTop(): void {
    this.attrPanel.scrollToTop();
  }
}
