import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { Selection } from '#model/selection/Selection';
import { EquipLevelConfigLO } from '#tables/gear/EquipLevelConfigLO';
import { EquipModule } from '../EquipModule';
import { EquipMsg } from '../EquipMsg';
import type { EquipVoData } from '../EquipVoData';
import { EquipDecomposeSettingMgr } from './EquipDecomposeSettingMgr';
import { EquipDecomposeViewH } from './EquipDecomposeView.h';

/** The player picks unworn pieces and decomposes them in one request. */
@component('EquipDecomposeView')
export class EquipDecomposeView extends EquipDecomposeViewH {
  private readonly selection = new Selection();

  override onInit(): void {
    this.itemList.renderHandler = (item, index) => {
      const piece = this.itemList.getItem(index);
      item.setData(piece, this.selection.has(piece.id));
    };
    this.itemList.selectHandler = (index) => this.toggle(this.itemList.getItem(index));
  }

  /** The idle battle goes on dropping and decomposing meanwhile. */
  override regView(): void {
    this.regViewFun(
      EquipModule.ins,
      [EquipMsg.EQUIP_CHANGE, EquipMsg.DECOMPOSE_EQUIP_CHANGE, EquipMsg.EQUIP_RECONNECT],
      this.showPieces,
    );
    this.regViewFun(EquipDecomposeSettingMgr.ins, EquipDecomposeSettingMgr.DECOMPOSE_SETTING_SAVE, this.changeQuality);
  }

  override onShow(): void {
    this.addClick(this.selectBar.oneKeyBtn, this.pressOneKey);
    this.addClick(this.decomposeBtn, this.decompose);
    this.showPieces();
  }

  override onHide(): void {
    this.selection.clear();
  }

  private get selected(): EquipVoData[] {
    return this.selection.among(EquipModule.ins.newEquips);
  }

  private showPieces(): void {
    const { selected } = this;
    if (selected.length === 0) this.selection.clear();
    // The model's own list is sorted: when it has no better piece to offer, it offers the last of this list.
    this.itemList.array = [...EquipModule.ins.newEquips.sort((a, b) => a.quality - b.quality || a.equipLv - b.equipLv)];
    const rewards = selected.flatMap(({ equipLv }) => EquipLevelConfigLO.get(equipLv)?.decomposeReward?.list ?? []);
    this.rewardBox.array = RewardModel.ins.mergeReward(rewards);
    this.hintTF.visible = selected.length === 0;
    this.selectBar.show(EquipDecomposeSettingMgr.ins, this.selection);
  }

  private toggle(piece: EquipVoData | undefined): void {
    if (!piece || piece.isEmpty()) return;
    this.selection.toggle(piece.id);
    this.showPieces();
  }

  private pressOneKey(): void {
    this.selection.pressOneKey(EquipModule.ins.newEquips, EquipDecomposeSettingMgr.ins.getSettingInfo());
    this.showPieces();
  }

  private changeQuality(): void {
    this.selection.changeQuality(EquipModule.ins.newEquips, EquipDecomposeSettingMgr.ins.getSettingInfo());
    this.showPieces();
  }

  private async decompose(): Promise<void> {
    const ids = this.selected.map(({ id }) => id);
    if (ids.length === 0) {
      App.tips.toast('请选择要分解的装备');
      return;
    }
    await EquipModule.ins.backPackDecompose(ids, RewardWriteMode.POP);
    this.closeSelf();
  }
}
