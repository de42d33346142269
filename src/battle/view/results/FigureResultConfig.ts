import { App } from '#framework/App';
import { CommonResultConfig } from './CommonResultConfig';
import { FigureResultWin } from './view/FigureResultWin';

export interface FigureLine {
  text: string;
  color?: string;
  /** True for the main figure, which is large and golden. */
  isMain?: boolean;
}

export interface Figures {
  lines: readonly FigureLine[];
  /** True shows a seal for a new record beside the main figure. */
  isRecord?: boolean;
  stars?: number;
  /** The texts below the heads of attacker and defender. */
  sides?: readonly [attacker: string, defender: string];
}

/**
 * For battles about a number, such as damage, stars or points, which is shown above the rewards. If only the damage
 * counts, `isWin` is always true, as a boss who survives the attack hasn't won.
 */
export abstract class FigureResultConfig extends CommonResultConfig {
  /** Called again by each `redraw()`. */
  abstract figures(): Figures;

  /** The attacker's damage as counted by the client. */
  protected get ownDamage(): number {
    const units = this.reprot?.attackRecorder?.unitUploadVos ?? [];
    return units.reduce((sum, { damage }) => sum + damage, 0);
  }

  /** Called when new data come while the result is open. */
  redraw(): void {
    (App.gui.getUI(FigureResultWin) as FigureResultWin | null)?.redraw(this);
  }

  protected override openResult(): void {
    FigureResultWin.openUI(this);
  }
}

/** The number in the server's result. 0 if the server hasn't confirmed it. */
export function numberOf(verdict: unknown): number {
  return Number(verdict) || 0;
}
