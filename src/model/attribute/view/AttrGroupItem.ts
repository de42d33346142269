import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, repeat } from '#ui/layout/pieces';
import type { AttrValue } from '../AttrValue';
import { AttrLineItem } from './AttrLineItem';

const ROW = 48;
const WIDTH = 528;

const AttrGroupItemH = bind(
  CBaseView,
  {
    titleTF: label('', { size: 28, color: Look.cinnabar }),
    attrBox: repeat(() => AttrLineItem, { flow: 'box', w: WIDTH, h: 0 }),
  },
  { frame: 'card', w: 560, gap: 8 },
);

/** The attributes of one kind, two in a line. */
@component('AttrGroupItem')
export class AttrGroupItem extends AttrGroupItemH {
  setData(title: string, attrs: readonly AttrValue[]): void {
    this.titleTF.text = title;
    const rows = Math.ceil(attrs.length / 2);
    this.attrBox.h = rows * ROW;
    this.attrBox.show(attrs, (item, _attr, at) => {
      item.pos(((at % 2) - 0.5) * (WIDTH / 2), ((rows - 1) / 2 - Math.floor(at / 2)) * ROW);
      item.show();
    });
    fitView(this.node);
  }
}
