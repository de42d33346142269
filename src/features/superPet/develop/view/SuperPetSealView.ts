import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CostItemComp } from '#model/cell/CostItemComp';
import { followOwned } from '#model/followOwned';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, label, list, repeat, title, view } from '#ui/layout/pieces';
import { HINT, MIDDLE } from '../../cell/pieces';
import { SuperPetDevelopPassiveSkillItem } from '../../cell/SuperPetDevelopPassiveSkillItem';
import { SuperPetSurveySelectPetItem } from '../../cell/SuperPetSurveySelectPetItem';
import { SuperPetDetialWin } from '../../handbook/view/SuperPetDetialWin';
import { SuperPetModule } from '../../model/SuperPetModule';
import type { SuperPetSkillVoData } from '../../model/SuperPetSkillVoData';
import type { SuperPetVoData } from '../../model/SuperPetVoData';
import { SuperPetMsg } from '../../SuperPetMsg';
import { SuperPetNetCmd } from '../../SuperPetNetCmd';
import { SuperPetSurveyNextSkillPreWin } from '../../skill/SuperPetSurveyNextSkillPreWin';
import { SuperPetDevelopSkillItemType } from '../../superPetTypes';
import { followDevelopment } from '../followDevelopment';
import { SuperPetSealMgr } from '../SuperPetSealMgr';

const SuperPetSealViewH = bind(CBaseView, {
  hintTF: label('封印灵宠的被动技能，可得同等级的技能书', HINT),
  list: list(() => SuperPetSurveySelectPetItem, { grid: true, empty: '没有可封印的灵宠，出战中的不能封印' }),
  chosenBox: backed(
    box(
      { w: 560, h: 184 },
      {
        chosenTF: title('', { x: 0, y: 52, size: TypeSize.large, color: Look.ink }),
        skillBox: repeat(() => SuperPetDevelopPassiveSkillItem, { flow: 'row', x: 0, y: -24, w: 536, h: 88, gap: 6 }),
        emptyTF: label('请先在上方选择一只灵宠', { ...MIDDLE, color: Look.fadedInk }),
      },
    ),
    LookPicture.card,
  ),
  costBox: view(() => CostItemComp),
  sureTF: label('请选择要封印的技能', { over: true, ...HINT }),
  sureBtn: button('封印', { w: 256, main: true }),
});

/** The tab in which a pet's skill becomes a book. */
@component('SuperPetSealView')
export class SuperPetSealView extends SuperPetSealViewH {
  override regView(): void {
    this.regViewFun(SuperPetSealMgr.ins, SuperPetMsg.SELECT_PETID_SEAL, this.refresh);
    followDevelopment(this, this.refresh);
    this.regViewFun(SuperPetModule.ins, SuperPetMsg.RELOADED, this.refresh);
    followOwned(this, this.showCost);
  }

  override onShow(): void {
    this.addClick(this.sureBtn, this.seal);
    this.list.renderHandler = (item, index) => {
      const pet = this.list.getItem(index);
      item.setData(pet, pet === SuperPetSealMgr.ins.selectVo);
    };
    this.list.selectHandler = (index) => this.onPet(this.list.getItem(index));
  }

  onUpdate(): void {
    this.refresh();
    this.list.scrollTo(0);
  }

  onHideView(): void {
    SuperPetSealMgr.ins.clearData();
  }

  private refresh(): void {
    const { selectVo, selectSkillVo } = SuperPetSealMgr.ins;
    this.list.array = SuperPetSealMgr.ins.getSealPetVo();
    this.emptyTF.visible = !selectVo;
    this.chosenTF.text = [selectVo?.name, selectSkillVo?.skillName].filter(Boolean).join(' · ');
    this.skillBox.show(selectVo?.getPassiveSkillVos(true) ?? [], (cell, skillVo) =>
      cell.setData({
        skillVo,
        type: SuperPetDevelopSkillItemType.ON_SEAL,
        isSelected: skillVo.posId === selectSkillVo?.posId,
        onConfirm: () => this.onSkill(skillVo),
      }),
    );
    this.showCost();
  }

  private showCost(): void {
    const cost = SuperPetSealMgr.ins.getSealCost(SuperPetSealMgr.ins.selectSkillVo);
    this.costBox.visible = !!cost;
    this.sureTF.visible = this.sureBtn.gray = !cost;
    if (cost) this.costBox.setCost(cost);
  }

  private onPet(pet: SuperPetVoData): void {
    if (pet === SuperPetSealMgr.ins.selectVo) SuperPetDetialWin.openUI({ pet });
    else SuperPetSealMgr.ins.setSelectId(pet.id);
  }

  private onSkill(skill: SuperPetSkillVoData): void {
    const { selectVo, selectSkillVo } = SuperPetSealMgr.ins;
    if (skill.posId === selectSkillVo?.posId) SuperPetSurveyNextSkillPreWin.openUI(selectVo, skill);
    else SuperPetSealMgr.ins.setSelectIndex(skill.posId);
  }

  private seal(): void {
    const { selectVo, selectSkillVo } = SuperPetSealMgr.ins;
    if (!selectVo) App.tips.toast('请先选择宠物');
    else if (!selectSkillVo) App.tips.toast('请先选择技能');
    else if (!selectSkillVo.hasSkill) App.tips.toast('没有技能封印');
    else if (SuperPetSealMgr.ins.isCanSeal(selectSkillVo))
      SuperPetNetCmd.ins.skillBookSeal(selectVo.id, selectSkillVo.posId);
  }
}
