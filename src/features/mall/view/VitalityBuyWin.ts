import { openSelector } from '#ui/openSelector';
import { buyStamina } from './AttemptsLine';
import { CommonBuyWin } from './CommonBuyWin';

/** The purchase of one kind of stamina, by its code: as a way to it, a table can lead there from any window. */
export class VitalityBuyWin extends CommonBuyWin {
  static override openUI(code?: unknown): void {
    buyStamina(openSelector(code, 1));
  }
}
