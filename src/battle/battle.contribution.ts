import { App } from '#framework/App';
import './net/BattleNetCmd';
import { simLog } from './sim/core/simLog';
import { SHCastBuffEffect } from './sim/effect/kinds/SHCastBuffEffect';

export function register(): void {
  // Each mistake is shown once, as every wave of monsters builds its skills again.
  SHCastBuffEffect.alert = (text) => {
    SHCastBuffEffect.alert = simLog.error;
    App.tips.alert(text);
  };
}
