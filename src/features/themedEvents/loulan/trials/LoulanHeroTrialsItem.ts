import { component } from '#engine/scene/ClassRegistry';
import type { TableRow } from '#tables/core/TableRow';
import type { LouLanUIHeroConfigLO } from '#tables/loulan/LouLanUIHeroConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { applySkin } from '../../shared/applySkin';
import type { HeroStage } from './HeroTrialParser';

export interface ShownStage {
  stage: HeroStage;
  isOpen: boolean;
  isPassed: boolean;
  isChosen: boolean;
  skin: TableRow<typeof LouLanUIHeroConfigLO> | undefined;
  onTap(): void;
}

const LoulanHeroTrialsItemH = bind(
  CBaseView,
  {
    diImg: image('', { x: 0, y: 12, w: 104, h: 104, stretch: true }),
    iconImg: image('', { x: 0, y: 12, w: 88, h: 88 }),
    maskImg: image('ui_mask', { x: 0, y: 12, w: 92, h: 92, stretch: true, alpha: 0.6 }),
    passedImg: image('seal_已胜', { x: 28, y: -16, w: 40, h: 60, angle: 12 }),
    lockImg: image('lock', { x: 0, y: 34, w: 28, h: 32 }),
    lockTF: label('', { x: 0, y: -10, w: 96, size: TypeSize.small, ...ON_PICTURE }),
    selectImg: image(LookPicture.selected, { x: 0, y: 12, w: 112, h: 112, stretch: true }),
    nameTF: label('', { x: 0, y: -60, w: 112, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 112, h: 152 },
);

/** One hero of the trials: locked, open or beaten. */
@component('LoulanHeroTrialsItem')
export class LoulanHeroTrialsItem extends LoulanHeroTrialsItemH {
  setData({ stage, isOpen, isPassed, isChosen, skin, onTap }: ShownStage): void {
    this.iconImg.skin = stage.monsterIcon;
    this.nameTF.text = stage.monsterName;
    this.lockTF.text = isOpen ? '' : `第${stage.days}天解锁`;
    this.lockImg.visible = this.iconImg.gray = !isOpen;
    this.maskImg.visible = !isOpen || isPassed;
    this.passedImg.visible = isPassed;
    this.selectImg.visible = isChosen;
    this.setTap(onTap);
    if (isChosen) {
      applySkin(skin, {
        itemCheckDiImg: [this.diImg, 'img_lldb_xuanzhong'],
        itemCheckNameColor: [this.nameTF, '#FFFFFF', '#A35C31'],
      });
    } else {
      applySkin(skin, {
        itemUnCheckImg: [this.diImg, 'img_lldb_zjm_txk'],
        itemUnCheckNameColor: [this.nameTF, '#FFFFFF', '#2b2622'],
      });
    }
  }
}
