import { ActivityInsHelper } from '#framework/ActivityInsHelper';
import { RedPointMgr } from '#framework/RedPointMgr';
import { ClientDataModule } from '../clientData/ClientDataModule';
import { lateModel } from '../lateModel';
import { type ConditionParser, conditionParser, numberOf, pairOf } from './ConditionParser';

const activityOf = (id: number) => ActivityInsHelper.ins?.getActivityVoById(id);
const hasPet = (content: string) =>
  lateModel<{ hasPet(baseId: number): boolean }>('PetModule')?.hasPet(numberOf(content));
const isBought = (content: string) => !!activityOf(numberOf(content))?.isBuy;

/** A number that a feature's model offers has reached the content. */
function reached(current: () => number | undefined, describe: (content: string) => string): ConditionParser {
  return conditionParser({
    passes: (content) => (current() ?? 0) >= numberOf(content),
    tip: describe,
    value: (content) => [current() ?? 0, numberOf(content)],
  });
}

/** Something is there or not. */
function present(isPresent: (content: string) => boolean | undefined, text: string): ConditionParser {
  return conditionParser({
    passes: (content) => isPresent(content) ?? false,
    tip: () => text,
    value: (content) => [isPresent(content) ? 1 : 0, 1],
  });
}

/** Conditions on activities, payments and single features. */
export const featureConditions: Readonly<Record<string, ConditionParser>> = {
  FIRST_CHARGE: conditionParser({
    passes(content) {
      const activity = activityOf(numberOf(content));
      return !!activity?.isActivityOpen && !!activity.isBuy;
    },
    desc: () => '未完成首充充值',
    value(content) {
      const activity = activityOf(numberOf(content));
      return activity?.isOpen ? [1, activity.isBuy ? 1 : 0] : [0, 0];
    },
  }),
  RICH_MAN_DAY: conditionParser({
    passes(content) {
      const [id, days] = pairOf(content);
      return (activityOf(id)?.openDay ?? -1) >= days;
    },
    desc: () => '还未开启',
    value: (content) => (activityOf(pairOf(content)[0]) ? [1, 1] : [0, 0]),
  }),
  ACTIVITY_DAY: conditionParser({
    passes(content) {
      const [id, days] = pairOf(content);
      return (activityOf(id)?.getOpenDay ?? -1) >= days;
    },
    desc: () => '活动天数不足',
    value(content) {
      const [id, days] = pairOf(content);
      return [activityOf(id)?.getOpenDay ?? 0, days];
    },
  }),
  CHARGE_AMOUNT: reached(
    () => lateModel<{ money(): number }>('OrderModule')?.money(),
    (content) => `累计充值${content}元后可领取`,
  ),
  TOWER_LEVEL: reached(
    () => lateModel<{ passlevel: number }>('TowerModule')?.passlevel,
    (content) => `${content}层`,
  ),
  ARENA_CHALLENGE: reached(
    () => lateModel<{ challengeTimes: number }>('ArenaModule')?.challengeTimes,
    (content) => `${content}次`,
  ),
  CORPS_LEVEL: reached(
    () => lateModel<{ corpsVo?: { level: number } | null }>('CorpsModule')?.corpsVo?.level,
    (content) => `帮派等级达到${content}级后开放`,
  ),
  /** Funds and monthly cards are activities that are bought. */
  FUND_SYS: present(isBought, '购买基金后可领取'),
  MONTH_CARD: present(isBought, '激活月卡后开放'),
  PET_OWNER: present(hasPet, '获得指定伙伴后开放'),
  HAS_PET: present(hasPet, '未拥有该伙伴'),
  CLIENT: present((content) => !!ClientDataModule.ins.getValue(content), '条件未达成'),
  /** The content names the red point that tells of the reward. */
  HAS_REWARD: present((content) => RedPointMgr.ins.getRedPointVod(content).checkLight(), '暂无可领取的奖励'),
};
