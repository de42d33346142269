import { rows } from '#tables/core/TableWriter';
import { FundBaseConfigLO } from '#tables/fund/FundBaseConfigLO';
import { baseIdOf, FUNDS, levelsOf, type SampleFund } from './funds';

const boughtWith = ({ chargeId, points }: SampleFund) =>
  chargeId ? `0_1_3000${points ? ',2_1401_30' : ''}` : undefined;

/** The prize, and how much the fund gives in all of its money and of two things. */
function previewOf(fund: SampleFund): string {
  const all = [boughtWith(fund), ...levelsOf(fund).flatMap((it) => [it.freeRewards, it.chargeRewards])]
    .join()
    .split(',');
  const totals = ['0_1_', fund.material.replace(/\d+$/, ''), '2_1301_'].map((thing) => {
    const amounts = all.filter((each) => each.startsWith(thing)).map((each) => Number(each.slice(thing.length)));
    return thing + amounts.reduce((sum, amount) => sum + amount, 0);
  });
  return [fund.prize, ...totals].join();
}

export default rows(
  FundBaseConfigLO,
  FUNDS.map((fund, sort) => ({
    id: baseIdOf(fund),
    activityId: fund.id,
    conditionType: fund.conditionType,
    conditionId: `LEVEL_${fund.level}`,
    preActivityId: fund.after ?? 0,
    ...(fund.chargeId && {
      chargeId: fund.chargeId,
      buyRewards: boughtWith(fund),
      multiple: fund.multiple ?? (fund.days ? 8 : 12),
    }),
    previewRewards: previewOf(fund),
    titles: fund.chargeId ? [fund.measure, '基础奖励', '进阶奖励'] : [fund.measure, '奖励'],
    linkActivityId: fund.link ?? '',
    bgURL: `ui_banner_${fund.color}`,
    titleURL: `title_${fund.title.split('|')[0]}`,
    entranceDesc: fund.slogan,
    sort,
  })),
);
