import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { followOwned } from '#model/followOwned';
import { levelLimitText } from '../../cell/SuperPetStage';
import { followDevelopment } from '../../develop/followDevelopment';
import { SuperPetDevelopWin } from '../../develop/view/SuperPetDevelopWin';
import { SuperPetModule } from '../../model/SuperPetModule';
import type { SuperPetVoData } from '../../model/SuperPetVoData';
import { SuperPetMsg } from '../../SuperPetMsg';
import { SuperPetNetCmd } from '../../SuperPetNetCmd';
import { SuperPetSelectMode, SuperPetSkillItemType } from '../../superPetTypes';
import { SuperPetExtendMgr } from '../SuperPetExtendMgr';
import { SuperPetUpgradeMgr } from '../SuperPetUpgradeMgr';
import { SuperPetSurveyExtendWin } from './SuperPetSurveyExtendWin';
import { SuperPetSurveySelectPetWin } from './SuperPetSurveySelectPetWin';
import { SuperPetSurveyViewH } from './SuperPetSurveyView.h';

/** The pet in battle, or the best one while none is: its values, skills and level-up. */
@component('SuperPetSurveyView')
export class SuperPetSurveyView extends SuperPetSurveyViewH {
  override regView(): void {
    const { RELOADED, GET_SUPER_PET, BATTLE, SKILL_SLOT_UNLOCK } = SuperPetMsg;
    for (const event of [RELOADED, GET_SUPER_PET, BATTLE, SKILL_SLOT_UNLOCK]) {
      this.regViewFun(SuperPetModule.ins, event, this.onUpdate);
    }
    this.regViewFun(SuperPetUpgradeMgr.ins, SuperPetMsg.LEVEL_UP, this.onUpdate);
    this.regViewFun(SuperPetExtendMgr.ins, SuperPetMsg.INHERIT, this.onUpdate);
    followDevelopment(this, this.onUpdate);
    followOwned(this, this.onOwnedChange);
  }

  override onShow(): void {
    this.addClick(this.changeBtn, this.change);
    this.addClick(this.upgradeBtn, this.upgrade);
    this.addClick(this.inheritBtn, () => SuperPetSurveyExtendWin.openUI());
    this.addClick(this.cultivateBtn, () => this.develop(UiId.SUPER_PET_DEVELOP_SWALLOW));
  }

  override onHide(): void {
    this.upgradeSpine.visible = false;
  }

  onUpdate(): void {
    const { pet } = this;
    this.contentBox.visible = this.bottonContentBox.visible = !!pet;
    this.emptyTF.visible = !pet;
    if (!pet) return;
    this.stage.show(pet);
    this.breedingBox.show(pet);
    this.showLevel(pet);
    this.onOwnedChange();
  }

  getBattleGuideBtn(): Button | undefined {
    return this.pet && this.changeBtn;
  }

  getUpgradeGuideBtn(): Button | undefined {
    return this.pet && this.upgradeBtn;
  }

  private get pet(): SuperPetVoData | undefined {
    return SuperPetModule.ins.getShownVo();
  }

  /** What the player owns decides whether a slot or a level can be paid. */
  private onOwnedChange(): void {
    const { pet } = this;
    if (!pet) return;
    this.skillBox.show(pet, SuperPetSkillItemType.ON_MAIN, () => this.develop(UiId.SUPER_PET_DEVELOP_LEARN));
    this.updateBtnState(pet);
  }

  private showLevel(pet: SuperPetVoData): void {
    const level = pet.getCurLevelLo();
    const needed = level?.exp ?? 0;
    this.curLevelTF.text = `${level?.id ?? ''}`;
    this.levelLimitTF.text = `/${pet.limitLevel}`;
    // A full-grown pet asks for nothing more.
    this.levelProTF.text = pet.isLimitLevel() ? '9999999/0' : `${pet.exp}/${needed}`;
    this.levelProImg.progress = pet.isLimitLevel() ? 1 : pet.exp / needed;
    this.limitTF.text = levelLimitText(pet);
    this.attrList.array = pet.getOutShowChangeData();
  }

  private updateBtnState(pet: SuperPetVoData): void {
    const upgrades = SuperPetUpgradeMgr.ins;
    const need = upgrades.getNeedCostNum(pet);
    this.upgradeRedImg.visible = upgrades.updateRed();
    this.changeBtn.text = pet.battle ? '切换' : '上阵';
    this.upgradeBtn.text = need === undefined ? '已满级' : '升级';
    this.upgradeBtn.gray = need === undefined;
    this.costItem.setTimes(need === undefined ? undefined : upgrades.getOneCost(), need);
  }

  private change(): void {
    const { pet } = this;
    const deploy = ({ id }: SuperPetVoData) => SuperPetNetCmd.ins.battle(id, true);
    if (pet?.battle) SuperPetSurveySelectPetWin.openUI(pet, SuperPetSelectMode.ALL, deploy);
    else if (pet) deploy(pet);
  }

  /** A player who can't pay for the whole level is told so, and feeds what there is. */
  private upgrade(): void {
    const { pet } = this;
    if (!pet) return;
    const upgrades = SuperPetUpgradeMgr.ins;
    if (upgrades.isCanUpgrade(pet)) {
      SuperPetNetCmd.ins.levelUp(pet.id, upgrades.getNeedCostNum(pet) ?? 0, () => this.celebrate());
      return;
    }
    const points = upgrades.getLevelItemAmount();
    if (points > 0 && !pet.isLimitLevel() && !upgrades.isMaxLevel(pet)) SuperPetNetCmd.ins.levelUp(pet.id, points);
  }

  private celebrate(): void {
    if (!this.isValid) return;
    this.upgradeSpine.visible = true;
    this.upgradeSpine.playAni('enter');
  }

  private develop(uiId: string): void {
    if (this.pet) SuperPetDevelopWin.openUI(uiId, this.pet);
  }
}
