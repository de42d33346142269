import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, view } from '#ui/layout/pieces';
import { type PetBuff, PetBuffBox } from '../../view/PetBuffBox';

const PetSoulSkillItemH = bind(
  CBaseView,
  { buffBox: view(() => PetBuffBox), chooseBtn: button('选择', { w: 144, h: 72 }) },
  { w: 144, gap: 16 },
);

/** A passive on offer: a tap on it explains it, the button takes it. */
@component('PetSoulSkillItem')
export class PetSoulSkillItem extends PetSoulSkillItemH {
  private onChoose: (() => void) | undefined;

  override onShow(): void {
    this.addClick(this.chooseBtn, () => this.onChoose?.());
  }

  setData(buff: PetBuff, onChoose: () => void): void {
    this.buffBox.setData(buff);
    this.onChoose = onChoose;
  }
}
