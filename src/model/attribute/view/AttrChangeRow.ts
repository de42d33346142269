import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { AttrChange } from '../attrChanges';

const AttrChangeRowH = bind(
  CBaseView,
  {
    iconImg: image('', { x: -212, y: 0, w: 40, h: 40 }),
    nameTF: label('', { x: -232, y: 0, w: 168, align: 'left', color: Look.fadedInk }),
    nowTF: label('', { x: 40, y: 0, w: 104, align: 'right' }),
    arrowImg: image('arrow', { x: 72, y: 0, w: 20, h: 24, alpha: 0.55 }),
    nextTF: label('', { x: 100, y: 0, w: 112, size: TypeSize.large, align: 'left' }),
    trendImg: image('', { x: 228, y: 0, w: 28, h: 28 }),
    lineImg: image('divider', { x: 0, y: -24, w: 496, h: 8, stretch: true, alpha: 0.4 }),
  },
  { w: 496, h: 48 },
);

/** One value with its next one beside it. */
@component('AttrChangeRow')
export class AttrChangeRow extends AttrChangeRowH {
  setData({ icon = '', name, now, next, isWorse }: AttrChange): void {
    const isChanged = next !== undefined && next !== now;
    this.iconImg.skin = icon;
    this.iconImg.visible = icon !== '';
    this.nameTF.x = icon ? -184 : -232;
    this.nameTF.text = name;
    this.nowTF.text = now;
    this.nowTF.x = next === undefined ? 232 : 40;
    this.arrowImg.visible = next !== undefined;
    this.nextTF.text = next ?? '';
    this.nextTF.fontColor = !isChanged ? Look.ink : isWorse ? Look.cinnabar : Look.jade;
    this.trendImg.visible = isChanged;
    this.trendImg.skin = isWorse ? 'arrow_worse' : 'arrow_better';
  }
}
