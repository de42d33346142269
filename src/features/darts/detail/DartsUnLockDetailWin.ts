import { component } from '#engine/scene/ClassRegistry';
import { fitView } from '#ui/layout/bind';
import type { DartsRow } from '../rows';
import { cardProgress, cooldownText, hitRateText } from '../view/shown';
import { WeaponSheetWin } from './WeaponSheetWin';

/** What a weapon of the handbook would give. It follows no later change. */
@component('DartsUnLockDetailWin')
export class DartsUnLockDetailWin extends WeaponSheetWin {
  override onRefresh(row: DartsRow): void {
    const { cooldownSeconds } = this.showWeapon(row);
    this.levelTF.text = `等级：LV.${this.weapon?.level ?? 0}`;
    this.expBar.show(cardProgress(row));
    this.timeTF.text = cooldownText(cooldownSeconds);
    this.hitTF.text = hitRateText(row);
    this.skillBtn.visible = false;
    fitView(this.node);
  }
}
