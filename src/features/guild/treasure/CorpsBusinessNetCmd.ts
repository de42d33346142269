import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { CorpsBusinessModuleIdx as Idx } from '#net/protocol/CorpsBusinessModuleIdx';
import { CorpsModule } from '../CorpsModule';
import { CorpsNoticeMgr } from '../notice/CorpsNoticeMgr';
import { CorpsBusinessFacade } from './CorpsBusinessFacade';
import { CorpsBusinessModule } from './CorpsBusinessModule';
import type { AssistRequest, GatherNotice, TreasureWindow } from './records';

/** The request for help has been answered, or is gone. */
const ASSIST_IS_OVER = -43001;

const model = () => CorpsBusinessModule.ins;

/** What members do for each other: they haggle, help, and call to gather. */
@SingletonM
export class CorpsBusinessNetCmd extends CorpsBusinessFacade {
  declare static readonly ins: CorpsBusinessNetCmd;

  /** With `onDone` a tap waits for the answer. Nothing is asked while the guild hasn't earned a treasure. */
  getCorpsTreasureInfo(onDone?: () => void): void {
    if (!model().checkTreasureInfo()) return;
    const send = onDone ? this.netViewCorpsTreasure : this.netGetCorpsTreasureInfo;
    send((treasure) => {
      model().treasureInit(treasure);
      onDone?.();
    });
  }

  bargainPrice(): void {
    if (this.isOver()) return;
    const { id, name } = PlayerModule.ins;
    this.netBargainPrice((amount) => model().updateTreasure(amount, id, name));
  }

  buyTreasure(price: number): void {
    if (this.isOver()) return;
    this.netBuyTreasure(price, (bought) => {
      RewardModel.ins.writeIn(bought, RewardWriteMode.TIPS);
      model().updateTreasurePurchase();
    });
  }

  getModuleInfo(): void {
    this.netGetModuleInfo(({ assistTimes }) => model().assists.updateAssistAmount(assistTimes ?? 0));
  }

  getReqAssistList(): void {
    if (CorpsModule.ins.hasCrops) this.netGetReqAssistList((requests) => model().assists.updateReqAssistList(requests));
  }

  reqAssist(): void {
    if (CorpsModule.ins.hasCrops) this.netReqAssist(() => this.getReqAssistList());
    else App.tips.toast('请先加入帮派');
  }

  assistOther(playerId: Id): void {
    if (model().assists.isAssistLimit) {
      App.tips.toast('已达日协助次数');
      return;
    }
    this.netAssistOther(
      playerId,
      (rewards) => {
        RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
        model().assists.updateAssistOther(playerId);
      },
      (code) => {
        if (code === ASSIST_IS_OVER) this.getReqAssistList();
      },
    );
  }

  corpsNotice(type: string): void {
    this.netCorpsNotice(type, () => CorpsNoticeMgr.ins.updateCorpsNotice(type, TimerMgr.time));
  }

  @PushNetCmd(Idx.PUSH_OTHER_ASSIST_INFO)
  pushPushOtherAssistInfo(request: AssistRequest | null): void {
    if (request) model().assists.updateOtherAssistInfo(request);
  }

  @PushNetCmd(Idx.PUSH_OTHER_BARGAIN)
  pushPushOtherBargain(content: { bargain: number; playerId: Id; name: string } | null): void {
    if (content) model().updateTreasure(content.bargain, content.playerId, content.name);
  }

  @PushNetCmd(Idx.PUSH_TREASURE_START)
  pushPushTreasureStart(window: TreasureWindow | null): void {
    if (!window) return;
    model().treasureStart(window);
    if (model().isOpenTresaure()) CorpsBusinessNetCmd.ins.getCorpsTreasureInfo();
  }

  @PushNetCmd(Idx.PUSH_NOTICE)
  pushPushCorpsNotice(notice: GatherNotice | null): void {
    if (notice) CorpsNoticeMgr.ins.pushPushCorpsNotice(notice);
  }

  private isOver(): boolean {
    const isOver = !model().isOpenTresaure();
    if (isOver) {
      App.tips.toast('珍宝阁已结束');
      model().tell();
    }
    return isOver;
  }
}
