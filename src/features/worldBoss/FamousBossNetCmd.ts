import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { FamousBossModuleIdx as Idx } from '#net/protocol/FamousBossModuleIdx';
import { FamousBossFacade } from './FamousBossFacade';
import { FamousBossModule } from './FamousBossModule';
import { FamousBossMsg } from './FamousBossMsg';
import type { FamousBossEnterVo, ScoreRecord } from './records';

/** The views hear of new ranks at most this often, as any player's hit changes them. */
const RANKS_MS = 2000;

@SingletonM
export class FamousBossNetCmd extends FamousBossFacade {
  declare static readonly ins: FamousBossNetCmd;
  private isTellingRanks = false;

  info(): void {
    this.netInfo((info) => FamousBossModule.ins.setInfo(info));
  }

  /** Nothing after a refusal. */
  async enter(): Promise<FamousBossEnterVo | undefined> {
    const enterVo = (await this.netEnter.ask())?.content;
    if (enterVo) FamousBossModule.ins.setEnterVo(enterVo);
    return enterVo;
  }

  /** False: it was not sent. The server lets the player into the battle by a push. */
  attackBoss(onRefused: () => void): boolean {
    const onDone = ({ attackBossCd }: { attackBossCd: number }) => {
      // Until the push has come another request would cost another challenge.
      this.attackLock.awaitPush();
      FamousBossModule.ins.onAttackBoss(attackBossCd);
    };
    return this.netAttackBoss(onDone, onRefused);
  }

  /** The push has come. */
  onBattle(): void {
    this.attackLock.release();
  }

  attackPvp(target: Id): void {
    this.netAttackPvp(target, ({ battleInitInfo }) => FamousBossModule.ins.onAttackPvp(battleInitInfo));
  }

  revive(): void {
    this.netRevive(() => FamousBossModule.ins.onRevive());
  }

  @PushNetCmd(Idx.PUSH_HISTORY)
  pushPushHistory(record: ScoreRecord): void {
    FamousBossModule.ins.onScore(record);
  }

  @PushNetCmd(Idx.PUSH_RANK_CHANGE)
  pushPushRankChange(): void {
    const { ins } = FamousBossNetCmd;
    if (ins.isTellingRanks) return;
    ins.isTellingRanks = true;
    App.timer.once(RANKS_MS, ins, ins.tellRanks);
  }

  /** Nothing follows from this push: the event ends by its dates. */
  @PushNetCmd(Idx.PUSH_END)
  pushPushEnd(): void {}

  private tellRanks(): void {
    this.isTellingRanks = false;
    FamousBossModule.ins.updateModel(FamousBossMsg.OnFamousBossRankChange);
  }
}
