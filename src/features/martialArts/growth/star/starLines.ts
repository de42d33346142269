import { component } from '#engine/scene/ClassRegistry';
import type { AttrChange } from '#model/attribute/attrChanges';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, richText } from '#ui/layout/pieces';
import { AttrStepItem } from '../view/AttrStepItem';

/** What the stars add to one attribute, now and with one more. */
@component('MartialArtsUpStarAttrItem')
export class MartialArtsUpStarAttrItem extends AttrStepItem {
  show({ name, now, next }: AttrChange): void {
    this.setData({ name: `${name}：`, now: `+${now}`, next: next && `+${next}` });
  }
}

const MartialArtsStarCharacterDescItemH = bind(
  CBaseView,
  {
    dianImg: image('star', { x: -272, y: 0, w: 20, h: 20 }),
    descHtml: richText('', { x: -252, y: 0, w: 528, anchorX: 0, align: 'left' }),
  },
  { w: 584, h: 36 },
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
