import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { GuideTaskModel } from '#main/guides/GuideTaskModel';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { attrChanges } from '#model/attribute/attrChanges';
import { followOwned } from '#model/followOwned';
import { PetHelper } from '../../model/PetHelper';
import { PetModule } from '../../model/PetModule';
import { PetMsg } from '../../PetMsg';
import { PetPreviewPassiveSkillWin } from '../../view/PetPreviewPassiveSkillWin';
import { baseAttrsOf, showTexts } from '../../view/pieces';
import { followPet } from '../followPet';
import { PetBaseInfoViewH } from './PetBaseInfoView.h';
import { PetSoulWin } from './PetSoulWin';

/** The first tab of a companion: what it is worth, and its next level. */
@component('PetBaseInfoView')
export class PetBaseInfoView extends PetBaseInfoViewH {
  override regView(): void {
    followPet(this, this.onRefresh);
    this.regViewFun(PetModule.ins, PetMsg.CHANGE_PET_LV, this.playLevelUp);
    followOwned(this, this.showCost);
  }

  override onShow(): void {
    this.addClick(this.upBtn, this.levelUp);
    this.addClick(this.awakeBtn, () => this.pet && PetSoulWin.openUI(this.pet));
    this.addClick(this.previewBtn, () => PetPreviewPassiveSkillWin.openUI());
  }

  override onRefresh(): void {
    const { pet } = this;
    if (!pet) return;
    this.stageView.setData(pet);
    this.awakeBtn.visible = pet.isSoul;
    const { nextLvAttrs } = pet;
    const next = nextLvAttrs && summed(PetModule.ins.getPetAttr(pet, nextLvAttrs));
    this.attrList.array = attrChanges(summed(PetModule.ins.getPetAttr(pet)), next);
    const rates = pet.baseLO?.playerRates ?? [];
    showTexts(
      [this.extendHpTF, this.extendAttackTF, this.extendDefendTF],
      ['生命', '攻击', '防御'].map((name, index) => `${name}+${StringUtil.num2Per(rates[index] ?? 0, 0)}`),
    );
    this.buffContentBox.setData(pet);
    this.showCost();
  }

  getUpgradeBtn(): Button {
    return this.upBtn;
  }

  private showCost(): void {
    const cost = this.pet?.isMax ? undefined : this.pet?.currentLvConfig?.cost;
    this.costBox.visible = !!cost;
    this.maxTF.visible = this.upBtn.gray = !cost;
    if (cost) this.costBox.setCost(cost);
  }

  private levelUp(): void {
    GuideTaskModel.ins.submitTask();
    PetHelper.ins.petLvUp(this.pet?.vo);
  }

  private playLevelUp(): void {
    this.stageView.playLevelUp();
  }
}

const summed = (attrs: readonly AttrValue[]) => baseAttrsOf(AttributeMgr.ins.mergeFixedValue({}, attrs));
