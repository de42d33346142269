import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { SHActionState } from '../core/SHActionState';
import { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import { SHPassiveMgr } from '../passive/SHPassiveMgr';
import { SHPassivePhase } from '../passive/SHPassivePhase';
import { SHSkill } from './SHSkill';
import type { SectionArgs } from './SHSkillHits';

/** The big move: it takes all anger instead of MP, and comes whatever the unit is doing. */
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
    // Hits on the way to the target may have asked for it again: the anger pays for one.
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

  /** A single hit counts as the section after the last: it is not marked as the last one. */
  protected override get onlySection(): number {
    return 1;
  }

  /** Haste does not bring its hits forward. */
  protected override scheduleSection(playTime: number, args: SectionArgs): void {
    this.timer.soon(playTime, this, this.exceSingleEffect, args, this.owner);
  }
}
