import { SHActionState } from '../core/SHActionState';
import { firstWithCooldown, TRY_AGAIN_MS, turnMs } from './partnerTurns';
import { SHHatredComp } from './SHHatredComp';
import type { SHUnit } from './SHUnit';

const NO_PARTNER_MS = 2000;

/** The AI of a main role that fights waves before a duel. One companion casts beside it. */
export class SHMainRole1vNHatredComp extends SHHatredComp {
  initPartner = false;
  /** ms between two casts of the companion. */
  partnerCD = Number.MAX_VALUE;
  canActonUnit: SHUnit | null = null;

  override onEnable(): void {
    super.onEnable();
    if (!this._isStop) this.startPartnerTurns();
  }

  override onDisable(): void {
    super.onDisable();
    this.endPartnerTurns();
  }

  override pause(): void {
    super.pause();
    this.endPartnerTurns();
  }

  override resume(): void {
    super.resume();
    this.startPartnerTurns();
  }

  partnerSing(): void {
    if (this._isStop) return;
    const { owner, target, canActonUnit } = this;
    let next = this.partnerCD;
    if (!owner.canActon() || !target || target.actionState === SHActionState.DODGE) next = TRY_AGAIN_MS;
    else if (canActonUnit) canActonUnit.skills.attack();
    else next = NO_PARTNER_MS;
    this.timer.once(next, this, this.partnerSing);
  }

  private startPartnerTurns(): void {
    if (this.initPartner) return;
    this.initPartner = true;
    const first = firstWithCooldown(this.owner);
    this.canActonUnit = first?.partner ?? null;
    if (!first) return;
    this.partnerCD = turnMs(this.owner, first.cd);
    this.timer.once(this.partnerCD, this, this.partnerSing);
  }

  private endPartnerTurns(): void {
    this.initPartner = false;
    this.timer.clear(this, this.partnerSing);
  }
}
