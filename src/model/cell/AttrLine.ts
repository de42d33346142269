import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';
import { AttributeMgr } from '../attribute/AttributeMgr';
import type { AttrValue } from '../attribute/AttrValue';

const HEIGHT = 40;
const AttrLineH = bind(
  CBaseView,
  {
    nameTF: label('', { x: -200, y: 0, align: 'left' }),
    valueTF: label('', { x: 200, y: 0, align: 'right', color: Look.jade }),
  },
  { w: 480, h: HEIGHT },
);

/** One attribute of a thing that tips describe. */
@component('AttrLine')
export class AttrLine extends AttrLineH {
  static readonly HEIGHT = HEIGHT;

  show(attr: AttrValue): void {
    const [name = '', value = ''] = AttributeMgr.getAlterTrans(attr);
    this.nameTF.text = name;
    this.valueTF.text = `+${value}`;
  }
}
