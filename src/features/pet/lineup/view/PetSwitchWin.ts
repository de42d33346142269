import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, repeat, title, view } from '#ui/layout/pieces';
import { PetHelper } from '../../model/PetHelper';
import { PetModule } from '../../model/PetModule';
import { LINEUP_POSITIONS, PetLineupPos } from '../../model/petTypes';
import { PetLineupOperateView } from './PetLineupOperateView';
import { PetLineupPosItem } from './PetLineupPosItem';

const PetSwitchWinH = bind(CBaseWin, {
  titleTF: title(),
  posContentBox: repeat(() => PetLineupPosItem, { flow: 'row', gap: 32, h: 112 }),
  descTF: label('先选位置，再选侠客', { size: TypeSize.small, color: Look.fadedInk }),
  operateView: view(() => PetLineupOperateView),
});

/** Edits all positions, one after the other, and stays open. */
@component('PetSwitchWin')
export class PetSwitchWin extends PetSwitchWinH {
  static override openUI(position: PetLineupPos): void {
    if (PetModule.ins.petCount === 0) App.tips.toast('暂无侠客可上阵');
    else PetSwitchWin.openOn(LayerType.UI, position);
  }

  override onShow(position: PetLineupPos): void {
    this.operateView.editor.refusesOccupantKind = true;
    this.edit(position);
    this.operateView.select();
  }

  getLineupBtn(): Button {
    return this.operateView.getLineupBtn();
  }

  private edit(position: PetLineupPos): void {
    this.titleTF.text = PetHelper.PET_POS_DESC[position] ?? '';
    this.operateView.setData(position, {
      onSelect: () => this.showPositions(),
      onConfirmed: () => this.operateView.select(),
    });
  }

  private choose(position: PetLineupPos): void {
    if (position === PetLineupPos.MAIN || PetModule.ins.battlePetId) this.edit(position);
    else App.tips.toast('请先上阵主战侠客');
  }

  private showPositions(): void {
    this.posContentBox.show(LINEUP_POSITIONS, (item, position) => {
      item.setData(position, PetModule.ins.getPetByPos(position), (chosen) => this.choose(chosen));
      item.selected = position === this.operateView.editor.position;
    });
  }
}
