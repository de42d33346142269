import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { fitView } from '#ui/layout/bind';
import { SuperPetDetialWin } from '../../handbook/view/SuperPetDetialWin';
import { SuperPetModule } from '../../model/SuperPetModule';
import type { SuperPetVoData } from '../../model/SuperPetVoData';
import { SuperPetMsg } from '../../SuperPetMsg';
import { SuperPetNetCmd } from '../../SuperPetNetCmd';
import { SuperPetExtendSelectType } from '../../superPetTypes';
import { SuperPetExtendMgr } from '../SuperPetExtendMgr';
import { SuperPetSurveyExtendWinH } from './SuperPetSurveyExtendWin.h';

const CHOOSING = '#D66061';
const RESTING = '#495365';

/** One pet passes its experience on to another. */
@component('SuperPetSurveyExtendWin')
export class SuperPetSurveyExtendWin extends SuperPetSurveyExtendWinH {
  /** The side whose candidates the list shows: the pet that gives, or the one that takes. */
  private side: SuperPetExtendSelectType | undefined;

  override regView(): void {
    this.regViewFun(SuperPetExtendMgr.ins, SuperPetMsg.EXTEND_SELECT_UPDATE, this.refresh);
    this.regViewFun(SuperPetModule.ins, SuperPetMsg.RELOADED, this.refresh);
  }

  override onShow(): void {
    this.addClick(this.selectItem, () => this.onPlace(SuperPetExtendSelectType.SELECT_COST));
    this.addClick(this.targetItem, () => this.onPlace(SuperPetExtendSelectType.SELECT_TARGET));
    this.addClick(this.sureBtn, this.confirm);
    this.list.renderHandler = (item, index) => {
      const pet = this.list.getItem(index);
      item.setData(pet, pet === chosenFor(this.side), true);
    };
    this.list.selectHandler = (index) => this.onCandidate(this.list.getItem(index));
    this.extendTipsHtml.text = SuperPetExtendMgr.ins.getExtendTipsText().trimEnd();
    fitView(this.node);
    this.refresh();
  }

  override onHide(): void {
    this.side = undefined;
    SuperPetExtendMgr.ins.clearSelection();
  }

  private refresh(): void {
    const extend = SuperPetExtendMgr.ins;
    const { sourceVo, targetVo } = extend;
    const isReady = extend.checkIsCanExtend();
    this.selectItem.setData(sourceVo);
    this.targetItem.setData(targetVo);
    this.afterBox.visible = isReady;
    this.afterTF.text = extend.wastesExp() ? '多余经验会流失，可达' : '继承后可达';
    this.extendLevelTF.text = `${extend.previewLevelResult()}级`;
    this.selectTF.visible = !sourceVo;
    this.sureBtn.gray = !isReady;
    this.targetTF.visible = !targetVo || extend.isFull(targetVo);
    this.targetTF.text = targetVo ? '已达等级上限' : '选择继承宠物';
    this.curBox.visible = !!sourceVo && !isReady;
    this.curBox.show(sourceVo?.IntelligenceInfoLo);
    this.selectTF.fontColor = this.side === SuperPetExtendSelectType.SELECT_COST ? CHOOSING : RESTING;
    this.targetTF.fontColor = this.side === SuperPetExtendSelectType.SELECT_TARGET ? CHOOSING : RESTING;
    this.emptyTF.text = this.side === undefined ? '点击加号，选择灵宠' : '没有可选择的宠物';
    this.list.array = this.side === undefined ? [] : extend.getSelectList(this.side);
    this.emptyTF.visible = this.list.array.length === 0;
  }

  /** An empty place lists its candidates, a filled one is emptied. */
  private onPlace(side: SuperPetExtendSelectType): void {
    const isFilled = !!chosenFor(side);
    this.side = isFilled ? undefined : side;
    if (isFilled) choose(side, undefined);
    this.refresh();
  }

  private onCandidate(pet: SuperPetVoData | undefined): void {
    if (!pet || this.side === undefined) return;
    if (pet.battle && this.side === SuperPetExtendSelectType.SELECT_COST) App.tips.toast('宠物已出战，不能选择');
    else if (pet === chosenFor(this.side)) SuperPetDetialWin.openUI({ pet });
    else choose(this.side, pet);
  }

  private confirm(): void {
    const { sourceVo, targetVo } = SuperPetExtendMgr.ins;
    if (!SuperPetExtendMgr.ins.checkIsCanExtend(true) || !sourceVo || !targetVo) return;
    SuperPetNetCmd.ins.inherit(targetVo.id, sourceVo.id, () => SuperPetSurveyExtendWin.closeUI());
  }
}

function chosenFor(side: SuperPetExtendSelectType | undefined): SuperPetVoData | undefined {
  return side === SuperPetExtendSelectType.SELECT_COST
    ? SuperPetExtendMgr.ins.sourceVo
    : SuperPetExtendMgr.ins.targetVo;
}

function choose(side: SuperPetExtendSelectType, pet: SuperPetVoData | undefined): void {
  if (side === SuperPetExtendSelectType.SELECT_COST) SuperPetExtendMgr.ins.setSourceVo(pet);
  else SuperPetExtendMgr.ins.setTargetVo(pet);
}
