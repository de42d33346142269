import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat, view } from '#ui/layout/pieces';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { PASSIVE_SLOTS, type SuperPetSkillItemType } from '../superPetTypes';
import { SuperPetSurveyActiveSkillItem } from './SuperPetSurveyActiveSkillItem';
import { SuperPetSurveyPassiveSkillItem } from './SuperPetSurveyPassiveSkillItem';

const SuperPetSkillRowH = bind(
  CBaseView,
  {
    activeItem: view(() => SuperPetSurveyActiveSkillItem, { x: -278, y: 0 }),
    passiveBox: repeat(() => SuperPetSurveyPassiveSkillItem, { flow: 'row', x: 52, y: 0, w: 536, h: 84, gap: 6 }),
  },
  { w: 640, h: 88 },
);

/** A pet's active skill and its six passive slots. */
@component('SuperPetSkillRow')
export class SuperPetSkillRow extends SuperPetSkillRowH {
  show(petVo: SuperPetVoData, type: SuperPetSkillItemType, onAddClick?: () => void): void {
    this.activeItem.setData(petVo);
    this.passiveBox.show(PASSIVE_SLOTS, (cell, posId) =>
      cell.setData({ petVo, posId, skillVo: petVo.getSkillVoByPosId(posId), type, onAddClick }),
    );
  }
}
