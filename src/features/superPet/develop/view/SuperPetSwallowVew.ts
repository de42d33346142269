import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { ClickInterval } from '#framework/time/ClickInterval';
import { followOwned } from '#model/followOwned';
import { SuperPetValueConfigLO } from '#tables/superPet/SuperPetValueConfigLO';
import { showSlots } from '../../cell/SuperPetDevelopPassiveSkillItem';
import { levelLimitText } from '../../cell/SuperPetStage';
import { bandsOf } from '../../model/rows';
import { SuperPetModule } from '../../model/SuperPetModule';
import type { SuperPetVoData } from '../../model/SuperPetVoData';
import { NO_SLOT } from '../../records';
import { SuperPetMsg } from '../../SuperPetMsg';
import { SuperPetNetCmd } from '../../SuperPetNetCmd';
import { SuperPetDevelopSkillItemType, SuperPetSelectMode } from '../../superPetTypes';
import { SuperPetSurveySelectPetWin } from '../../survey/view/SuperPetSurveySelectPetWin';
import { followDevelopment } from '../followDevelopment';
import { buildProgressSegments, progressAt } from '../progressSegments';
import { SuperPetSwallowMgr } from '../SuperPetSwallowMgr';
import { SuperPetSwallowVewH } from './SuperPetSwallowVew.h';

const AFTER_EFFECT_MS = 200;
const TAP_INTERVAL_MS = 200;

/** The tab in which one pet devours another. It plays the effect; the manager shows the outcome after it. */
@component('SuperPetSwallowVew')
export class SuperPetSwallowVew extends SuperPetSwallowVewH {
  private petId: Id | undefined;
  private _isPlayingSwallowAnimation = false;

  override regView(): void {
    const swallow = SuperPetSwallowMgr.ins;
    this.regViewFun(swallow, [SuperPetMsg.SWALLOW_SELECT_UPDATE, SuperPetMsg.SWALLOW_SELECT_SKILL], this.refresh);
    followDevelopment(this, this.refresh);
    this.regViewFun(swallow, SuperPetMsg.SWALLOW, this.playSwallowAnimation);
    this.regViewFun(swallow, SuperPetMsg.SWALLOW_CONFIRM, this.flashSlot);
    this.regViewFun(SuperPetModule.ins, SuperPetMsg.RELOADED, this.onReloaded);
    followOwned(this, this.showCost);
  }

  override onShow(): void {
    this.addClick(this.chageBtn, this.chooseTarget);
    this.addClick(this.preBox, this.chooseSource);
    this.addClick(this.resetBtn, this.chooseSource);
    this.addClick(this.devourBtn, this.devour);
  }

  onUpdate(petId: Id | undefined): void {
    const swallow = SuperPetSwallowMgr.ins;
    this.petId = petId;
    swallow.hasStage = true;
    const waiting = swallow.checkNeedPopReplaceScene() ? swallow.outcome?.pet : undefined;
    swallow.setTargetVo(waiting ?? SuperPetModule.ins.getShownVo(petId));
    this.refresh();
  }

  onHideView(): void {
    const swallow = SuperPetSwallowMgr.ins;
    swallow.hasStage = false;
    this.stopSwallowAnimation();
    swallow.settle();
    swallow.clearSelection();
  }

  private onReloaded(): void {
    this.stopSwallowAnimation();
    if (this.visible) this.onUpdate(SuperPetSwallowMgr.ins.targetVo?.id ?? this.petId);
  }

  private refresh(): void {
    const pet = SuperPetSwallowMgr.ins.targetVo;
    if (!pet) return;
    this.showMaterial();
    if (this._isPlayingSwallowAnimation) return;
    this.stage.show(pet);
    this.limitTF.text = levelLimitText(pet);
    this.breedingBox.show(pet);
    this.activeItem.setData(pet.getActiveSkillVo());
    showSlots(this.skillBox, pet, SuperPetDevelopSkillItemType.ON_INFO);
  }

