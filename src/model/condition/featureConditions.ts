import { ActivityInsHelper } from '#framework/ActivityInsHelper';
import { RedPointMgr } from '#framework/RedPointMgr';
import { ClientDataModule } from '../clientData/ClientDataModule';
import { lateModel } from '../lateModel';
import { type ConditionParser, conditionParser, numberOf, pairOf, present, reached, told } from './ConditionParser';

const activityOf = (id: number) => ActivityInsHelper.ins?.getActivityVoById(id);
const order = () => lateModel('OrderModule');
const pets = () => lateModel('PetModule');
const funds = () => lateModel('FundModule');
const cards = () => lateModel('MonthlyCardModule');

const hasPet = (content: string) => pets()?.hasPet(numberOf(content));

/** Conditions on activities, payments and single features. */
export const featureConditions: Readonly<Record<string, ConditionParser>> = {
  FIRST_CHARGE: conditionParser({
    passes(content) {
      const activity = activityOf(numberOf(content));
      return !!activity?.isActivityOpen?.() && !!activity.isBuy?.();
    },
    desc: () => '未完成首充充值',
    value(content) {
      const activity = activityOf(numberOf(content));
      return activity?.isOpen() ? [1, activity.isBuy?.() ? 1 : 0] : [0, 0];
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
      return (activityOf(id)?.getOpenDay() ?? -1) >= days;
    },
    desc: () => '活动天数不足',
    value(content) {
      const [id, days] = pairOf(content);
      return [activityOf(id)?.getOpenDay() ?? 0, days];
    },
  }),
  /** The content is in yuan, the total in tenths of one. */
  CHARGE_AMOUNT: reached(
    () => (order()?.money() ?? 0) / 10,
    (content) => `累计充值${content}元后可领取`,
    told(order, 'MONEY_CHANGE'),
  ),
  /** The content is the fund's activity. */
  FUND_SYS: present((content) => activityOf(numberOf(content))?.hasBuy, '购买基金后可领取', told(funds, 'BUY_FUND')),
  MONTH_CARD: present((content) => cards()?.checkCard(content) === false, '激活月卡后开放', told(cards, 'UPDATE_VIEW')),
  PET_OWNER: present(hasPet, '获得指定伙伴后开放', told(pets, 'ADD_PET')),
  HAS_PET: present(hasPet, '未拥有该伙伴', told(pets, 'ADD_PET')),
  CLIENT: present(
    (content) => !!ClientDataModule.ins.getValue(content),
    '条件未达成',
    told(() => ClientDataModule.ins, ClientDataModule.VALUE_CHANGE),
  ),
  /** The content names the red point that tells of the reward. */
  HAS_REWARD: present(
    (content) => RedPointMgr.ins.getRedPointVod(content).checkLight(),
    '暂无可领取的奖励',
    told(() => RedPointMgr.ins, RedPointMgr.RED_POINT_CHANGE),
  ),
};
