import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { LotteryEnterScene } from '#features/lottery/recruit/hub/LotteryEnterScene';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { stagePicture } from '#model/quality/stage';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import type { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { DartsHelper } from '../DartsHelper';
import { DartsModule } from '../DartsModule';
import type { DartsVoData } from '../DartsVoData';
import { DartsDeployState, NO_WEAPON } from '../dartsTypes';
import { DartsSkillTipWin } from '../detail/DartsSkillTipWin';
import { inShowOrder } from '../rows';
import {
  choosePreset,
  fillPresetMenu,
  followDarts,
  reportPress,
  toggleWear,
  upgradeOnce,
  wearCaption,
} from '../view/actions';
import { badgeOf, cooldownText, fragmentReward, hitRateText, levelProgress, summedAttrTexts } from '../view/shown';
import { DartsSeikoViewH } from './DartsSeikoView.h';

const ATTR_COLOR = '#434D69';

/** The level-up tab: one owned weapon at a time, with its skill and its fragments. */
@component('DartsSeikoView')
export class DartsSeikoView extends DartsSeikoViewH {
  private selectedId = NO_WEAPON;

  override onInit(): void {
    fillPresetMenu(this.menu, (presetId) => choosePreset(this.menu, this.weapon, presetId));
  }

  override regView(): void {
    followDarts(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.leftBtn, () => this.step(-1));
    this.addClick(this.rightBtn, () => this.step(1));
    this.addClick(this.battlePreBtn, this.showBattle);
    this.addClick(this.preBtn, () => this.weapon && DartsSkillTipWin.openUI(this.weapon.lo));
    this.addClick(this.deployBtn, this.onDeploy);
    this.addClick(this.upgradeBtn, this.onUpgrade);
    for (const way of [this.lotteryBtn, this.goLotteryTF, this.goLotteryBtn])
      this.addClick(way, () => LotteryEnterScene.openUI(UiId.WEAPON_LOTTERY));
  }

  onUpdate(): void {
    this.selectedId = NO_WEAPON;
    this.updateView();
  }

  onHideView(): void {
    this.figure.stop();
    this.menu.hideMenu();
  }

  getDeployGuide(): Button {
    return this.deployBtn;
  }

  getPresetGuide(): CommonSelectMenuButton {
    return this.menu;
  }

  /** For guides: an arrow first, when another weapon is the one that can be raised. */
  getUpgradeBtn(): Button {
    return this.weapon?.IsCanUpgrade() ? this.upgradeBtn : this.rightBtn;
  }

  private get weapon(): DartsVoData | undefined {
    return DartsModule.ins.GetDartsData(this.selectedId);
  }

  private updateView(): void {
    if (!this.visible) return;
    if (!this.weapon) this.selectedId = DartsModule.ins.defaultSelectConfigId();
    const { weapon } = this;
    this.goLotteryTF.visible = this.goLotteryBtn.visible = !weapon;
    this.titleBox.visible = this.btnBox.visible = !!weapon;
    if (!weapon) return;
    this.showStage(weapon);
    this.showSkill(weapon);
    this.showUpgrade(weapon);
  }

  private showStage({ lo, level }: DartsVoData): void {
    this.stageImg.skin = stagePicture(lo.quality);
    this.figure.show(lo, true);
    const clip = DartsHelper.getSpineUrl(lo.quality);
    if (this.haloSpine.action !== clip) this.haloSpine.playAni(clip, true);
    this.qualityImg.skin = badgeOf(lo.quality);
    this.namePlateImg.skin = DartsHelper.getTitleImg(lo.quality);
    this.nameTF.text = lo.name;
    this.nameTF.strokeColor = DartsHelper.getTitleStroke(lo.quality);
    this.levelTF.text = `${level}级`;
    this.lotteryBtn.visible = ConditionMgr.checkConditionByUiId(UiId.WEAPON_LOTTERY);
    this.lotteryBtn.text = UiSettingLO.get(UiId.WEAPON_LOTTERY)?.title ?? '';
  }

  private showSkill({ lo, levelLo, presetId }: DartsVoData): void {
    const { skill, desc, cooldownSeconds } = DartsHelper.getLevelTexts(levelLo);
    this.skillImg.skin = skill?.icon ?? '';
    this.skillNameTF.text = lo.name;
    this.skillLevelTF.text = skill ? `${skill.name} ${skill.level}级` : '';
    this.descHtml.text = desc;
    this.timeTF.text = cooldownText(cooldownSeconds);
    this.hitTF.text = hitRateText(lo);
    this.menu.showKeySelect(presetId);
    this.attrBox.show(summedAttrTexts(DartsModule.ins.getAttr()), (line, text) => line.setData(text, ATTR_COLOR));
  }

  private showUpgrade(weapon: DartsVoData): void {
    const { code, lo, level } = weapon;
    this.fragmentCell.setData(fragmentReward(code));
    this.fragmentTF.text = `${lo.name}碎片`;
    this.nowLevelTF.text = `Lv.${level}`;
    this.expBar.show(levelProgress(code));
    this.upgradeBtn.text = weapon.IsMaxLevel() ? '已满级' : '强化';
    this.upgradeRedImg.visible = weapon.IsCanUpgrade();
    this.deployBtn.text = wearCaption(code);
    this.deployRedImg.visible = DartsModule.ins.IsInDeployOne(code) === DartsDeployState.NONE;
  }

  private step(by: number): void {
    const rows = inShowOrder(DartsModule.ins.GetHasDartsLos());
    const index = rows.findIndex(({ id }) => id === this.selectedId);
    this.selectedId = rows.at((index + by) % rows.length)?.id ?? NO_WEAPON;
    this.figure.stop();
    this.updateView();
    GuideMgr.ins.upDis();
  }

  @ClickInterval(1000)
  private showBattle(): void {
    const report = this.weapon?.lo.report;
    if (report) void BattleRoomMgr.ins.playByLocalUrl(report);
    else App.tips.toast('暂时不能查看哦');
  }

  @ClickInterval(500)
  private onDeploy(): void {
    reportPress();
    if (this.weapon) toggleWear(this.weapon);
    else App.tips.toast('还未拥有该暗器');
  }

  private onUpgrade(): void {
    reportPress();
    if (this.weapon) upgradeOnce(this.weapon);
  }
}
