// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label, row, view } from '#ui/layout/pieces';
import type { PetVo } from '../../model/PetVo';
import { PetOverlayScene } from '../../view/PetOverlayScene';
import { PetSkillListView } from '../../view/PetSkillListView';
import { attrText, baseAttrRow, showBaseAttrs, showFigure } from '../../view/pieces';
import { resultPieces } from './resultPieces';

const PetLevelUpResultWinH = bind(
  PetOverlayScene,
  resultPieces('升级成功', {
    levelBox: row(
      {},
      {
        preLvTF: label('', { w: 128, size: 36 }),
        arrowImg: image('arrow', { w: 32, h: 36 }),
        curLvTF: label('', { w: 128, size: 36, color: Look.jade }),
      },
    ),
    baseAttrBox: baseAttrRow(),
    skillView: view(() => PetSkillListView),
  }),
);

/** Celebrates a special level of a companion. */
@component('PetLevelUpResultWin')
export class PetLevelUpResultWin extends PetLevelUpResultWinH {
  static override openUI(pet: PetVo): void {
    PetLevelUpResultWin.openOn(LayerType.UI_UP, pet);
  }

  override onRefresh(pet: PetVo): void {
    this.addClick(this.clickBox, this.closeSelf);
    showFigure(this.uiRole, pet.modelURL);
    this.nameBox.setData(pet.baseLO, pet.stage);
    showBaseAttrs(this, pet.totalAttrs, (attr) => attrText(attr, '+', StringUtil.num2Wan));
    this.preLvTF.text = `${pet.level - 1}级`;
    this.curLvTF.text = `${pet.level}级`;
    this.skillView.setData(pet.baseId, pet.stage);
  }
}
