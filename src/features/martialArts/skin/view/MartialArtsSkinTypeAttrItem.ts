import { component } from '#engine/scene/ClassRegistry';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, repeat } from '#ui/layout/pieces';
import { STAGE_GOLD } from '../../view/cell/cardSheet';
import { MartialArtsZhaoshiAttrItem } from '../../view/cell/MartialArtsZhaoshiAttrItem';

export const GAIN_WIDTH = 208;

const MartialArtsSkinTypeAttrItemH = bind(
  CBaseView,
  {
    titleTF: label('', { w: GAIN_WIDTH - 8, size: TypeSize.small, color: STAGE_GOLD, align: 'left' }),
    attrBox: repeat(() => MartialArtsZhaoshiAttrItem, { w: GAIN_WIDTH, gap: 0 }),
  },
  { w: GAIN_WIDTH, gap: 0 },
);

/** What a skin gives once it is active, or while it is worn. */
@component('MartialArtsSkinTypeAttrItem')
export class MartialArtsSkinTypeAttrItem extends MartialArtsSkinTypeAttrItemH {
  setData(isActivation: boolean, attrs: readonly AttrValue[] = []): void {
    const title = isActivation ? '激活属性：' : '穿戴属性：';
    this.titleTF.text = attrs.length > 0 ? title : `${title}暂无属性`;
    this.attrBox.show(attrs, (line) => {
      line.w = GAIN_WIDTH;
      line.attrNameTF.fontColor = Look.deepPaper;
      line.attrValueTF.fontColor = Look.paper;
      line.show();
    });
    fitView(this.node);
  }
}
