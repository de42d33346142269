import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { TableRow } from '#tables/core/TableRow';
import type { PetTrammelsConfigLO } from '#tables/pet/PetTrammelsConfigLO';
import { Look } from '#ui/layout/look';
import { PetModule } from '../../model/PetModule';
import { PetNetCmd } from '../../PetNetCmd';
import { PetTrammelItemH } from './PetTrammelItem.h';

type Bond = TableRow<typeof PetTrammelsConfigLO>;

/** The distance between the middles of two cards. */
const CARD_PITCH = 200;

/** One bond: its members, what it brings, and the button that activates it. */
@component('PetTrammelItem')
export class PetTrammelItem extends PetTrammelItemH {
  private bondId = 0;

  override onShow(): void {
    this.addClick(this.activeBtn, this.activate);
  }

  setData({ id, name, trammels = [], fixedValues = [], reward }: Bond): void {
    const model = PetModule.ins;
    const isComplete = model.checkTrammel(id);
    this.bondId = id;
    this.nameTF.text = `${name}(`;
    this.curNumTF.text = `${model.getTrammelActiveNum(id)}`;
    this.curNumTF.fontColor = isComplete ? Look.jade : Look.cinnabar;
    this.totalNumTF.text = `/${trammels.length})`;
    // The first member stands in the middle; a pair shares it.
    this.modelTwo.x = trammels.length === 2 ? CARD_PITCH / 2 : 0;
    this.modelOne.x = this.modelTwo.x - CARD_PITCH;
    for (const [index, card] of [this.modelTwo, this.modelOne, this.modelThree].entries())
      card.setData(trammels[index]);
    this.attrTF.text = AttributeMgr.getAttrStr(fixedValues).join('\n');
    this.attrTF.fontColor = model.isTrammel(id) ? Look.jade : Look.ink;
    this.rewardBox.array = reward?.list;
    this.activeBtn.visible = this.redImg.visible = model.canActivateTrammel(id);
    this.activeImg.visible = model.isTrammel(id);
    this.lackTF.visible = !isComplete && !model.isTrammel(id);
  }

  private activate(): void {
    if (PetModule.ins.isTrammel(this.bondId)) App.tips.toast('已激活');
    else if (PetModule.ins.checkTrammel(this.bondId)) PetNetCmd.ins.activateTrammels(this.bondId);
    else App.tips.toast('未满足条件');
  }
}