  private showMaterial(): void {
    const { sourceVo, appointSkillVo } = SuperPetSwallowMgr.ins;
    this.preBox.visible = this.devourBtn.gray = !sourceVo;
    this.selectBox.visible = !!sourceVo;
    this.showCost();
    if (!sourceVo) return;
    const skills = sourceVo.getPassiveSkillVos(true);
    this.petItem.setData(sourceVo);
    this.sourceNameTF.text = sourceVo.name;
    this.emptyTF.visible = skills.length === 0;
    this.selectTipsHtml.visible = skills.length > 0;
    this.passiveSkillBox.show(skills, (cell, skillVo) =>
      cell.setData({
        skillVo,
        type: SuperPetDevelopSkillItemType.ON_SELECT,
        isSelected: skillVo.posId === appointSkillVo?.posId,
        onConfirm: () => SuperPetSwallowMgr.ins.setAppointSkillVo(skillVo),
      }),
    );
  }

  /** Devouring has a price only for an appointed skill. */
  private showCost(): void {
    const cost = SuperPetSwallowMgr.ins.appointSkillVo && SuperPetValueConfigLO.SWALLOW_COST;
    this.costBox.visible = !!cost;
    if (cost) this.costBox.setCost(cost);
  }

  private chooseTarget(): void {
    this.choose('没有可更换的宠物', (pet) => SuperPetSwallowMgr.ins.setTargetVo(pet));
  }

  private chooseSource(): void {
    this.choose('没有可选择的宠物', (pet) => {
      if (pet.battle) App.tips.toast('该宠物已上阵,不能选择');
      else SuperPetSwallowMgr.ins.setSourceVo(pet);
    });
  }

  private choose(noPetText: string, onChosen: (pet: SuperPetVoData) => void): void {
    const target = SuperPetSwallowMgr.ins.targetVo;
    if (!target) return;
    if (this._isPlayingSwallowAnimation) App.tips.toast('正在吞噬');
    else if (SuperPetModule.ins.getPetsBySelectMode(SuperPetSelectMode.SWALLOW).length === 0) App.tips.toast(noPetText);
    else SuperPetSurveySelectPetWin.openUI(target, SuperPetSelectMode.SWALLOW, onChosen);
  }

  @ClickInterval(TAP_INTERVAL_MS)
  private devour(): void {
    const { targetVo, sourceVo, appointSkillVo } = SuperPetSwallowMgr.ins;
    if (!SuperPetSwallowMgr.ins.canSwallow() || !targetVo || !sourceVo) return;
    if (this._isPlayingSwallowAnimation) App.tips.toast('正在吞噬');
    else SuperPetNetCmd.ins.swallow(targetVo.id, sourceVo.id, appointSkillVo?.posId ?? NO_SLOT);
  }

  private playSwallowAnimation(): void {
    const { pet, newRecord } = SuperPetSwallowMgr.ins.outcome ?? {};
    if (!pet || !newRecord || this._isPlayingSwallowAnimation) return;
    this._isPlayingSwallowAnimation = true;
    this.downSpine.visible = this.upSpine.visible = true;
    this.downSpine.playAni('enter_down');
    this.upSpine.playAni('enter_up');
    const durationMs = Math.max(this.downSpine.getAnimTime(), this.upSpine.getAnimTime());
    this.playIntelligenceProgressAnimation(pet, newRecord.intelligence, durationMs);
    this.timer.once(durationMs + AFTER_EFFECT_MS, this, this.completeSwallowAnimation);
  }

  private playIntelligenceProgressAnimation(pet: SuperPetVoData, aptitude: number, durationMs: number): void {
    const bands = bandsOf(pet.baseId);
    const segments = buildProgressSegments(bands, pet.intelligence, aptitude);
    const startedAt = this.timer.currTimer;
    this.breedingBox.glow(segments.length > 0);
    this.timer.frameLoop(1, this, () => {
      const at = progressAt(segments, durationMs > 0 ? (this.timer.currTimer - startedAt) / durationMs : 1);
      const band = at && bands[at.stageIndex];
      if (band) this.breedingBox.showValue(band, bands[at.stageIndex + 1], at.value);
    });
  }

  private completeSwallowAnimation(): void {
    const settle = () => {
      this.stopSwallowAnimation();
      SuperPetSwallowMgr.ins.settle();
    };
    if (SuperPetSwallowMgr.ins.outcome?.isUpActive) this.activeItem.playFlashAnimation(settle);
    else settle();
  }

  private stopSwallowAnimation(): void {
    this._isPlayingSwallowAnimation = false;
    this.timer.clearAll(this);
    this.downSpine.visible = this.upSpine.visible = false;
    this.breedingBox.glow(false);
  }

  private flashSlot(_event: string, slots: number[] = []): void {
    for (const slot of slots) this.skillBox.items[slot]?.baseItem.playFlashAnimation();
  }
}
