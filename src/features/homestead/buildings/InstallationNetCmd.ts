import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { InstallationModuleIdx as Idx } from '#net/protocol/InstallationModuleIdx';
import { TimeQueueModule } from '../queues/TimeQueueModule';
import { InstallationFacade } from './InstallationFacade';
import { InstallationModule } from './InstallationModule';
import { InstallationResourceModule } from './InstallationResourceModule';
import { InstallationTaskModel } from './InstallationTaskModel';
import type { InstallationVoData } from './InstallationVoData';
import type { AutoRewardPush, LevelUpPush, StationChanges } from './records';
import { trace } from './trace';

/** A purchase may change other buildings, too. */
const INFO_AFTER_BUY_MS = 3000;

@SingletonM
export class InstallationNetCmd extends InstallationFacade {
  declare static readonly ins: InstallationNetCmd;

  info(): void {
    this.netInfo((content) => {
      trace('设施数据', content);
      InstallationModule.ins.updateInstallationVos(content.installationVos ?? []);
    });
  }

  /** False while another building is being ordered. */
  buy(baseId: number, index: number): boolean {
    const isSent = this.netBuy(baseId, index, (content) => {
      trace('购买', content);
      InstallationModule.ins.updateBuy(content.installationVo);
    });
    if (isSent) App.timer.once(INFO_AFTER_BUY_MS, this, this.info);
    return isSent;
  }

  /** `immediate`: for gold, without a wait. False while another order is on its way, or its level. */
  levelUp(slot: InstallationVoData, immediate = false): boolean {
    if (slot.onlyId === undefined || slot.isLevelDue) return false;
    const next = slot.level + 1;
    return this.netLevelUp(slot.onlyId, immediate, (content) => {
      trace('升级建筑队列接口', content);
      TimeQueueModule.ins.updateTimeQueue(content.timeQueueVo);
      // The level may have come already, and the queue may name the building with it.
      slot.expectLevel(next, (!immediate && content.timeQueueVo?.endTime) || TimerMgr.time);
    });
  }

  /** False while another companion is on his way. */
  enter({ onlyId }: InstallationVoData, stations: StationChanges, onDone?: () => void): boolean {
    if (onlyId === undefined) return false;
    return this.netEnter(onlyId, stations, () => {
      InstallationModule.ins.enter(onlyId, stations);
      onDone?.();
    });
  }

  leave({ onlyId }: InstallationVoData, place: number, onDone?: () => void): void {
    if (onlyId === undefined) return;
    this.netLeave(onlyId, place, () => {
      InstallationModule.ins.leave(onlyId, place);
      onDone?.();
    });
  }

  furnitureLevelUp({ onlyId }: InstallationVoData, furnitureId: number, onDone?: () => void): void {
    if (onlyId === undefined) return;
    this.netFurniture(onlyId, furnitureId, () => {
      InstallationModule.ins.furnitureLevelUp(onlyId, furnitureId);
      onDone?.();
    });
  }

  /** Nothing after a refusal. */
  async drawTaskRewardPromise(taskId: number): Promise<readonly RewardRecord[]> {
    const drawn = await this.netDrawTask.ask(taskId);
    if (drawn) InstallationTaskModel.ins.onDrawTaskReward(taskId);
    return drawn?.content ?? [];
  }

  /** Its rewards are written as those of any push. */
  @PushNetCmd(Idx.PUSH_INSTALL_REWARD)
  pushPushReward(): void {}

  @PushNetCmd(Idx.PUSH_INSTALL_LEVEL_UP)
  pushPushInstallLevelUp(push: LevelUpPush): void {
    InstallationModule.ins.pushPushInstallLevelUp(push);
    const slot = InstallationModule.ins.getVoData(push.installId);
    if (slot) InstallationResourceModule.ins.reqShowResource(slot);
  }

  @PushNetCmd(Idx.PUSH_INSTALL_AUTO_REWARD)
  pushPushInstallAutoReward(push: AutoRewardPush): void {
    InstallationModule.ins.pushPushInstallAutoReward(push);
  }
}
