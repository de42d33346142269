import { SHComponent } from '../core/SHComponent';
import { onSimReset } from '../core/simReset';
import type { UpdateMainRoleRecord } from '../data/BattleRecords';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { SHFighter } from '../unit/SHFighter';
import type { SHUnitInitData } from '../unit/SHUnitInitData';
import type { SHBattleScene } from './SHBattleScene';
import { updateReport } from './updateReport';

/** Adds the hero's companion to the idle battle. */
export class SHPartnerCreateComp extends SHComponent<SHBattleScene> {
  /** Returns nothing if the player has no companion. */
  static getPartnerData: (() => SHUnitInitData | null | undefined) | null = null;
  static {
    onSimReset(() => {
      SHPartnerCreateComp.getPartnerData = null;
    });
  }

  createPartner(): void {
    const build = SHPartnerCreateComp.getPartnerData?.();
    if (!build) return;
    const fighter = new SHFighter();
    fighter.playerUnit = this.owner.mainRole;
    const unit = this.owner.unitMgr.createUnit(build, true, undefined, fighter);
    unit.data.initPoint.setTo(0, SHBattleConfig.Y);
    unit.pos(0, SHBattleConfig.Y);
  }

  updateInfo(): void {
    const build = SHPartnerCreateComp.getPartnerData?.();
    if (!build) return;
    const unit = this.owner.unitMgr.partner;
    if (unit) {
      unit.data.init(build);
      unit.attrs.begin();
      unit.skills.resetData();
    } else this.createPartner();
    this.owner.addReport(this.getUpdateReport());
  }

  getUpdateReport(): UpdateMainRoleRecord {
    return updateReport(this.owner, this.owner.unitMgr.partner);
  }
}
