import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import type { Place } from '#ui/layout/Piece';
import { label, repeat } from '#ui/layout/pieces';
import { TEXT_COLOR } from './pieces';

const DartsAttrItemH = bind(CBaseView, { proTF: label('', { w: 168 }) }, { w: 176, h: 32 });

/** One attribute as a line of text. */
@component('DartsAttrItem')
export class DartsAttrItem extends DartsAttrItemH {
  setData(text: string, color = TEXT_COLOR): void {
    this.proTF.text = text;
    this.proTF.fontColor = color;
  }
}

/** For a layout: attributes, three in a line. */
export const attrGrid = (place: Place = {}) =>
  repeat(() => DartsAttrItem, { flow: 'grid', w: 544, columns: 3, gap: 4, ...place });
