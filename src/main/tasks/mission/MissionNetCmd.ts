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
    this.netGetInfo(({ code, content }) => {
      if (code === 0) void MissionModule.ins.onGetInfo(content);
    });
  }

  start(isReplay = false): void {
    this.netStart(({ code, content }) => {
      if (code === 0) void MissionModule.ins.onGetInfo(content, isReplay, 'start');
    });
  }

  stop(): void {
    this.netStop(({ code, content }) => {
      if (code === 0) void MissionModule.ins.onGetInfo(content, false, 'stop');
    });
  }

  drawTaskReward(): void {
    this.netDrawTaskReward(({ code, content }) => {
      if (code === 0) MissionModule.ins.onDrawTaskReward(content);
    });
  }

  @PushNetCmd(MissionModuleIdx.PUSH_TASK_START)
  pushPushTaskStart(info: MissionInfo): void {
    void MissionModule.ins.onPushTaskStart(info);
  }
}
