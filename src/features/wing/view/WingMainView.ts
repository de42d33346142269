import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { showFigure } from '#features/pet/view/pieces';
import { App } from '#framework/App';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { WingSkinConfigLO } from '#tables/wing/WingSkinConfigLO';
import { playOnce } from '#ui/spine/playOnce';
import { showStars } from '#ui/widgets/star/starRow';
import { comparisonOf } from '../comparison';
import { WingSkinSkillList } from '../skins/WingSkinSkillList';
import { WingSkinWin } from '../skins/WingSkinWin';
import { stageOf } from '../stageOf';
import { WingModule } from '../WingModule';
import { WingMsg } from '../WingMsg';
import type { WingLevelAttrTxt } from './WingLevelAttrTxt';
import { WingMainViewH } from './WingMainView.h';

const faded = (text: string) => `<color=#90A6B2>${text}</color>`;

/** The wing's main page: the followed pet, its level, and what the next one brings. */
@component('WingMainView')
export class WingMainView extends WingMainViewH {
  /** The level at the last reply. */
  private seenLevel: number | undefined;

  override regView(): void {
    this.regViewFun(WingModule.ins, Object.values(WingMsg), this.updateView);
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivityMain, this.showLevel);
  }

  override onShow(): void {
    this.addClick(this.changeBtn, () => WingSkinWin.openUI());
    this.addClick(this.previewSkillBtn, this.showSkill);
    this.levelAttrList.renderHandler = (item: WingLevelAttrTxt, index) => item.show(index);
    this.upgradeView.onChangeExp((gain) => this.levelUpFresh(gain));
    this.updateView();
    GuideMgr.ins.delayUpDis();
    GuideTriggerMgr.ins.upDis();
  }

  getUpgradeBtnGuide(): Button {
    return this.upgradeView.getUpgradeBtn();
  }

  private updateView(): void {
    this.showPet();
    this.showLevel();
    this.expBar.settle();
  }

  private showPet(): void {
    const wing = WingModule.ins;
    const skin = WingSkinConfigLO.get(wing.skinId);
    this.petBox.visible = !!skin;
    if (!skin) return;
    const ofStage = wing.stageLo?.attributesByStage?.slice(0, 1) ?? [];
    const [held = ''] = AttributeMgr.getAttrStr(
      AttributeMgr.ins.mergeFixedValues([...wing.getSkinAttrs(), ...ofStage]),
    );
    this.stageImg.skin = stageOf(skin);
    this.attrTF.text = held;
    this.nameTF.text = skin.name;
    showStars(this.starBox, wing.checkIsFreeSkin(skin.id) ? 0 : (wing.getCurSkinLevel(skin.id) ?? 0), 36);
    showFigure(this.uiRole, wing.getCurUseWingSkinURL() ?? '');
  }

  private showLevel(): void {
    const wing = WingModule.ins;
    this.levelTxt.text = wing.getCurStageLevel();
    this.expBar.showText();
    this.upStageLvHtml.text = stageHint(wing);
    this.detailBox.nextTF.visible = !wing.isMaxLevel;
    this.levelAttrList.array = comparisonOf(wing);
  }

  /** A new stage has no gain, and its event draws the page. */
  private levelUpFresh(gain: number | undefined): void {
    const level = WingModule.ins.getCurLevel();
    if (level !== this.seenLevel || gain === undefined) void playOnce(this.upgradeSpine, 'fx_chongwu_shengji', 'enter');
    this.seenLevel = level;
    // A full stage swaps the button at which the hand may point.
    GuideMgr.ins.upDis();
    if (gain === undefined) return;
    this.showLevel();
    this.expBar.grow(gain);
  }

  private showSkill(): void {
    if (WingModule.ins.checkHasSkill(WingModule.ins.skinId)) WingSkinSkillList.openUI();
    else App.tips.toast('该宠物没有技能~');
  }
}

function stageHint(wing: WingModule): string {
  if (wing.isMaxStage) return faded('已满阶');
  const left = wing.getNextStageLevel();
  if (left <= 0) return faded('当前等级经验满后可进阶');
  return `${faded('到达下一阶还需要')}<color=#D25D5D>${left}</color>${faded('级')}`;
}
