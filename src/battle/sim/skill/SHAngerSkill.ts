import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { SHActionState } from '../core/SHActionState';
import { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import { SHPassiveMgr } from '../passive/SHPassiveMgr';
import { SHPassivePhase } from '../passive/SHPassivePhase';
import { SHSkill } from './SHSkill';
import type { SectionArgs } from './SHSkillHits';

/** The anger skill. It costs all anger instead of MP, and can interrupt whatever the unit is doing. */
export class SHAngerSkill extends SHSkill {
  override sing(): boolean {
    const { owner, battleScene } = this;
    if (!owner.active) return false;
    if (!this.selectAgain()) {
      owner.skills.clearPlaySkill();
      return false;
    }
    owner.changeActionState(SHActionState.SING);
    owner.moves.stop();
    SHPassiveMgr.execPassive(owner, owner, owner, new SHBattleContext(), SHPassivePhase.SING);
    owner.attrs.changeVal('ANGER', -owner.attrs.anger);
    // Hits during the dash may have requested the skill again, but the anger is only enough for one.
    owner.skills.releaseAngerSkill = null;
    owner.attrs.nextObtainAngerTime = this.execTime + 1000 * BattleConfigValueLO.ANGER_CD;
    if (this.lo.suspendTarget) {
      for (const unit of this._curSelectUnits) unit.flagHitCooldownActive(owner, this.skillCfg.afterTime, true);
    }
    battleScene.event(SHEventType.SING, owner, this);
    this.startCd();
    this.reportSing();
    owner.timerOnce(this.skillCfg.singTime, this, this.release, [0], false);
    return true;
  }

  override release(cost: number): boolean {
    const { owner } = this;
    if (!owner.active) return false;
    if (owner.actionState === SHActionState.SING) owner.changeActionState(SHActionState.RELEASE);
    this.addReport(this.getReleaseReport(this._curSelectUnits));
    this.effect(cost);
    return true;
  }

  /** A single hit has the index after the last section, so it isn't marked as the last one. */
  protected override get onlySection(): number {
    return 1;
  }

  /** Schedules the hits without regard to haste. */
  protected override scheduleSection(playTime: number, args: SectionArgs): void {
    this.timer.soon(playTime, this, this.exceSingleEffect, args, this.owner);
  }
}
