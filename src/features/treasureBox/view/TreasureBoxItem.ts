import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { checkGuides } from '#main/menus/checkGuides';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, redDot } from '#ui/layout/pieces';
import type { TreasureBoxVoData } from '../TreasureBoxVoData';

const TreasureBoxItemH = bind(
  CBaseView,
  {
    bgImg: image(LookPicture.plate, { w: 120, h: 128, stretch: true }),
    lightImg: image(LookPicture.selected, { w: 128, h: 136, stretch: true }),
    iconImg: image('', { y: 12, w: 96, h: 96 }),
    amountTF: label('', { y: -44, w: 112, size: TypeSize.small, ...ON_PICTURE }),
    redImg: redDot({ wtop: -4, wright: -4 }),
  },
  { flow: 'stack', w: 120, h: 128 },
);

/** A kind of box and how many the player has. */
@component('TreasureBoxItem')
export class TreasureBoxItem extends TreasureBoxItemH {
  data: TreasureBoxVoData | undefined;
  private onSelect: ((box: TreasureBoxVoData) => void) | undefined;

  override onShow(): void {
    this.addClick(this, () => {
      checkGuides();
      if (this.data) this.onSelect?.(this.data);
    });
  }

  setData(box: TreasureBoxVoData, onSelect: (box: TreasureBoxVoData) => void): void {
    this.data = box;
    this.onSelect = onSelect;
    this.amountTF.text = `×${box.amount}`;
    this.iconImg.skin = box.lo.icon;
    this.iconImg.alpha = box.amount > 0 ? 1 : 0.45;
    this.redImg.visible = box.amount > 0;
  }

  set selected(isSelected: boolean) {
    this.lightImg.visible = isSelected;
  }

  /** Greets a box that has arrived. */
  playAnimation(): void {
    const { node } = this.iconImg;
    App.Tween.to(node, { scaleX: 1.25, scaleY: 1.25 }, 100, 'quadOut', () =>
      App.Tween.to(node, { scaleX: 1, scaleY: 1 }, 150),
    );
  }
}
