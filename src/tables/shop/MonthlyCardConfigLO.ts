import { Ints } from '../core/columns';
import { Int, Lang, list, Rewards, Text, table } from '../core/table';

/** The cards, by the names of `ChargeCardType`. */
export const MonthlyCardConfigLO = table('MonthlyCardConfigLO', {
  id: Text,
  name: Lang,
  chargeId: Int,
  /** Fen. Above 0 the card is not bought, but activated by charging this much in all. */
  chargeMoney: Int,
  buyRewards: Rewards,
  dailyRewards: Rewards,
  privileges: Ints,
  /** Markup, a line each. */
  descs: list(Lang),
  rebate: Lang,
  entranceDesc: Lang,
  /** Background and icon. */
  entranceSkin: list(Text),
  detailSkin: list(Text),
  strokeColor: Text,
  /** The condition that shows the card in the list. */
  condition: Text,
});
