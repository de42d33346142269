import { rows } from '#tables/core/TableWriter';
import { IntegralConfigLO } from '#tables/item/IntegralConfigLO';
import { FUNDS } from './funds';

export default rows(
  IntegralConfigLO,
  FUNDS.flatMap(({ id, title, points }) =>
    points
      ? [{ id, name: points.name, url: points.url, desc: `集得越多，${title.split('|')[0]}的奖励越丰厚。`, quality: 3 }]
      : [],
  ),
);
