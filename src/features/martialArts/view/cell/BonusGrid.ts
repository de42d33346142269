import { component } from '#engine/scene/ClassRegistry';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { grid, label, scroll, template } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { MartialArtsZhaoshiAttrItem } from './MartialArtsZhaoshiAttrItem';

const BonusGridH = bind(
  CBaseView,
  {
    attrPanel: scroll({ live: true }, { attrBox: grid({ w: 512, columns: 2, justify: 'start', gap: 0 }) }),
    attrDescTF: label('暂无加成', { x: 0, y: 0, color: Look.fadedInk }),
    attrPrefab: template(() => MartialArtsZhaoshiAttrItem),
  },
  { frame: 'card', w: 544, h: 112, pad: 16 },
);

/** Attribute bonuses in two columns on a card; it scrolls when they are many. */
@component('BonusGrid')
export class BonusGrid extends BonusGridH {
  private readonly items: MartialArtsZhaoshiAttrItem[] = [];

  set array(attrs: readonly AttrValue[]) {
    this.attrDescTF.visible = attrs.length === 0;
    UIUtil.simpleReuse(this.attrBox, this.items, this.attrPrefab, attrs, (item: MartialArtsZhaoshiAttrItem) =>
      item.show(),
    );
  }

  scrollToTop(): void {
    this.attrPanel.scrollToTop();
  }
}
