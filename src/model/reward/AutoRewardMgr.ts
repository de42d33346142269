import { ErrorHook } from '#framework/core/ErrorHook';
import { ServerClass } from '#framework/ServerClass';
import type { CostAndReward, RewardRecord } from './RewardRecord';

type Writer = (record: RewardRecord) => void;

/**
 * Writes the rewards and costs in every message of the server into the models that keep them, before a feature gets the
 * message. It finds records as properties of the content, in lists directly in it, in a pair of costs and rewards, and
 * in the feature's part of a battle's end.
 */
export class AutoRewardMgr {
  static readonly costType = ServerClass.COST_ITEM;
  static readonly rewardType = ServerClass.REWARD;
  static readonly costAndRewardVoType = ServerClass.COST_AND_REWARD_VO;
  static readonly costAndRewardType = ServerClass.COST_AND_REWARD;
  static readonly battleEndVoType = ServerClass.BATTLE_END;
  static readonly resultType = ServerClass.RESULT;
  /** Names of properties whose rewards are only offered. If the player wins them, they come in another message. */
  static readonly offers = new Set<string>();

  static _isInit = false;
  private static writeReward: Writer;
  private static writeCost: Writer;

  static init(writeReward: Writer, writeCost: Writer): void {
    AutoRewardMgr.writeReward = writeReward;
    AutoRewardMgr.writeCost = writeCost;
    AutoRewardMgr._isInit = true;
  }

  static autoWriteInS2C(reply: unknown): void {
    if (!AutoRewardMgr._isInit || classOf(reply) !== ServerClass.RESULT) return;
    AutoRewardMgr.autoWriteContent((reply as { content?: unknown }).content);
  }

  static autoWriteInPush(payload: unknown): void {
    if (AutoRewardMgr._isInit) AutoRewardMgr.autoWriteContent(payload);
  }

  static autoWriteContent(value: unknown): void {
    const cls = classOf(value);
    if (cls === ServerClass.BATTLE_END) {
      AutoRewardMgr.autoWriteContent((value as { moduleObj?: unknown }).moduleObj);
    } else if (cls !== undefined) {
      for (const [name, property] of Object.entries(value as object)) {
        if (!AutoRewardMgr.offers.has(name)) AutoRewardMgr.writeProperty(property);
      }
    } else if (Array.isArray(value)) {
      AutoRewardMgr.writeList(value);
    }
  }

  /** Writes one record. Rewards that went to the mail box are left out, as the player has to draw them there. */
  static autoWrite(record: unknown): void {
    const cls = classOf(record);
    try {
      if (cls === ServerClass.COST_ITEM) AutoRewardMgr.writeCost(record as RewardRecord);
      else if (cls === ServerClass.REWARD && !(record as RewardRecord).mail) {
        AutoRewardMgr.writeReward(record as RewardRecord);
      }
    } catch (error) {
      // If one model fails, the other records and the request's callback go on.
      ErrorHook.report(error, `writing a record of type ${(record as RewardRecord).type}`);
    }
  }

  private static writeProperty(property: unknown): void {
    const cls = classOf(property);
    if (cls === ServerClass.COST_ITEM || cls === ServerClass.REWARD) {
      AutoRewardMgr.autoWrite(property);
    } else if (cls === ServerClass.COST_AND_REWARD || cls === ServerClass.COST_AND_REWARD_VO) {
      const { costs, rewards } = property as Partial<CostAndReward>;
      for (const cost of costs ?? []) AutoRewardMgr.autoWrite(cost);
      for (const reward of rewards ?? []) AutoRewardMgr.autoWrite(reward);
    } else if (Array.isArray(property)) {
      AutoRewardMgr.writeList(property);
    }
  }

  /** Writes a list of records. Its first element shows whether it holds any. */
  private static writeList(list: readonly unknown[]): void {
    const cls = classOf(list[0]);
    if (cls !== ServerClass.COST_ITEM && cls !== ServerClass.REWARD) return;
    for (const record of list) AutoRewardMgr.autoWrite(record);
  }
}

function classOf(value: unknown): unknown {
  return typeof value === 'object' && value !== null && Object.hasOwn(value, '_cls_')
    ? (value as { _cls_: unknown })._cls_
    : undefined;
}
