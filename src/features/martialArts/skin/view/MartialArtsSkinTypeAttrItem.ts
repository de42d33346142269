import { component } from '#engine/scene/ClassRegistry';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, repeat } from '#ui/layout/pieces';
import { MartialArtsZhaoshiAttrItem } from '../../view/cell/MartialArtsZhaoshiAttrItem';

const MartialArtsSkinTypeAttrItemH = bind(
  CBaseView,
  {
    titleTF: label('', { x: -128, y: 48, color: Look.cinnabar, align: 'left' }),
    attrBox: repeat(() => MartialArtsZhaoshiAttrItem, { x: 0, y: -16, w: 256, h: 96, gap: 0, justify: 'start' }),
  },
  { frame: 'card', w: 304, h: 160 },
);

/** What a skin gives once it is active, or while it is worn. */
@component('MartialArtsSkinTypeAttrItem')
export class MartialArtsSkinTypeAttrItem extends MartialArtsSkinTypeAttrItemH {
  setData(isActivation: boolean, attrs: readonly AttrValue[] = []): void {
    this.titleTF.text = `${isActivation ? '激活属性：' : '穿戴属性：'}${attrs.length > 0 ? '' : '暂无属性'}`;
    this.attrBox.show(attrs, (line) => line.show());
  }
}
