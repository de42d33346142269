import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { MissionModuleIdx } from '#net/protocol/MissionModuleIdx';
import { MissionTaskConfigLO } from '#tables/tasks/MissionTaskConfigLO';
import { MissionTaskInfoConfigLO } from '#tables/tasks/MissionTaskInfoConfigLO';
import { MissionTaskValueConfigLO } from '#tables/tasks/MissionTaskValueConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import { WindowUtil } from '#ui/layers/WindowUtil';
import { PlotScene } from '../../guides/plot/PlotScene';
import { MissionMsg } from './MissionMsg';
import { MissionNetCmd } from './MissionNetCmd';
import { MissionTaskModule, type MissionTaskRow } from './MissionTaskModule';
import type { MissionDraw, MissionInfo } from './records';
import { tellAfterBattles } from './tellAfterBattles';
import { MissionWin } from './view/MissionWin';

declare module '#framework/modules/Modules' {
  interface Modules {
    MissionModule: MissionModule;
  }
}

type Story = 'openStoryId' | 'repeatStoryId' | 'failStoryId';

const AUTO_POP_KEY = 'TARGET_SYSTEM_AUTO_POP';

/** Timed missions, each with several tasks. One runs at a time. The client starts the next and stops an expired one. */
@MVCRegister('MissionModule')
export class MissionModule extends BaseModule {
  declare static readonly ins: MissionModule;
  static override readonly moduleId = MissionModuleIdx.MODULE;

  info: MissionInfo | undefined;
  /** Created with the first mission that runs. */
  task: MissionTaskModule | undefined;
  private readonly deadline = new Deadline();

  get endTime(): number {
    return this.info?.endTime ?? -1;
  }

  get missionTaskId(): number {
    return this.info?.missionTaskId ?? -1;
  }

  override onInit(info?: MissionInfo): void {
    void this.onGetInfo(info);
  }

  override onEnterGame(): void {
    this.checkAutoPop();
  }

  checkOpen(): boolean {
    return !!this.info?.taskVoList && this.endTime >= TimerMgr.time;
  }

  getTasks(missionTaskId: number): readonly MissionTaskRow[] {
    return MissionTaskConfigLO.getMulti(['infoId'], [missionTaskId]);
  }

  /**
   * `replyTo` is the request whose reply brought the info. The reply to a stop may lead to a start, and the reply to a
   * start to nothing: if the server's clock differs, the client would flood it with requests.
   */
  async onGetInfo(info: MissionInfo | null | undefined, isReplay = false, replyTo?: 'start' | 'stop'): Promise<void> {
    this.info = info ?? undefined;
    this.deadline.clear();
    if (info && !info.endTime && replyTo !== 'start') {
      MissionNetCmd.ins.start(replyTo === 'stop');
      return;
    }
    if (info?.endTime) {
      this.task ??= new MissionTaskModule(info);
      this.task.init(info);
      if (info.endTime < TimerMgr.time) {
        if (!replyTo) this.stop();
      } else {
        if (isReplay) await this.present('repeatStoryId');
        this.checkAutoPop();
        this.startCountdown();
      }
    }
    this.updateModel(MissionMsg.GET_INFO);
  }

  async onPushTaskStart(info: MissionInfo): Promise<void> {
    void this.onGetInfo(info);
    await this.present('openStoryId');
    this.startCountdown();
  }

  onDrawTaskReward({ taskInfoVo, rewardResultList }: MissionDraw): void {
    void this.onGetInfo(taskInfoVo);
    RewardModel.ins.writeIn(rewardResultList, RewardWriteMode.TIPS);
    this.deadline.clear();
    if (taskInfoVo) MissionNetCmd.ins.start();
  }

  /** Stops the mission, unless all of its tasks are finished. */
  stop(): void {
    if (this.task && !this.task.isAllFinish) MissionNetCmd.ins.stop();
  }

  /** Opens the window by itself when its condition is met, once for each player. */
  checkAutoPop(): void {
    if (!this.info) return;
    const condition = MissionTaskValueConfigLO.AUTO_POP_CONDITION;
    if (ConditionMgr.checkCondition(condition)) this.popOnce();
    else if (condition) ConditionMgr.regViewFunByConId(condition, this, this.popOnce);
  }

  private popOnce(): void {
    if (!this.info || ClientDataModule.ins.check(AUTO_POP_KEY)) return;
    ClientDataModule.ins.setValue(AUTO_POP_KEY, 1);
    RewardShowModule.Open(MissionWin, false, null, LayerType.UI_UP);
  }

  /** Plays the story, then opens the window when the player is on the main scene. */
  private async present(story: Story): Promise<void> {
    await this.tell(story);
    WindowUtil.ins.addDelayWindow(MissionWin, true, false, null, LayerType.UI_UP);
  }

  /** A mission may begin or end during a battle, which the story must not cover. */
  private async tell(story: Story): Promise<void> {
    if (BattleRoomMgr.ins.isFighting) await new Promise<void>((resolve) => tellAfterBattles(resolve));
    await PlotScene.openUI(MissionTaskInfoConfigLO.get(this.missionTaskId)?.[story], true);
  }

  private startCountdown(): void {
    this.deadline.clear();
    if (this.endTime > TimerMgr.time) this.deadline.set(this.endTime, () => void this.onTimeOut());
  }

  private async onTimeOut(): Promise<void> {
    await this.tell('failStoryId');
    // If another mission has begun during the story, it isn't stopped.
    if (this.endTime <= TimerMgr.time) this.stop();
  }
}
