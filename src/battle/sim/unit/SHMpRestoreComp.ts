import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { SHBattleContext } from '../core/SHBattleContext';
import { BattleReportType } from '../data/BattleReportType';
import { SHUnitComp } from './SHUnitComp';

const MIN_WAIT_MS = 1000;

/** Gives players and monsters some MP at intervals. */
export class SHMpRestoreComp extends SHUnitComp {
  init(): void {
    this.buildTimerTask();
  }

  buildTimerTask(): void {
    const { attrs } = this.owner;
    const speed = 1 - attrs.getAttr('MP_RESTORE_SPEED') - attrs.getAttr('HASTE');
    const wait = Math.max(MIN_WAIT_MS, BattleConfigValueLO.MP_RESTORE_TIME * speed || 0);
    this.owner.timerOnce(wait, this, this.updateMpRestore);
  }

  updateMpRestore(): void {
    const { owner, battleScene } = this;
    const amount = owner.attrs.getAttr('MP_RESTORE') + (BattleConfigValueLO.MP_DEFAULT_RESTORE || 0);
    if (owner.isDie() || !(amount > 0)) {
      this.buildTimerTask();
      return;
    }
    const gain = owner.formula.ENERGY_REGEN(amount);
    const attrChange = owner.attrs.modify(owner, 'MP', gain, new SHBattleContext(), []) ?? undefined;
    this.buildTimerTask();
    battleScene.addReport({
      owner: owner.id,
      type: BattleReportType.ADD_ATTRS,
      time: battleScene.execTime,
      initEffectId: null,
      attrChange,
    });
  }
}
