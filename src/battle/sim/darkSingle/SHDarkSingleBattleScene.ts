import { SHBuffMgr } from '../buff/SHBuffMgr';
import { SHActionState } from '../core/SHActionState';
import { SHBattleContext } from '../core/SHBattleContext';
import { SHSceneTimer } from '../core/SHSceneTimer';
import type { BattleInitInfo } from '../data/BattleInitInfo';
import { BattleResult } from '../data/BattleResult';
import { SHBattleMoleType } from '../data/SHBattleMode';
import { UnitState } from '../data/UnitState';
import { SHBattleScene } from '../scene/SHBattleScene';
import type { ReportHandler } from '../scene/SHSceneBase';
import { DarkSingleMonsterFactoryComp } from './DarkSingleMonsterFactoryComp';

/** A run through the waves of several maps. It ends with the boss's death or the time, not with the hero's death. */
export class SHDarkSingleBattleScene extends SHBattleScene {
  /** Set by `initData`. */
  declare factory: DarkSingleMonsterFactoryComp;

  /** Starts with the first wave of the map. */
  override action(onReport: ReportHandler | null, speed = 1): void {
    super.action(onReport, speed);
    this.factory.resetIndex();
  }

  override checkEnd(): boolean {
    if (this.isEnd() || !this.factory.bossDie) return this.isEnd();
    this.end(BattleResult.ATTACK);
    return true;
  }

  /** Sets a new time limit, counted from now. */
  refreshTimeOut(seconds: number): void {
    this.timer.clear(this, this.end);
    this.timeout(seconds);
  }

  /** Called at the end of a map. Drops casts, as they would otherwise go on in the next map. */
  dropCasts(): void {
    for (const unit of this.unitMgr.attackUnits) {
      if (unit.actionState !== SHActionState.SING) continue;
      unit.skills.beBreak();
      unit.skills.clearBeBreak();
      unit.skills.clearPlaySkill();
      unit.changeActionState(SHActionState.IDLE);
    }
  }

  moveMainRole(x: number, y: number): void {
    this.mainRole?.pos(x, y);
  }

  castBuffToMainRole(buffId: string): void {
    const { mainRole } = this;
    if (mainRole) SHBuffMgr.addBuff(mainRole, mainRole, buffId, new SHBattleContext());
  }

  /** Revives the hero with full HP, any number of times. */
  revive(): void {
    const { mainRole } = this;
    if (!mainRole?.isDie()) return;
    mainRole.attrs.reviveFlag = false;
    // Counts as one death, however often it was noted, so that one revival ends it.
    mainRole.stateMap.set(UnitState.DEATH, 1);
    mainRole.attrs.revive(mainRole.attrs.hpMax);
    mainRole.active = true;
  }

  protected override buildSides(info: BattleInitInfo): void {
    this.timer.setFrameRate(SHSceneTimer.fast_frameRate);
    this.battleMode.set(SHBattleMoleType._1VN, true, false, this.config?.closePowerSuppression ?? false);
    this.builderFighter(info.attackerVo, true);
    this.factory = this.addComponent(DarkSingleMonsterFactoryComp);
  }
}
