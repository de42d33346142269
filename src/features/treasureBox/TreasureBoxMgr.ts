import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { TreasureBoxConfigLO } from '#tables/treasureBox/TreasureBoxConfigLO';
import { TreasureBoxValueConfigLO } from '#tables/treasureBox/TreasureBoxValueConfigLO';
import { NoRemindConfirmWin } from '#ui/windows/NoRemindConfirmWin';
import { NoRemindType } from '#ui/windows/NoRemindType';
import { TreasureBoxModule } from './TreasureBoxModule';
import { TreasureBoxNetCmd } from './TreasureBoxNetCmd';

@SingletonM
export class TreasureBoxMgr {
  declare static readonly ins: TreasureBoxMgr;

  /** How many boxes of each kind are among the rewards. */
  static getBoxIdsByReward(records: readonly RewardRecord[]): Map<number, number> {
    const amounts = new Map<number, number>();
    for (const { type, code, amount } of records) {
      if (`${type}` !== RewardType.TREASURE_BOX.name || !TreasureBoxConfigLO.get(code)) continue;
      amounts.set(Number(code), (amounts.get(Number(code)) ?? 0) + amount);
    }
    return amounts;
  }

  /** Turns score into the next box; with much score, after a question, into all that it pays for. */
  exchangeBox(): void {
    const { boxScore, canExchange } = TreasureBoxModule.ins;
    if (!canExchange) {
      App.tips.toast('积分不足');
    } else if (boxScore > (TreasureBoxValueConfigLO.ONE_KEY_SCORE ?? Number.POSITIVE_INFINITY)) {
      NoRemindConfirmWin.openUIView(NoRemindType.TREASURE_BOX, '是否一次性领取当前全部奖励宝箱？', () =>
        TreasureBoxNetCmd.ins.oneKeyExchangeBox(),
      );
    } else {
      TreasureBoxNetCmd.ins.exchangeBox();
    }
  }
}
