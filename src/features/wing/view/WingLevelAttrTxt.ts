import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { Comparison } from '../comparison';

const WingLevelAttrTxtH = bind(
  CBaseView,
  {
    dkImg: image(LookPicture.band, { x: 0, y: 0, w: 560, h: 48, stretch: true }),
    attrNameTxt: label('', { x: -184, y: 0 }),
    curAttrTxt: label('', { x: 0, y: 0 }),
    arrowImg: image('arrow', { x: 92, y: 0, w: 20, h: 24, alpha: 0.55 }),
    nextAttrTxt: label('', { x: 184, y: 0, size: 28, color: Look.jade }),
  },
  { w: 560, h: 48 },
);

/** One row of the comparison. */
@component('WingLevelAttrTxt')
export class WingLevelAttrTxt extends WingLevelAttrTxtH {
  declare dataSource: Comparison;

  show(index: number): void {
    const { attrName, curAttr, nextAttr } = this.dataSource;
    this.dkImg.visible = index % 2 === 0;
    this.attrNameTxt.text = attrName;
    this.curAttrTxt.text = curAttr;
    this.nextAttrTxt.text = nextAttr;
    this.arrowImg.visible = this.nextAttrTxt.visible = nextAttr !== curAttr;
  }
}
