import { rows } from '#tables/core/TableWriter';
import { InstallationStarAdditionConfigLO } from '#tables/home/InstallationStarAdditionConfigLO';

const STAGES = [2, 5, 9, 14, 20, 28, 38];

export default rows(
  InstallationStarAdditionConfigLO,
  ['RESOURCE', 'ELIXIR'].flatMap((type, kind) =>
    STAGES.map((star, index) => ({
      id: (kind + 1) * 100 + index,
      type,
      star,
      per: 0.05 * (index + 1),
      stage: index + 1,
    })),
  ),
);
