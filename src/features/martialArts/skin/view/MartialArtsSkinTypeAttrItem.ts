import { component } from '#engine/scene/ClassRegistry';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, repeat } from '#ui/layout/pieces';
import { STAGE_GOLD } from '../../view/cell/cardSheet';
import { MartialArtsZhaoshiAttrItem } from '../../view/cell/MartialArtsZhaoshiAttrItem';

export const GAIN_WIDTH = 208;

const MartialArtsSkinTypeAttrItemH = bind(
  CBaseView,
  {
    titleTF: label('', { w: GAIN_WIDTH - 32, color: STAGE_GOLD, align: 'left' }),
    emptyTF: label('暂无属性', { w: GAIN_WIDTH - 32, color: Look.deepPaper, align: 'left' }),
    attrBox: repeat(() => MartialArtsZhaoshiAttrItem, { w: GAIN_WIDTH, gap: 0 }),
  },
  { w: GAIN_WIDTH, gap: 0 },
);

/** What a skin gives once it is active, or while it is worn. */
@component('MartialArtsSkinTypeAttrItem')
export class MartialArtsSkinTypeAttrItem extends MartialArtsSkinTypeAttrItemH {
  setData(isActivation: boolean, attrs: readonly AttrValue[] = []): void {
    this.titleTF.text = isActivation ? '激活属性' : '穿戴属性';
    this.emptyTF.visible = attrs.length === 0;
    this.attrBox.show(attrs, (line) => {
      line.w = GAIN_WIDTH;
      line.attrNameTF.fontColor = Look.deepPaper;
      line.attrValueTF.fontColor = Look.paper;
      line.show();
    });
    fitView(this.node);
  }
}
