import { SHActionState } from '../core/SHActionState';
import { BattleType } from '../data/BattleType';
import { firstWithCooldown, partnersOf, TRY_AGAIN_MS, turnMs } from './partnerTurns';
import { SHHatredComp } from './SHHatredComp';
import type { SHUnit } from './SHUnit';

/** The AI of players' fighters. It also makes the companions of its side cast in turn. */
export class SHMainRoleHatredComp extends SHHatredComp {
  partnerIndex = 0;
  /** True while the companions cast in turn. */
  initPartner = false;
  /** ms between two turns. */
  partnerCD = Number.MAX_VALUE;

  override onEnable(): void {
    super.onEnable();
    this.partnerIndex = 0;
    this.initPartner = false;
  }

  override onDisable(): void {
    super.onDisable();
    this.timer.clear(this, this.partnerSing);
  }

  override onUpdate(): void {
    super.onUpdate();
    if (!this.initPartner && !this._isStop) this.startPartnerTurns();
  }

  /** The companions' turns start again after the pause. */
  override pause(): void {
    super.pause();
    this.initPartner = false;
    this.timer.clear(this, this.partnerSing);
  }

  /** Makes the next companion cast. */
  partnerSing(): void {
    if (this._isStop) return;
    const { owner, target } = this;
    const partners = partnersOf(owner);
    if (!owner.canActon() || !target || target.actionState === SHActionState.DODGE || partners.length === 0) {
      this.timer.once(TRY_AGAIN_MS, this, this.partnerSing);
      return;
    }
    const partner = partners[this.partnerIndex++ % partners.length] as SHUnit;
    this.timer.once(this.partnerCD, this, this.partnerSing);
    partner.skills.attack();
  }

  private startPartnerTurns(): void {
    const first = firstWithCooldown(this.owner);
    if (!first) return;
    const isDarkSingle = this.battleScene.type === BattleType.DARK_SINGLE.name;
    this.partnerCD = isDarkSingle ? first.cd : turnMs(this.owner, first.cd);
    this.timer.once(this.partnerCD, this, this.partnerSing);
    this.initPartner = true;
  }
}
