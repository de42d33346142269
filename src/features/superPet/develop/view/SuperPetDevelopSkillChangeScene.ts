import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, closeButton, label, repeat, row, title, view } from '#ui/layout/pieces';
import { HINT } from '../../cell/pieces';
import { SuperPetSurveyPassiveSkillItem } from '../../cell/SuperPetSurveyPassiveSkillItem';
import { SuperPetModule } from '../../model/SuperPetModule';
import { SuperPetSkillVoData } from '../../model/SuperPetSkillVoData';
import type { SuperPetVoData } from '../../model/SuperPetVoData';
import { NO_SLOT, type SkillRecord } from '../../records';
import { SuperPetMsg } from '../../SuperPetMsg';
import { SuperPetNetCmd } from '../../SuperPetNetCmd';
import { SuperPetSurveyNextSkillPreWin } from '../../skill/SuperPetSurveyNextSkillPreWin';
import { PASSIVE_SLOTS, SuperPetSkillChangeType, SuperPetSkillItemType } from '../../superPetTypes';
import { SuperPetSwallowMgr } from '../SuperPetSwallowMgr';

type SkillChange = { petVo: SuperPetVoData; resultSkillVo: SkillRecord } & (
  | { type: SuperPetSkillChangeType.SWALLOW }
  | { type: SuperPetSkillChangeType.LEARN; handler(slot: number, close: () => void): void }
);

const SuperPetDevelopSkillChangeSceneH = bind(CBaseWin, {
  titleTF: title(),
  closeBtn: closeButton(),
  newTF: label('新技能', { color: Look.fadedInk }),
  resultItem: view(() => SuperPetSurveyPassiveSkillItem, { scale: 1.3 }),
  resultNameTF: label('', { size: TypeSize.large }),
  hintTF: label('技能格已满，请选择要替换的技能', HINT),
  slotBox: repeat(() => SuperPetSurveyPassiveSkillItem, { flow: 'row', w: 560, h: 120, gap: 10 }),
  buttonBox: row({ gap: 32 }, { cancelBtn: button('放弃'), sureBtn: button('替换', { main: true }) }),
});

/** Chooses the slot whose skill a new one replaces. A devoured skill has to be placed or given up. */
@component('SuperPetDevelopSkillChangeScene')
export class SuperPetDevelopSkillChangeScene extends SuperPetDevelopSkillChangeSceneH {
  override modalClick = false;
  private change: SkillChange | undefined;
  private selectedSlot = NO_SLOT;

  override regView(): void {
    this.regViewFun(SuperPetModule.ins, SuperPetMsg.RELOADED, this.onReloaded);
  }

  override onRefresh(change: SkillChange): void {
    this.change = change;
    this.selectedSlot = NO_SLOT;
    this.addClick(this.sureBtn, this.confirm);
    this.addClick(this.closeBtn, this.giveUp);
    this.addClick(this.cancelBtn, this.giveUp);
    const { petVo, resultSkillVo, type } = change;
    const skillVo = SuperPetSkillVoData.createVo(resultSkillVo, NO_SLOT);
    this.titleTF.text = type === SuperPetSkillChangeType.LEARN ? '学习' : '吞噬';
    this.resultItem.setData({ petVo, skillVo, posId: NO_SLOT, type: SuperPetSkillItemType.ON_SWALLOW });
    this.resultNameTF.text = skillVo.skillName;
    this.showPassiveSlots(change);
  }

  /** The reply that would have closed it may have been lost. */
  private onReloaded(): void {
    if (this.change?.type !== SuperPetSkillChangeType.SWALLOW || !SuperPetSwallowMgr.ins.outcome) this.closeSelf();
  }

  private showPassiveSlots(change: SkillChange): void {
    const { petVo } = change;
    const isLearning = change.type === SuperPetSkillChangeType.LEARN;
    const type = isLearning ? SuperPetSkillItemType.ON_LEARN : SuperPetSkillItemType.ON_SWALLOW;
    this.slotBox.show(PASSIVE_SLOTS, (cell, posId) => {
      const skillVo = petVo.getSkillVoByPosId(posId);
      const isSelected = posId === this.selectedSlot;
      const onTap = () => {
        if (isSelected) SuperPetSurveyNextSkillPreWin.openUI(petVo, skillVo);
        this.selectedSlot = posId;
        this.showPassiveSlots(change);
      };
      cell.setData({ petVo, posId, skillVo, type, isSelected, onAddClick: onTap, onIconClick: onTap });
    });
  }

  private confirm(): void {
    const { change, selectedSlot } = this;
    if (!change) return;
    if (selectedSlot === NO_SLOT) App.tips.toast('请先选择要替换的技能');
    else if (change.type === SuperPetSkillChangeType.SWALLOW) answer(change.petVo, selectedSlot);
    else if (change.petVo.getSkillVoByPosId(selectedSlot)) change.handler(selectedSlot, this.closer());
    else App.tips.toast('技能格子未解锁');
  }

  private giveUp(): void {
    if (this.change?.type === SuperPetSkillChangeType.SWALLOW) answer(this.change.petVo, NO_SLOT);
    else this.closeSelf();
  }
}

function answer(pet: SuperPetVoData, slot: number): void {
  SuperPetNetCmd.ins.swallowConfirm(pet.id, slot, () => SuperPetDevelopSkillChangeScene.closeUI());
}
