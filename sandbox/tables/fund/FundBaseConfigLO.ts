import { rows } from '#tables/core/TableWriter';
import { FundBaseConfigLO } from '#tables/fund/FundBaseConfigLO';
import { FUNDS } from './funds';

export default rows(
  FundBaseConfigLO,
  FUNDS.map((fund, sort) => ({
    id: fund.id,
    activityId: fund.id,
    conditionType: fund.conditionType,
    conditionId: `LEVEL_${fund.level}`,
    preActivityId: fund.after ?? 0,
    ...(fund.chargeId && {
      chargeId: fund.chargeId,
      buyRewards: fund.points ? '0_1_300,2_1401_3' : '0_1_300',
      multiple: fund.days ? 8 : 12,
    }),
    previewRewards: `${fund.prize},0_1_${300 + 220 * fund.steps.length},${fund.material},2_1301_1`,
    titles: fund.chargeId ? [fund.measure, '基础奖励', '进阶奖励'] : [fund.measure, '奖励'],
    linkActivityId: fund.link ?? '',
    bgURL: `ui_banner_${fund.color}`,
    titleURL: `title_${fund.title.split('|')[0]}`,
    entranceDesc: fund.slogan,
    sort,
  })),
);
