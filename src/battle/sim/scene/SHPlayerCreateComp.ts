import { hostConsole } from '#framework/core/hostConsole';
import { SHBuffMgr } from '../buff/SHBuffMgr';
import { SHBattleContext } from '../core/SHBattleContext';
import { SHComponent } from '../core/SHComponent';
import { onSimReset } from '../core/simReset';
import { BattleConst } from '../data/BattleConst';
import type { UpdateMainRoleRecord } from '../data/BattleRecords';
import { SHBattleConfig } from '../data/SHBattleConfig';
import type { SHUnitInitData } from '../unit/SHUnitInitData';
import type { SHBattleScene } from './SHBattleScene';
import { updateReport } from './updateReport';

/** Adds the player's hero to the idle battle. */
export class SHPlayerCreateComp extends SHComponent<SHBattleScene> {
  /** Returns the hero's data. Set by the idle battle. */
  static getPlayerData: (() => SHUnitInitData) | null = null;
  static {
    onSimReset(() => {
      SHPlayerCreateComp.getPlayerData = null;
    });
  }

  createPlayer(): void {
    const build = SHPlayerCreateComp.getPlayerData?.();
    if (!build) return;
    const unit = this.owner.unitMgr.createUnit(build, true);
    unit.data.initPoint.setTo(0, SHBattleConfig.Y);
    unit.pos(0, SHBattleConfig.Y);
    this.log();
  }

  /** Applies a changed lineup or changed attributes. */
  updateInfo(): void {
    const unit = this.owner.mainRole;
    const build = SHPlayerCreateComp.getPlayerData?.();
    if (!unit || !build) return;
    // The buffs are removed first, as their end would otherwise subtract their bonus from the new attributes.
    for (const buff of [...unit.buffs.buffStateMap.values()]) {
      SHBuffMgr.removeBuff(unit, buff, new SHBattleContext(), unit);
    }
    unit.data.init(build);
    unit.attrs.begin();
    unit.skills.resetData();
    this.owner.addReport(this.getUpdateReport());
    this.log();
  }

  getUpdateReport(): UpdateMainRoleRecord {
    return updateReport(this.owner, this.owner.mainRole);
  }

  private log(): void {
    if (BattleConst.LOG) hostConsole.log('【挂机属性】主角-->', JSON.stringify(this.owner.mainRole?.data.attr));
  }
}
