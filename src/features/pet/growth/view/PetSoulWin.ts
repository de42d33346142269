import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { followOwned } from '#model/followOwned';
import { PetSoulModelConfigLO } from '#tables/pet/PetSoulModelConfigLO';
import { PetSoulSlotConfigLO } from '#tables/pet/PetSoulSlotConfigLO';
import { PetHelper } from '../../model/PetHelper';
import { PetModule } from '../../model/PetModule';
import type { PetVo } from '../../model/PetVo';
import { PetMsg } from '../../PetMsg';
import { PetNetCmd } from '../../PetNetCmd';
import { showFigure } from '../../view/pieces';
import { PetSoulWinH } from './PetSoulWin.h';

/** The soul levels of one companion, from the bottom up, and the price of the next. */
@component('PetSoulWin')
export class PetSoulWin extends PetSoulWinH {
  override regView(): void {
    this.regViewFun(PetModule.ins, [PetMsg.SOUL_UPDATE, PetMsg.PET_DATA_INIT], this.showSoul);
    followOwned(this, this.showCost);
  }

  override onShow(pet: PetVo): void {
    PetHelper.ins.soulPet = pet;
    this.addClick(this.soulBtn, this.raise);
    this.addClick(this.additionBtn, () => App.tips.toast('属性加成预览'));
    this.addClick(this.passiveBtn, () => App.tips.toast('被动扩展预览'));
    this.addClick(this.intensifyBtn, () => App.tips.toast('技能加强预览'));
    this.addClick(this.transfigurationBtn, this.previewVariant);
    this.showSoul();
  }

  private showSoul(): void {
    const pet = PetModule.ins.getPet(PetHelper.ins.soulPet?.petId);
    if (!pet) {
      this.closeSelf();
      return;
    }
    this.lvTF.text = `${StringUtil.getChineseNum(pet.soulLevel)}阶`;
    showFigure(this.model, pet.modelURL);
    this.showCost();

    const levels = PetHelper.ins.shownSoulLevels(pet.baseId).reverse();
    this.nodeContentBox.show(levels, (item, level) => item.setData(level));
    const index = levels.findIndex(({ level }) => level === pet.soulLevel);
    const reached = this.nodeContentBox.items[index];
    if (reached) this.panel.scrollToOffset({ x: 0, y: (index + 0.5) * reached.h - this.panel.h / 2 });
    else this.panel.scrollToBottom();
  }

  private showCost(): void {
    const cost = PetHelper.ins.soulPet?.getSoulCost();
    this.costBox.visible = !!cost;
    this.soulBtn.gray = !cost;
    this.soulBtn.text = cost ? '觉醒' : '已满阶';
    if (cost) this.costBox.setCost(cost);
  }

  private raise(): void {
    const pet = PetHelper.ins.soulPet;
    if (!pet?.getSoulCost()?.isEnough(true)) return;
    const slot = PetSoulSlotConfigLO.getMultiOne(['soulLevel'], [pet.soulLevel + 1]);
    if (slot) PetNetCmd.ins.unlockSlot(pet.petId, slot.id);
    else PetNetCmd.ins.soulLevelUp(pet.petId, true);
  }

  private previewVariant(): void {
    const kind = PetHelper.ins.soulPet?.baseId ?? 0;
    if (PetSoulModelConfigLO.getMultiOne(['petConfigId'], [kind])) App.tips.toast('宠物化形预览');
  }
}
