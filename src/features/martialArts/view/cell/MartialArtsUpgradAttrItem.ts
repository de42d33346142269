import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';

const MartialArtsUpgradAttrItemH = bind(
  CBaseView,
  {
    attrNameTF: label('', { wleft: 16, y: 0, color: Look.fadedInk, align: 'left' }),
    attrValueTF: label('', { wright: 16, y: 0, align: 'right' }),
  },
  { w: 256, h: 40 },
);

/** An attribute and its value, on one line. */
@component('MartialArtsUpgradAttrItem')
export class MartialArtsUpgradAttrItem extends MartialArtsUpgradAttrItemH {
  declare dataSource: Partial<AttrValue> | undefined;

  /** Shows its `dataSource`; the texts stand in for one without a type. */
  show(name = '', value = ''): void {
    if (!this.dataSource) return;
    const { type, value: amount = 0 } = this.dataSource;
    const [nameText = '', valueText = ''] = type ? AttributeMgr.getAlterTrans({ type, value: amount }) : [name, value];
    this.setData(nameText, valueText);
  }

  setData(name: string, value: string): void {
    this.attrNameTF.text = name;
    this.attrValueTF.text = value;
  }
}
