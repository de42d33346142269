import { component } from '#engine/scene/ClassRegistry';
import { LayerType } from '#ui/layers/LayerType';
import { fitView } from '#ui/layout/bind';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import type { SkillRecord } from '../records';
import { SuperPetSuccessState } from '../superPetTypes';
import { SuperPetRewardQueueMgr } from './SuperPetRewardQueueMgr';
import { SuperPetSuccessSceneH } from './SuperPetSuccessScene.h';

export interface SwallowData {
  isUpActive: boolean;
  isAddPassive: boolean;
  newSkillVo: SkillRecord | undefined;
  replaceSkillVo: SkillRecord | undefined;
}

interface Success {
  state: SuperPetSuccessState;
  petVo: SuperPetVoData;
  data?: SwallowData;
}

const TITLES = {
  [SuperPetSuccessState.GET]: 'img_cw_gxhd',
  [SuperPetSuccessState.EXTEND]: 'img_cw_jichengchenggong',
  [SuperPetSuccessState.SWALLOW]: 'img_cw_tunshichenggong',
};

/** A pet that is new, has inherited, or has placed a devoured skill. */
@component('SuperPetSuccessScene')
export class SuperPetSuccessScene extends SuperPetSuccessSceneH {
  override ignoreClose = true;

  /** Nothing opens without a pet. */
  static override openUI(success: Omit<Success, 'petVo'> & { petVo: SuperPetVoData | undefined }): void {
    const { petVo } = success;
    if (petVo) SuperPetSuccessScene.openOn(LayerType.UI, { ...success, petVo });
  }

  override onRefresh({ state, petVo, data }: Success): void {
    const isSwallow = state === SuperPetSuccessState.SWALLOW;
    const skills = state === SuperPetSuccessState.GET ? petVo.getPassiveSkillVos(true) : [];
    this.resultImg.skin = TITLES[state];
    this.resultTF.text = isSwallow ? '宠物信息' : '角色加成';
    this.petNameTF.text = petVo.name;
    this.qualityImg.skin = petVo.quailtyImg;
    void this.figure.show(petVo);
    this.panel.visible = !isSwallow;
    this.panel.show(petVo.getOutShowData(), (line, attr) => line.setData(attr));
    this.skillBox.visible = skills.length > 0;
    this.skillBox.show(skills, (cell, skill) => cell.setData(skill));
    this.swallowBox.visible = isSwallow;
    if (data) this.showSwallow(petVo.getActiveSkillVo(), data);
    fitView(this.node);
  }

  override onHide(): void {
    SuperPetRewardQueueMgr.ins.showAfterPause();
  }

  private showSwallow(
    active: SkillRecord,
    { isUpActive, isAddPassive, newSkillVo, replaceSkillVo }: SwallowData,
  ): void {
    this.activeChange.visible = isUpActive;
    this.activeChange.show({ skillId: active.skillId, skillLevel: active.skillLevel - 1 }, active);
    this.passiveChange.show(isAddPassive ? undefined : replaceSkillVo, newSkillVo, isAddPassive);
  }
}
