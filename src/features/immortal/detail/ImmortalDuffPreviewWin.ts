import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE } from '#ui/layout/look';
import { backed, box, button, image, label, richText, title } from '#ui/layout/pieces';
import type { ImmortalVoData } from '../ImmortalVoData';

const ARROW = { skin: 'ui_arrow', w: 72, h: 88, y: 0 };

const ImmortalDuffPreviewWinH = bind(CBaseWin, {
  titleTF: title('好感效果'),
  headBox: box(
    { w: 560, h: 176 },
    {
      heartImg: image('menu_hearts', { x: 0, y: 32, w: 112, h: 112 }),
      levelTF: label('', { x: 0, y: -8, size: 36, ...ON_PICTURE }),
      nameTF: title('', { x: 0, y: -60, color: Look.cinnabar }),
      preBtn: button('', { ...ARROW, x: -216, angle: 180 }),
      nextBtn: button('', { ...ARROW, x: 216 }),
    },
  ),
  buffBox: backed(
    box({ w: 560, h: 200 }, { buffHtml: richText('', { x: 0, y: 0, w: 512, size: 28, align: 'center' }) }),
    LookPicture.card,
  ),
});

/** Pages through what the milestones of an immortal's favour bring. */
@component('ImmortalDuffPreviewWin')
export class ImmortalDuffPreviewWin extends ImmortalDuffPreviewWinH {
  private _vo: ImmortalVoData | undefined;
  private index = 0;

  override onShow(immortal: ImmortalVoData): void {
    this._vo = immortal;
    this.addClick(this.preBtn, () => this.turnTo(this.index - 1));
    this.addClick(this.nextBtn, () => this.turnTo(this.index + 1));
    this.turnTo(immortal.attrSameLevels.indexOf(immortal.showLevel ?? 0));
  }

  private turnTo(index: number): void {
    const milestones = this._vo?.attrSameLevels ?? [];
    const level = milestones[index];
    if (!this._vo || level === undefined) return;
    this.index = index;
    this.preBtn.visible = index > 0;
    this.nextBtn.visible = index < milestones.length - 1;
    this.levelTF.text = `${level}`;
    this.nameTF.text = this._vo.immortalLvLo(level)?.title ?? '';
    this.buffHtml.text = this._vo.buffPreviewDesc(level);
  }
}
