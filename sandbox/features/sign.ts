import type { SignCommands, SignInfo } from '#features/sign/monthly/records';
import { SignModuleIdx as Idx } from '#net/protocol/SignModuleIdx';
import { SignCountersignSettingLO } from '#tables/sign/SignCountersignSettingLO';
import { SignDaysRewardSettingLO } from '#tables/sign/SignDaysRewardSettingLO';
import { SignSettingLO } from '#tables/sign/SignSettingLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { mailUnclaimed } from './mail';
import order from './order';

type Calendar = Required<SignInfo>;

function newCalendar(player: Player): Calendar {
  const now = new Date(player.world.now());
  const today = { nowMonth: now.getMonth() + 1, nowDay: now.getDate() };
  return { ...today, signTimes: 0, countersignTimes: 0, signDays: {}, againSignMap: {}, daysRewardSet: [] };
}

function rewardsOf({ nowMonth }: Calendar, day: number) {
  return (SignSettingLO.getMultiOne(['month', 'day'], [nowMonth, day]) ?? refuse(ErrorCode.NOT_FOUND)).rewards;
}

/** The chests of the month that the signed days have opened and nobody has taken. */
const chestsDue = ({ signTimes, daysRewardSet }: Calendar) =>
  SignDaysRewardSettingLO.getAll().filter(({ id }) => id <= signTimes && !daysRewardSet.includes(id));

function sign(calendar: Calendar, day: number): void {
  calendar.signDays[day] = true;
  calendar.signTimes++;
}

export default feature<Calendar, SignCommands>({
  module: Idx.MODULE,
  state: newCalendar,
  loginData: () => null,
  stages: {
    /** The player has missed yesterday, and every fourth day before it. */
    veteran(calendar) {
      for (let day = 1; day < calendar.nowDay; day++) if ((calendar.nowDay - day) % 4 !== 1) sign(calendar, day);
    },
  },
  newDay(calendar, player) {
    const fresh = newCalendar(player);
    if (fresh.nowMonth === calendar.nowMonth) {
      calendar.nowDay = fresh.nowDay;
      return;
    }
    mailUnclaimed(player, '签到宝箱', chestsDue(calendar));
    Object.assign(calendar, fresh);
  },
  answers: {
    [Idx.GET_INFO]: (calendar) => calendar,
    [Idx.NORMAL_SIGN](calendar, _args, player) {
      if (calendar.signDays[calendar.nowDay]) refuse('今日已经签到');
      sign(calendar, calendar.nowDay);
      player.tell('SIGN');
      return player.give(rewardsOf(calendar, calendar.nowDay));
    },
    [Idx.SIGN_AGAIN](calendar, { day }, player) {
      if (day !== calendar.nowDay || !calendar.signDays[day] || calendar.againSignMap[day]) refuse(ErrorCode.FAILED);
      if (player.stateOf(order).dailyChargeMoney === 0) refuse('今日充值后可再领一次');
      calendar.againSignMap[day] = true;
      return player.give(rewardsOf(calendar, day));
    },
    [Idx.COUNTER_SIGN](calendar, { day }, player) {
      if (day >= calendar.nowDay || calendar.signDays[day]) refuse(ErrorCode.FAILED);
      const price = SignCountersignSettingLO.get(calendar.countersignTimes) ?? SignCountersignSettingLO.getAll().at(-1);
      const traded = player.trade(price?.costItems, rewardsOf(calendar, day));
      calendar.countersignTimes++;
      sign(calendar, day);
      return traded;
    },
    [Idx.DAYS_REWARD](calendar, { days }, player) {
      const chest = chestsDue(calendar).find(({ id }) => id === days) ?? refuse(ErrorCode.FAILED);
      calendar.daysRewardSet.push(days);
      return player.give(chest.rewards);
    },
  },
});
