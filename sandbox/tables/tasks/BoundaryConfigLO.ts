import { rows } from '#tables/core/TableWriter';
import { BoundaryConfigLO } from '#tables/tasks/BoundaryConfigLO';

export default rows(
  BoundaryConfigLO,
  ['初窥门径', '略有小成', '登堂入室', '融会贯通', '炉火纯青', '出神入化', '返璞归真', '天人合一'].map(
    (name, index) => ({
      id: index + 1,
      name,
      playerLevel: 10 * index + 1,
      icon: `img_boundary_${index + 1}`,
      boundaryDesc: `${name}，武学又进一层`,
      fixedValues: [
        { type: 'HP', value: 1000 * (index + 1) },
        { type: 'ATTACK', value: 100 * (index + 1) },
      ],
    }),
  ),
);
