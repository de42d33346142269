import { openSelector } from '#ui/openSelector';
import { buyStamina } from './AttemptsLine';
import { CommonBuyWin } from './CommonBuyWin';

/** Buys one kind of stamina, given by its code. The table of ways to get things leads here from any window. */
export class VitalityBuyWin extends CommonBuyWin {
  static override openUI(code?: unknown): void {
    buyStamina(openSelector(code, 1));
  }
}
