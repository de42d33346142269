import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CutAKnifeModuleIdx as Idx } from '#net/protocol/CutAKnifeModuleIdx';
import type { BargainCard } from './bargainRules';
import { CutAKnifeFacade } from './CutAKnifeFacade';
import { CutAKnifeModule } from './CutAKnifeModule';
import type { CutPush, CutResult } from './records';

/** What the owner of a bargain and its helpers do. */
@SingletonM
export class CutAKnifeNetCmd extends CutAKnifeFacade {
  declare static readonly ins: CutAKnifeNetCmd;

  /** Whether a help is under way. Its reply may bring a title, which changes the fight power before the cut is seen. */
  get isHelping(): boolean {
    return this.helpLock.isLocked;
  }

  /** Has the server post the player's card. */
  sendChat(activityId: Id, channelId: number): void {
    const waitMs = CutAKnifeModule.ins.netxTime - TimerMgr.time;
    if (waitMs > 0) {
      App.tips.toast(`请等待${Math.floor(waitMs / 1000)}秒后再发送`);
      return;
    }
    this.netSendChat(activityId, channelId, () => {
      App.tips.toast('发送成功');
      CutAKnifeModule.ins.updateNextTime();
    });
  }

  /** `onCut` runs only for a help that counted; of any other the player has been told. */
  helpCut(card: BargainCard, onCut: (result: CutResult) => void): void {
    const refusal = CutAKnifeModule.ins.refusalOf(card);
    if (refusal) {
      App.tips.toast(refusal);
      return;
    }
    const learn = (code: number) => CutAKnifeModule.ins.helpCutHandler(card, code);
    const onHelped = (result: CutResult) => {
      learn(0);
      onCut(result);
    };
    this.netHelpCut(card.id, onHelped, learn);
  }

  /** Buys the gift at its present price. */
  bugGoods(activityId: Id): void {
    this.netBugGoods(activityId, ({ rewards }) => CutAKnifeModule.ins.buyGoodsHandler(activityId, rewards));
  }

  @PushNetCmd(Idx.PUSH_FINISH_CUT)
  pushPushFinishCut(push: CutPush): void {
    CutAKnifeModule.ins.pushUpdateSendPlayer(push);
  }
}
