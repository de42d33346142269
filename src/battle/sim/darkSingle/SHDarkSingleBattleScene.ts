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

/** A run through the waves of one map after the other. Only the boss's death or the time ends it, never the hero's. */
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

  /** From now, in place of the limit so far. */
  refreshTimeOut(seconds: number): void {
    this.timer.clear(this, this.end);
    this.timeout(seconds);
  }

  /** A map is over: what was begun on it is not released on the next one. */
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

  /** With all his life, as often as he is granted it. */
  revive(): void {
    const { mainRole } = this;
    if (!mainRole?.isDie()) return;
    mainRole.attrs.reviveFlag = false;
    // However he died, and however often that was noted.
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
