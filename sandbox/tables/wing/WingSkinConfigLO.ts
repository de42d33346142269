import { rows } from '#tables/core/TableWriter';
import { WingSkinConfigLO } from '#tables/wing/WingSkinConfigLO';

export default rows(WingSkinConfigLO, [{ id: 1, modelId: 3503 }]);
