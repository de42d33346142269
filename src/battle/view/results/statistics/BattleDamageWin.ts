import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { LayerType } from '#ui/layers/LayerType';
import type { BattleReport } from '../../room/BattleReport';
import { BattleDamageStatData } from './BattleDamageStatData';
import { BattleDamageMaView, BattleDamagePetView } from './damageViews';

/** The statistics of a battle: who did how much. */
@component('BattleDamageWin')
export class BattleDamageWin extends tabbedWindow(1040) {
  static override openUI(report: BattleReport | null | undefined): void {
    if (report) BattleDamageWin.openOn(LayerType.BATTLE_UP, report);
  }

  override onRefresh(report: BattleReport): void {
    const sides = [true, false].map((isSelf) => BattleDamageStatData.creatVo(report, isSelf));
    this.comView.setData([
      new TabData(UiId.BATTLE_DAMAGE_MARTIAL_ARTS, BattleDamageMaView, sides),
      new TabData(UiId.BATTLE_DAMAGE_PET, BattleDamagePetView, sides),
    ]);
  }
}
