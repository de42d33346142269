import { component } from '#engine/scene/ClassRegistry';
import { bind, fitView } from '#ui/layout/bind';
import type { DartsRow } from '../rows';
import { menuMask } from '../view/pieces';
import { cardProgress, cooldownText, hitRateText } from '../view/shown';
import { WeaponSheetWin } from './WeaponSheetWin';

const DartsUnLockDetailWinH = bind(WeaponSheetWin, { maskNode: menuMask() });

/** What a weapon of the handbook would give. It follows no later change. */
@component('DartsUnLockDetailWin')
export class DartsUnLockDetailWin extends DartsUnLockDetailWinH {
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
