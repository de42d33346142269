import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { repeat, richText, scroll } from '#ui/layout/pieces';
import type { ImmortalVoData } from '../ImmortalVoData';
import { privilegedDesc } from '../immortalTexts';
import { ImmortalDetailAttrItem } from './ImmortalDetailAttrItem';
import { ImmortalDetailBuffItem } from './ImmortalDetailBuffItem';

const BUFFS_SHOWN = 2;

const ImmortalBonusViewH = bind(
  CBaseView,
  {
    attrPanel: scroll(
      { h: 48, grow: false },
      { attrBox: repeat(() => ImmortalDetailAttrItem, { flow: 'grid', w: 544, gap: 8 }) },
    ),
    buffBox: repeat(() => ImmortalDetailBuffItem, { flow: 'row', w: 560, h: 32, gap: 16 }),
    priHtml: richText('', { w: 560, h: 32, size: TypeSize.small, align: 'center' }),
  },
  { w: 560, h: 128, gap: 8 },
);

/** What an immortal gives: base attributes, extra ones and privileges. */
@component('ImmortalBonusView')
export class ImmortalBonusView extends ImmortalBonusViewH {
  setData({ baseAttrs, subFixedValues, playBuffValues, isUnlock }: ImmortalVoData): void {
    const privileges = privilegedDesc(playBuffValues);
    this.attrBox.show(baseAttrs, (item, attr) => item.setData(attr, isUnlock));
    this.buffBox.show(subFixedValues.slice(0, BUFFS_SHOWN), (item, attr) => item.setData(attr, isUnlock));
    this.priHtml.fontColor = isUnlock ? '#5C7194' : '#808080';
    this.priHtml.text = privileges;
    this.priHtml.visible = privileges !== '';
  }
}
