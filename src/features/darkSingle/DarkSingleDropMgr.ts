import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { FlyRewardTag } from '#model/fly/flyTypes';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PrivilegeType } from '#model/privilege/PrivilegeType';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { DarkSingleConfigLO } from '#tables/darkSingle/DarkSingleConfigLO';
import { DarkSingleConfigValueLO } from '#tables/darkSingle/DarkSingleConfigValueLO';
import { DarkSingleMultiConfigLO } from '#tables/darkSingle/DarkSingleMultiConfigLO';
import { DarkSingleBattleMgr } from './battle/DarkSingleBattleMgr';
import { DarkSingleModule } from './DarkSingleModule';
import { DarkSingleMsg } from './DarkSingleMsg';
import type { DarkSingleStageVo } from './DarkSingleStageVo';
import type { KillReply } from './records';

/** The item that stands for energy on its way to the bar, and how much one of it is. */
const ENERGY = { code: 82001, each: 2 };

/** The multiple and the charms of the next attempt, and what the running one has won. */
@SingletonM
export class DarkSingleDropMgr extends Listener {
  declare static readonly ins: DarkSingleDropMgr;

  selectMultiple = 1;
  /** The chosen charms in ascending order, each once for every copy. */
  charmIds: readonly number[] = [];
  cumulativeRewards: RewardRecord[] = [];
  private multipleIndex = 0;

  addMultiple(): void {
    const next = DarkSingleConfigValueLO.MULTIPLES_SWITCH_LIST?.[this.multipleIndex + 1];
    if (next === undefined || !this.checkUse(next, true)) return;
    this.multipleIndex++;
    this.selectMultiple = next;
  }

  /** A slot that closes gives up its charm. */
  subMultiple(): void {
    const before = DarkSingleConfigValueLO.MULTIPLES_SWITCH_LIST?.[this.multipleIndex - 1];
    if (before === undefined) return;
    this.multipleIndex--;
    this.selectMultiple = before;
    this.refreshItems(this.charmIds.slice(0, this.getSlotUnlockNum()));
  }

  checkUse(multiple: number, showTip = false): boolean {
    const obstacle = obstacleOf(multiple);
    if (obstacle && showTip) App.tips.toast(obstacle);
    return !obstacle;
  }

  getSlotUnlockNum(): number {
    return DarkSingleModule.ins.getSlotList().filter((slot) => slot.isUnlock).length;
  }

  refreshItems(charmIds: readonly number[]): void {
    this.charmIds = [...charmIds].sort((a, b) => a - b);
    this.fillSlots();
    this.updateModel(DarkSingleMsg.REFRESH_ITEMS);
  }

  fillSlots(): void {
    const model = DarkSingleModule.ins;
    for (const [index, slot] of model.getSlotList().entries()) slot.data = model.getItem(this.charmIds[index]) ?? null;
  }

  enter(stage: DarkSingleStageVo): void {
    void DarkSingleBattleMgr.ins.enterDarkSingleBattle(this.selectMultiple, this.charmIds, stage);
  }

  /** An attempt is over. The choice stays for the next one, but for charms that are used up. */
  endAttempt(): void {
    this.cumulativeRewards = [];
    const isOwned = (id: number, index: number, ids: readonly number[]) =>
      index - ids.indexOf(id) < (DarkSingleModule.ins.getItem(id)?.owned ?? 0);
    this.refreshItems(this.charmIds.filter(isOwned));
  }

  addCumulativeRewards(rewards: readonly RewardRecord[] = []): void {
    this.cumulativeRewards.push(...RewardModel.ins.mergeReward(rewards));
  }

  /** What flies to the backpack, and what flies to the bar of energy. */
  transformItemsByServer({ rewardList, addProgress }: KillReply) {
    const items = RewardModel.ins
      .mergeReward(rewardList ?? [])
      .map((reward): RewardRecord => ({ ...reward, meta: FlyRewardTag.__DARKSINGLE_FLY_REWARD_BACKPACK_TAG }));
    const energyItems = Array.from(
      { length: Math.ceil((addProgress ?? 0) / ENERGY.each) },
      (): RewardRecord => ({
        type: 'ITEM',
        code: ENERGY.code,
        amount: 1,
        meta: FlyRewardTag.__DARKSINGLE_FLY_REWARD_TAG,
      }),
    );
    return { items, energyItems };
  }
}

/** What keeps the player from this multiple; empty when nothing does. */
function obstacleOf(multiple: number): string {
  const { openPrivileged, lockSingleId = 0 } = DarkSingleMultiConfigLO.get(multiple) ?? {};
  if (openPrivileged) return PrivilegeMgr.has(PrivilegeType.DARK_SINGLE_MULTI) ? '' : '特权开启';
  if (lockSingleId <= DarkSingleModule.ins.challengeId) return '';
  return `通关${DarkSingleConfigLO.get(lockSingleId)?.singleDesc ?? ''}解锁`;
}
