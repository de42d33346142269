import { FlyRewardTag } from '#model/fly/flyTypes';
import { HangBattleMgr } from '../../modes/hang/HangBattleMgr';
import { HangNetCmd } from '../../modes/hang/HangNetCmd';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { DropWin } from '../drops/DropWin';
import { RoundDeathState } from '../states/RoundDeathState';

const FALL_RATE = 0.5;

/** A monster falls slowly, and its rewards are thrown from there. */
export class CHDeathState extends RoundDeathState {
  override active(): void {
    void this.collect();
    this.actor.attrs?.bloodComp.setVisible(false);
    this.actor.spine?.setSpeedRate(FALL_RATE);
    super.active();
  }

  protected override fallTime(): number {
    return this.room.active ? super.fallTime() / FALL_RATE : 0;
  }

  protected override fade(): void {
    if (!this.actor.isAttacker) super.fade();
  }

  private async collect(): Promise<void> {
    const { room } = this;
    const { x, y, type } = this.actor;
    const rewards = await HangNetCmd.ins.killIdleMonster(type === BattleUnitType.MONSTER_BOSS);
    for (const reward of rewards) reward.meta = FlyRewardTag.__HANG_UP_FLY_REWARD_TAG;
    HangBattleMgr.ins.countKill(rewards);
    DropWin.openUI(room, { x, y }, rewards);
  }
}
