import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label, redDot } from '#ui/layout/pieces';
import type { GemLevel } from '../../model/gemRows';

/** A kind of gem, or one of its levels. */
export interface RecipeEntry {
  readonly kindId: number;
  readonly level?: GemLevel;
  readonly text: string;
  readonly isSelected: boolean;
  readonly isRed: boolean;
}

const SIZE = { w: 160, h: 72 };
const KIND = { w: SIZE.w, textColor: Look.paper, on: 'img_btn_jingmai_yeqian02', off: 'img_btn_jingmai_yeqian01' };
const LEVEL = { w: 120, textColor: Look.cinnabar, on: 'img_btn_jingmai_yeqian03', off: 'img_btn_jingmai_yeqian04' };

const RecipeTabH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: SIZE.w, h: 68, stretch: true }),
    nameTF: label('', { x: 0, y: 0 }),
    redImg: redDot({ x: 0, y: 20 }),
  },
  SIZE,
);

/** One kind or level of gems to choose from. */
@component('RecipeTab')
export class RecipeTab extends RecipeTabH {
  setData({ level, text, isSelected, isRed }: RecipeEntry): void {
    const { w, on, off, textColor } = level ? LEVEL : KIND;
    this.bgImg.skin = isSelected ? on : off;
    this.bgImg.w = w;
    this.nameTF.text = text;
    this.nameTF.fontSize = isSelected ? 28 : 24;
    this.nameTF.fontColor = isSelected ? textColor : Look.ink;
    this.redImg.visible = isRed;
    this.redImg.x = w / 2 - 12;
  }
}
