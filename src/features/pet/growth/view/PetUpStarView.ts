import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { attrChanges } from '#model/attribute/attrChanges';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { PetHelper } from '../../model/PetHelper';
import { PetModule } from '../../model/PetModule';
import type { PetVo } from '../../model/PetVo';
import { PetNetCmd } from '../../PetNetCmd';
import { followPet } from '../followPet';
import { PetUpStarViewH } from './PetUpStarView.h';

const ENOUGH_COLOR = '#4D4F52';
const LACKING_COLOR = '#D35D5D';

/** The tab where a companion's fragments become its next star. */
@component('PetUpStarView')
export class PetUpStarView extends PetUpStarViewH {
  override regView(): void {
    followPet(this, this.onRefresh);
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.showFragments);
  }

  override onShow(): void {
    this.addClick(this.upBtn, this.upStar);
  }

  override onRefresh(): void {
    const { pet } = this;
    if (!pet) return;
    this.stageView.setData(pet);
    this.skillBox.setData(pet);
    this.showNextStar(pet);
    this.showFragments();
  }

  private showNextStar({ nextStageConfig, stageAttrs, baseId, stage }: PetVo): void {
    const skill = PetHelper.getNextStageSkill(baseId, stage) ?? PetHelper.getSkills(baseId, stage)[0];
    this.attrBox.array = attrChanges(stageAttrs, nextStageConfig?.fixedValues);
    this.skillDescTF.visible = !!nextStageConfig;
    this.skillDescTF.text = skill?.buffDesc ?? '';
    this.maxTF.visible = this.upBtn.gray = !nextStageConfig;
  }

  private showFragments(): void {
    const { pet } = this;
    if (!pet) return;
    const owned = PetModule.ins.getFragmentNum(pet);
    const needed = pet.stageConfig?.costNum ?? 0;
    this.petCostBox.setData(pet.baseLO?.baseRewards);
    this.petCostBox.hideAmount();
    this.costNameTF.text = pet.name;
    this.costNumTF.text = `${owned}`;
    this.costNumTF.fontColor = owned >= needed ? ENOUGH_COLOR : LACKING_COLOR;
    this.costTotalNumTF.text = needed > 0 ? `/${needed}` : '';
    this.costProgress.visible = needed > 0;
    this.costProgress.progress = owned >= needed ? 1 : owned / needed;
  }

  private upStar(): void {
    const { pet } = this;
    if (!pet) return;
    if (pet.stage >= pet.maxStar) App.tips.toast('已达到最大星级，不能升星');
    else if (PetModule.ins.canUpStar(pet)) PetNetCmd.ins.upgradePet(pet.petId);
    else pet.baseLO?.baseRewards?.parser?.notEnoughHandler();
  }
}
