import { PushNetCmd, SingletonM } from '#framework/decorators';
import { MissionModuleIdx } from '#net/protocol/MissionModuleIdx';
import { MissionFacade } from './MissionFacade';
import { MissionModule } from './MissionModule';
import type { MissionInfo } from './records';

/** Starts and stops a timed mission, and claims its reward. */
@SingletonM
export class MissionNetCmd extends MissionFacade {
  declare static readonly ins: MissionNetCmd;

  getInfo(): void {
    this.netGetInfo((info) => void MissionModule.ins.onGetInfo(info));
  }

  start(isReplay = false): void {
    this.netStart((info) => void MissionModule.ins.onGetInfo(info, isReplay, 'start'));
  }

  stop(): void {
    this.netStop((info) => void MissionModule.ins.onGetInfo(info, false, 'stop'));
  }

  drawTaskReward(): void {
    this.netDrawTaskReward((draw) => MissionModule.ins.onDrawTaskReward(draw));
  }

  @PushNetCmd(MissionModuleIdx.PUSH_TASK_START)
  pushPushTaskStart(info: MissionInfo): void {
    void MissionModule.ins.onPushTaskStart(info);
  }
}
