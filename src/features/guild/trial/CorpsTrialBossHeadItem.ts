import { component } from '#engine/scene/ClassRegistry';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, image, label } from '#ui/layout/pieces';
import { CorpsTrialModule, type TrialBoss } from './CorpsTrialModule';

const SMALLER = 0.76;

const CorpsTrialBossHeadItemH = bind(
  CBaseView,
  {
    headBox: box(
      { x: 0, y: 16, w: 112, h: 112 },
      {
        iconImg: image('', { x: 0, y: 0, w: 104, h: 104 }),
        selectImg: image(LookPicture.selected, { x: 0, y: 0, w: 124, h: 124, stretch: true }),
        sealImg: image('seal_破', { x: 36, y: -36, w: 48, h: 48 }),
        lockImg: image('lock', { x: 36, y: -36, w: 40, h: 40 }),
      },
    ),
    levelTF: label('', { x: 0, y: -64, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 128, h: 160 },
);

/** A level of the trial, as the head of its boss. */
@component('CorpsTrialBossHeadItem')
export class CorpsTrialBossHeadItem extends CorpsTrialBossHeadItemH {
  boss: TrialBoss | undefined;

  show(boss: TrialBoss, isSelected: boolean, onTap: () => void): void {
    const { curLevel } = CorpsTrialModule.ins;
    this.boss = boss;
    this.iconImg.skin = RoleSkinLO.get(boss.modelId)?.circleIcon || 'img_tx01';
    this.iconImg.gray = boss.id > curLevel;
    this.sealImg.visible = boss.id < curLevel;
    this.lockImg.visible = boss.id > curLevel;
    this.selectImg.visible = isSelected;
    this.headBox.scaleX = this.headBox.scaleY = isSelected ? 1 : SMALLER;
    this.levelTF.text = boss.levelName;
    this.levelTF.color = isSelected ? Look.gold : Look.paper;
    this.setTap(onTap);
  }
}
