import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView, prefabOf } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, label } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import type { AttrValue } from '../AttrValue';
import { AttrLineItem } from './AttrLineItem';

const ROW = 48;
const WIDTH = 528;

const AttrGroupItemH = bind(
  CBaseView,
  { titleTF: label('', { size: 28, color: Look.cinnabar }), attrBox: box({ w: WIDTH, h: 0 }) },
  { frame: 'card', w: 560, gap: 8 },
);

/** The attributes of one kind, two in a row. */
@component('AttrGroupItem')
export class AttrGroupItem extends AttrGroupItemH {
  private readonly items: AttrLineItem[] = [];

  setData(title: string, attrs: readonly AttrValue[]): void {
    this.titleTF.text = title;
    const rows = Math.ceil(attrs.length / 2);
    this.attrBox.h = rows * ROW;
    UIUtil.simpleReuse(
      this.attrBox,
      this.items,
      prefabOf(AttrLineItem),
      attrs,
      AttrLineItem,
      (item: AttrLineItem, at) => {
        item.pos(((at % 2) - 0.5) * (WIDTH / 2), ((rows - 1) / 2 - Math.floor(at / 2)) * ROW);
        item.show();
      },
    );
    fitView(this.node);
  }
}
