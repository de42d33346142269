import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, row, view } from '#ui/layout/pieces';
import type { DarkSingleItemVo } from '../DarkSingleItemVo';

const step = (sign: string) => button(sign, { w: 72, h: 72, size: TypeSize.title });

const HideSwordSelectItemH = bind(
  CBaseView,
  {
    rewardBox: view(() => RewardCell, { x: -212, y: 0, scale: 0.9 }),
    nameTF: label('', { x: -144, y: 22, align: 'left', size: TypeSize.large }),
    hasTF: label('', { x: -144, y: -22, align: 'left', color: Look.fadedInk }),
    seletorBox: row({ x: 164, y: 0, gap: 4 }, { subBtn: step('－'), numTF: label('', { w: 48 }), addBtn: step('＋') }),
    conditionTF: label('', { x: 264, y: 0, align: 'right', color: Look.cinnabar }),
  },
  { frame: 'card', w: 560, h: 128 },
);

/** One kind of charm, and how many of it are chosen. */
@component('HideSwordSelectItem')
export class HideSwordSelectItem extends HideSwordSelectItemH {
  private onStep: ((change: 1 | -1) => void) | undefined;

  override onInit(): void {
    this.addClick(this.addBtn, () => this.onStep?.(1));
    this.addClick(this.subBtn, () => this.onStep?.(-1));
  }

  show(charm: DarkSingleItemVo, chosen: number, onStep: (change: 1 | -1) => void): void {
    this.onStep = onStep;
    this.rewardBox.setData(charm.parser);
    this.nameTF.text = charm.parser?.getName() ?? '';
    this.hasTF.text = `拥有：${charm.owned}`;
    this.numTF.text = `${chosen}`;
    this.seletorBox.visible = charm.isUnlock;
    this.conditionTF.text = charm.isUnlock ? '' : charm.unlockDesc;
  }
}
