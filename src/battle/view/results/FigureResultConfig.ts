import { App } from '#framework/App';
import { CommonResultConfig } from './CommonResultConfig';
import { FigureResultWin } from './view/FigureResultWin';

export interface FigureLine {
  text: string;
  color?: string;
  /** The one that counts: large and golden. */
  isMain?: boolean;
}

export interface Figures {
  lines: readonly FigureLine[];
  /** A seal beside the main line. */
  isRecord?: boolean;
  stars?: number;
  /** What the attacker and the defender get, under their heads. */
  sides?: readonly [attacker: string, defender: string];
}

/**
 * For battles that are fought for a number: damage, stars, points. It stands over the rewards. Where only the damage
 * counts `isWin` is always true: a boss who outlives the attack hasn't beaten anybody.
 */
export abstract class FigureResultConfig extends CommonResultConfig {
  /** Asked anew at each `redraw()`. */
  abstract figures(): Figures;

  /** What the attacker has done by the client's own count. */
  protected get ownDamage(): number {
    const units = this.reprot?.attackRecorder?.unitUploadVos ?? [];
    return units.reduce((sum, { damage }) => sum + damage, 0);
  }

  /** For what comes while the result is open. */
  redraw(): void {
    (App.gui.getUI(FigureResultWin) as FigureResultWin | null)?.redraw(this);
  }

  protected override openResult(): void {
    FigureResultWin.openUI(this);
  }
}

/** The verdict of a fight for a number. One that the server hasn't confirmed has none. */
export function numberOf(verdict: unknown): number {
  return Number(verdict) || 0;
}
