import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { ClickInterval } from '#framework/time/ClickInterval';
import { RewardCell } from '#model/cell/RewardCell';
import { CultivationMaterialConfigLO } from '#tables/cultivation/CultivationMaterialConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, title, view } from '#ui/layout/pieces';
import { BonusGrid } from '../../view/cell/BonusGrid';
import { CultivationModule } from '../CultivationModule';
import { CultivationNetCmd } from '../CultivationNetCmd';
import { materialRecord } from '../cultivationLines';

const MartialArtsCultivateMaterialWinH = bind(CBaseWin, {
  titleTF: title('', { w: 320 }),
  materialCell: view(() => RewardCell),
  numTF: label('', { color: Look.jade }),
  descTF: label('', { wrap: true, color: Look.fadedInk }),
  attrPanel: view(() => BonusGrid, { h: 80 }),
  wearBtn: button('镶嵌', { main: true }),
});

/** One material of cultivation. Opened from a card's slot, it can be put there. */
@component('MartialArtsCultivateMaterialWin')
export class MartialArtsCultivateMaterialWin extends MartialArtsCultivateMaterialWinH {
  private wear: (() => void) | undefined;

  override onShow(): void {
    this.addClick(this.wearBtn, this.confirm);
    this.materialCell.allowClick(false);
  }

  override onRefresh(onlyId: number | null, materialId: number, slot: number | null): void {
    const material = CultivationMaterialConfigLO.get(materialId);
    const hasSlot = onlyId !== null && slot !== null;
    this.wear = hasSlot ? () => CultivationNetCmd.ins.cultivate(onlyId, { [slot]: materialId }) : undefined;
    this.titleTF.text = material?.name ?? '';
    this.descTF.text = material?.desc ?? '';
    this.materialCell.setData(materialRecord(materialId));
    this.numTF.text = `拥有:${CultivationModule.ins.material2Num(materialId)}`;
    this.wearBtn.visible = hasSlot;
    fitView(this.node);
    this.attrPanel.array = material?.attrs ?? [];
  }

  getWearBtn(): Button {
    return this.wearBtn;
  }

  @ClickInterval(500)
  private confirm(): void {
    this.wear?.();
    this.closeSelf();
  }
}
