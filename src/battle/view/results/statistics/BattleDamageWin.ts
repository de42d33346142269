import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonFramView } from '#ui/frames/CommonFramView';
import { TabData } from '#ui/frames/TabData';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import type { BattleReport } from '../../room/BattleReport';
import { BattleDamageStatData } from './BattleDamageStatData';
import { BattleDamageMaView, BattleDamagePetView } from './damageViews';

const BattleDamageWinH = bind(CBaseWin, { comView: view(() => CommonFramView, { h: 1040 }) }, { frame: 'none' });

/** Who has done what in a battle. */
@component('BattleDamageWin')
export class BattleDamageWin extends BattleDamageWinH {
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
