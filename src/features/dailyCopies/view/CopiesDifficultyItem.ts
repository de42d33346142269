import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { DailySingleDifficultyLO } from '#tables/dailyCopies/DailySingleDifficultyLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { lockSign, showLock } from '#ui/widgets/lock';
import { getUnlockDesc } from '../chapters';
import { DailySingleModule } from '../DailySingleModule';

const CopiesDifficultyItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 124, h: 72, stretch: true }),
    selectImg: image(LookPicture.selected, { x: 0, y: 0, w: 132, h: 80, stretch: true }),
    iconImg: image('', { x: -34, y: 0, w: 40, h: 40 }),
    difficultyTF: label('', { x: 20, y: 0 }),
    lockImg: lockSign(),
  },
  { w: 124, h: 72 },
);

/** One difficulty; a tap on a locked one tells what opens it. */
@component('CopiesDifficultyItem')
export class CopiesDifficultyItem extends CopiesDifficultyItemH {
  private key = '';

  override onInit(): void {
    this.addClick(this, () => this.lockImg.visible && App.tips.toast(getUnlockDesc(this.key)));
  }

  setData(key: string, isSelected: boolean): void {
    const row = DailySingleDifficultyLO.get(key);
    this.key = key;
    this.difficultyTF.text = row?.diffName ?? '';
    this.difficultyTF.fontColor = row?.frontColor || '#6785a3';
    this.bgImg.skin = row?.bgImg ?? '';
    this.iconImg.skin = (isSelected ? row?.iconXzImg : row?.iconImg) ?? '';
    this.selectImg.visible = isSelected;
    showLock(this, !isSelected && !DailySingleModule.ins.isUnlockDiff(key));
  }
}
