import { component } from '#engine/scene/ClassRegistry';
import { ImmortalDetailScene } from '../detail/ImmortalDetailScene';
import { ImmortalModule } from '../ImmortalModule';
import type { ImmortalVoData } from '../ImmortalVoData';
import { showSkillTips } from '../tips/showSkillTips';
import { ImmortalItemH } from './ImmortalItem.h';

/** Cards hang high and low by turns. */
const STAGGER = 75;
const SKILL_BELOW = 145.5;

/** An immortal's card in the roster. */
@component('ImmortalItem')
export class ImmortalItem extends ImmortalItemH {
  private immortal: ImmortalVoData | undefined;

  override onShow(): void {
    this.addClick(this.diImg, this.openDetail);
    this.addClick(this.skillBox, this.explainSkill);
  }

  setData(immortal: ImmortalVoData, index: number): void {
    const { lo, skillLo, subFixedValues } = immortal;
    this.immortal = immortal;
    this.box.y = index % 2 === 0 ? STAGGER : -STAGGER;
    this.skillBox.y = this.box.y - SKILL_BELOW;
    this.redImg.visible = immortal.redPoint;
    this.nameImg.skin = lo.nameImg;
    this.diImg.skin = lo.qualityCardBg;
    this.qualityDiImg.skin = `${lo.qualityCardBg}02`;
    this.iconImg.skin = immortal.skinLo?.cardURL ?? '';
    this.levelTF.text = `${immortal.level}级`;
    this.coverImg.visible = this.lockImg.visible = !immortal.isUnlock;
    this.attrDiImg.visible = subFixedValues.length > 0;
    this.attrBox.show(subFixedValues, (item, attr) => item.setData(attr));
    this.skillIconImg.skin = skillLo?.icon ?? '';
    this.skillNameTF.text = skillLo?.name ?? '';
    this.skillLevelTF.text = skillLo ? `${skillLo.level}级` : '';
    this.deployImg.visible = ImmortalModule.ins.isBattleImmortal(lo.id);
  }

  private openDetail(): void {
    if (this.immortal) ImmortalDetailScene.openUI(this.immortal);
  }

  private explainSkill(): void {
    showSkillTips(this.skillBox, this.immortal);
  }
}
