import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { CorpsSceretModuleIdx as Idx } from '#net/protocol/CorpsSceretModuleIdx';
import { CorpsSceretFacade } from './CorpsSceretFacade';
import { CorpsSceretModule } from './CorpsSceretModule';
import type { SecretHealth } from './records';

const model = () => CorpsSceretModule.ins;

/** What the player and the others do to the guild's secret boss. */
@SingletonM
export class CorpsSceretNetCmd extends CorpsSceretFacade {
  declare static readonly ins: CorpsSceretNetCmd;

  getInfo(): void {
    this.netGetInfo((info) => model().sendGetSecretInfo(info));
  }

  attack(): void {
    this.netAttack((content) => {
      if (content) model().sendAttackSecretBoss(content.battleInitInfo);
      else App.log.warn('找不到房间信息，无法战斗');
    });
  }

  openSceret(): void {
    this.netOpenSceret(({ corpsSceretInfo }) => model().sendGetSecretInfo(corpsSceretInfo));
  }

  drawSegReward(boxId: number): void {
    this.netDrawSegReward(boxId, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      model().sendDrawSecretReward(boxId);
    });
  }

  buyAttackTimes(times: number): void {
    this.netBuyAttackTimes(times, () => {
      model().sendBuyAttackPoint(times);
      App.tips.toast(`挑战次数+${times}`);
    });
  }

  getRankList(onDone: () => void): void {
    this.netGetRankList((rankItems) => {
      model().pushBossHp({ rankItems });
      onDone();
    });
  }

  /** A life that is left out is 0, and a list that is left out is empty. */
  @PushNetCmd(Idx.PUSH_BOSS_HP)
  pushPushBossHp(health: SecretHealth | null): void {
    if (health) model().pushBossHp({ currentHp: 0, rankItems: null, ...health });
  }

  /** The push doesn't say what has woken. */
  @PushNetCmd(Idx.PUSH_OPEN_SCERET)
  pushPushOpen(): void {
    CorpsSceretModule.ins.load();
  }
}
