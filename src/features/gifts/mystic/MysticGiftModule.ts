import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { areActivitiesOff } from '#features/activity/ActivityModule';
import { OrderModule } from '#features/payment/OrderModule';
import type { Order } from '#features/payment/records';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { MainUIMgr } from '#framework/MainUIMgr';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { MysticGiftModuleIdx } from '#net/protocol/MysticGiftModuleIdx';
import { MysticGiftConfigLO } from '#tables/gifts/MysticGiftConfigLO';
import { isNewsHeld } from '#ui/layers/newsTop';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { UIHooks } from '#ui/UIHooks';
import { MysticGiftGroup } from './MysticGiftGroup';
import { MysticGiftMsg } from './MysticGiftMsg';
import { MysticGiftVo, type PackRow } from './MysticGiftVo';
import type { MysticGiftInfo, MysticGiftLoginInfo } from './records';
import { MysticStyleOneGroupWin } from './view/MysticStyleOneGroupWin';

declare module '#framework/modules/Modules' {
  interface Modules {
    MysticGiftModule: MysticGiftModule;
  }
}

/** From one look at what has the player's eyes to the next. */
const HELD_MS = 200;

/** The packs that the server offers for a short time, each until it is bought or its time is over. */
@MVCRegister('MysticGiftModule')
export class MysticGiftModule extends BaseModule {
  declare static readonly ins: MysticGiftModule;
  static override readonly moduleId = MysticGiftModuleIdx.MODULE;

  /** By their ids as text, in the order of arrival. */
  private readonly gifts = new Map<string, MysticGiftVo>();
  /** The packs by group. They are grouped again after every change, and no group is empty. */
  private groups: MysticGiftGroup[] = [];
  private readonly deadline = new Deadline();
  /** One pack of each UI group that has been triggered and not shown yet, also from before a reconnection. */
  private unseen: PackRow[] = [];

  override onInit(info?: MysticGiftLoginInfo): void {
    this.gifts.clear();
    if (!areActivitiesOff()) this.addMysticGifts(info?.mysticGiftInfos ?? []);
    // After a reconnection an open window has to drop what has gone meanwhile.
    this.changed(MysticGiftMsg.EXPIRE_GIFT);
  }

  override onExitGame(): void {
    this.unseen = [];
    this.onInit();
  }

  /** The groups of gifts that share a window. */
  getGroups(uiGroup: number): MysticGiftGroup[] {
    return this.groups.filter((group) => group.uiGroup === uiGroup);
  }

  getGroupByPack(pack: string): MysticGiftGroup | undefined {
    return this.groups.find((group) => group.pack === pack);
  }

  /** The latest group behind a UI id. */
  getGroupByUIID(uiId: string): MysticGiftGroup | undefined {
    return this.groups.filter(({ entryUIID }) => entryUIID === uiId).at(-1);
  }

  checkShow(uiId: string): boolean {
    return this.groups.some(({ entryUIID }) => entryUIID === uiId);
  }

  onPushTriggerGift(infos: readonly MysticGiftInfo[]): void {
    if (areActivitiesOff()) return;
    const added = this.addMysticGifts(infos);
    this.changed(MysticGiftMsg.TRIGGER_GIFT);
    for (const { config } of added) {
      if (PlatformInfo.isDebug) App.log.log('[神秘礼包触发]', config.id, config.name, config.type);
      if (!this.unseen.some(({ uiGroup }) => uiGroup === config.uiGroup)) this.unseen.push(config);
    }
    this.openNext();
  }

  /** What was paid for is shown, also when its pack has expired meanwhile. */
  onPushFinishGifts(ids: readonly Id[], rewards: RewardRecord[] | undefined): void {
    if (!areActivitiesOff()) this.finish(ids, rewards, '推送了不存在的礼包: ');
  }

  onDrawGift(rewards: RewardRecord[], giftId: Id): void {
    this.finish([giftId], rewards, '不存在的礼包无法领取: ');
  }

  onOrder(order: Order, giftId: Id, isPatch: boolean): void {
    const config = this.gifts.get(`${giftId}`)?.config;
    if (!config) App.log.error(`不存在的礼包无法下单: ${giftId}`);
    else OrderModule.ins.createOrderHandler(order, isPatch ? config.patchChargeGoodsId : config.chargeGoodsId);
  }

  /**
   * Opens the window that the packs of one UI group share, once no other window is open, not even that of the last
   * group, and no offer of gear. A pack that a battle has brought waits for the title of the new chapter.
   */
  private openNext(wasHeld = false): void {
    if (this.unseen.length === 0) return;
    const isHeld = UIHooks.isInSuspense() || isNewsHeld() || HangBattleMgr.ins.isChangingChapter;
    // The chapter changes only in the frame after its last battle.
    if (isHeld || wasHeld) {
      App.timer.once(HELD_MS, this, this.openNext, [isHeld]);
      return;
    }
    if (!WindowMgr.hasOpenUI()) {
      const [{ type, giftUIType }] = this.unseen.splice(0, 1) as [PackRow];
      const group = this.getGroupByPack(type);
      if (group && MainUIMgr.ins.checkFun(giftUIType)) MysticStyleOneGroupWin.greet(group);
    }
    WindowMgr.ins.addDelayWindow(() => this.openNext());
  }

  /** A known id replaces its pack. */
  private addMysticGifts(infos: readonly MysticGiftInfo[]): MysticGiftVo[] {
    return infos.flatMap((info) => {
      if (!info) return [];
      const config = MysticGiftConfigLO.get(info.configId);
      if (!config || info.endTime < TimerMgr.time) {
        App.log.warn(config ? '服务器给了个过期的礼包' : '神秘礼包配置不存在', info);
        return [];
      }
      const gift = new MysticGiftVo(info, config);
      this.gifts.set(`${info.id}`, gift);
      return gift;
    });
  }

  private finish(ids: readonly Id[], rewards: RewardRecord[] | undefined, complaint: string): void {
    for (const id of ids) if (!this.gifts.delete(`${id}`)) App.log.error(`${complaint}${id}`);
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS, { forceShow: true });
    this.changed(MysticGiftMsg.FINISH_GIFT);
  }

  private onExpire(endTime: number): void {
    for (const [id, gift] of this.gifts) {
      if (gift.endTime > endTime) continue;
      if (PlatformInfo.isDebug) App.log.log('[神秘礼包礼包过期]:::', gift.config.id);
      this.gifts.delete(id);
    }
    this.changed(MysticGiftMsg.EXPIRE_GIFT);
  }

  private changed(event: MysticGiftMsg): void {
    this.groups = [];
    for (const gift of this.gifts.values()) {
      const group = this.getGroupByPack(gift.config.type);
      if (group) group.addGift(gift);
      else this.groups.push(new MysticGiftGroup(gift));
    }
    this.deadline.clear();
    const nextEnd = Math.min(...[...this.gifts.values()].map(({ endTime }) => endTime));
    if (this.gifts.size > 0) this.deadline.set(nextEnd, () => this.onExpire(nextEnd));
    this.updateModel(event);
  }
}
