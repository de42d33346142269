import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { LayerType } from '#ui/layers/LayerType';
import { followDevelopment } from '../../develop/followDevelopment';
import { SuperPetSwallowMgr } from '../../develop/SuperPetSwallowMgr';
import { SuperPetModule } from '../../model/SuperPetModule';
import { ifOwned, type SuperPetVoData } from '../../model/SuperPetVoData';
import { SuperPetMsg } from '../../SuperPetMsg';
import { SuperPetSelectMode, SuperPetSkillItemType } from '../../superPetTypes';
import { SuperPetSurveySelectPetWinH } from './SuperPetSurveySelectPetWin.h';

interface Choice {
  /** The pet that has the place now. */
  sourceId: Id;
  mode: SuperPetSelectMode;
  onConfirm(pet: SuperPetVoData): void;
}

/** Lets the player choose one pet. */
@component('SuperPetSurveySelectPetWin')
export class SuperPetSurveySelectPetWin extends SuperPetSurveySelectPetWinH {
  private choice: Choice | undefined;
  private pets: SuperPetVoData[] = [];
  private selected: SuperPetVoData | undefined;

  static override openUI(source: SuperPetVoData, mode: SuperPetSelectMode, onConfirm: Choice['onConfirm']): void {
    const choice: Choice = { sourceId: source.id, mode, onConfirm };
    App.gui.openUI(SuperPetSurveySelectPetWin, LayerType.UI_UP, true, false, null, choice);
  }

  override regView(): void {
    this.regViewFun(SuperPetModule.ins, [SuperPetMsg.SKILL_SLOT_UNLOCK, SuperPetMsg.RELOADED], this.refresh);
    followDevelopment(this, this.refresh);
  }

  override onShow(choice: Choice): void {
    this.choice = choice;
    this.addClick(this.sureBtn, this.confirm);
    this.petList.renderHandler = (item, index) => {
      const pet = this.pets[index];
      if (pet) item.setData(pet, pet === this.selected);
    };
    this.petList.selectHandler = (index) => {
      this.selected = this.pets[index] ?? this.selected;
      this.refresh();
    };
    this.refresh();
    this.petList.scrollTo(0);
  }

  override onHide(): void {
    this.choice = this.selected = undefined;
  }

  private refresh(): void {
    if (!this.choice) return;
    const { mode, sourceId } = this.choice;
    const model = SuperPetModule.ins;
    this.pets = model.getPetsBySelectMode(mode, model.getPetVoById(sourceId)).sort(byChoiceOrder);
    const pet = ifOwned(this.selected) ?? firstChoice(this.pets, mode);
    this.selected = pet;
    if (!pet) {
      this.closeSelf();
      return;
    }
    this.petList.array = this.pets;
    this.stage.show(pet);
    this.petLevelTF.text = `Lv.${pet.level}`;
    this.breedingTF.text = pet.IntelligenceInfoLo?.intelligenceName ?? '';
    this.breedingNumTF.text = `：${pet.intelligence}`;
    this.skillBox.show(pet, SuperPetSkillItemType.ON_SELECT);
  }

  private confirm(): void {
    const { choice, selected } = this;
    if (!choice || !selected) return;
    if (selected === SuperPetModule.ins.getPetVoById(choice.sourceId)) {
      App.tips.toast(choice.mode === SuperPetSelectMode.SWALLOW ? '该宠物已被选择' : '该宠物已上阵,不能选择');
      return;
    }
    this.choice = undefined;
    choice.onConfirm(selected);
    this.closeSelf();
  }
}

function byChoiceOrder(a: SuperPetVoData, b: SuperPetVoData): number {
  const byBattle = Number(b.battle) - Number(a.battle);
  return byBattle || b.quality - a.quality || b.intelligence - a.intelligence || b.level - a.level;
}

/** The pet in battle comes first in the list, but can't be devoured. */
function firstChoice(pets: readonly SuperPetVoData[], mode: SuperPetSelectMode): SuperPetVoData | undefined {
  if (mode !== SuperPetSelectMode.SWALLOW) return pets[0];
  return pets.find((pet) => !pet.battle && pet !== SuperPetSwallowMgr.ins.targetVo) ?? pets[0];
}
