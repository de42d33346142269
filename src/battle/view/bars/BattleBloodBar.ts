import { component } from '#engine/scene/ClassRegistry';
import { STween } from '#framework/core/STween';
import type { BattleUnitData } from '../actors/BattleUnitData';
import { BattleBloodBarH } from './BattleBloodBar.h';
import { type BattleProgressBar, shareOf } from './BattleProgressBar';

const LEAD_MS = 150;
const TRAIL_MS = 800;

/** The life and the shield of a unit. */
@component('BattleBloodBar')
export class BattleBloodBar extends BattleBloodBarH {
  private data: BattleUnitData | null = null;
  private shownRate = Number.NaN;

  resetBlood(data: BattleUnitData): void {
    this.data = data;
    this.shownRate = Number.NaN;
    this.upBar.skin = data.isTeam ? 'battle_bar_friend' : 'battle_bar_enemy';
    this.upDateHp(false);
    this.updateShield();
  }

  upDateHp(animate = true): void {
    if (!this.data) return;
    const rate = shareOf(this.data.currentHP, this.data.totalHp);
    if (rate === this.shownRate) return;
    this.shownRate = rate;
    moveBar(this.upBar, rate, animate ? LEAD_MS : 0);
    moveBar(this.diBar, rate, animate ? TRAIL_MS : 0);
  }

  updateShield(): void {
    if (this.data) this.shieldBar.rate = shareOf(this.data.shield, this.data.totalShield);
  }
}

function moveBar(bar: BattleProgressBar, rate: number, ms: number): void {
  STween.clearAll(bar);
  if (ms > 0) STween.to(bar, { rate }, ms);
  else bar.rate = rate;
}
