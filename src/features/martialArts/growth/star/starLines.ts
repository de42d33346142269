import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label, richText } from '#ui/layout/pieces';

const MartialArtsUpStarAttrItemH = bind(
  CBaseView,
  {
    attrNameTF: label('', { x: -112, y: 0, color: Look.fadedInk, align: 'left' }),
    attrValueTF: label('', { x: 112, y: 0, color: Look.jade, align: 'right' }),
  },
  { w: 272, h: 36 },
);

/** What the stars add to one attribute. */
@component('MartialArtsUpStarAttrItem')
export class MartialArtsUpStarAttrItem extends MartialArtsUpStarAttrItemH {
  show(attr: AttrValue): void {
    const [name, value] = AttributeMgr.getAlterTrans(attr);
    this.attrNameTF.text = `${name}：`;
    this.attrValueTF.text = `+${value}`;
  }
}

const MartialArtsStarCharacterDescItemH = bind(
  CBaseView,
  {
    dianImg: image('star', { x: -238, y: 0, w: 20, h: 20 }),
    descHtml: richText('', { x: -216, y: 0, w: 464, anchorX: 0, align: 'left' }),
  },
  { w: 496, h: 36 },
);

/** A line with a bullet, as high as its text; hidden without one. */
@component('MartialArtsStarCharacterDescItem')
export class MartialArtsStarCharacterDescItem extends MartialArtsStarCharacterDescItemH {
  setData(text: string): void {
    this.visible = text !== '';
    this.descHtml.text = text;
    this.h = this.descHtml.h;
  }
}
