import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';

/** The id ends with the floor that has to be passed. */
export default rows(
  ConditionSettingLO,
  [3, 5, 10].map((floor) => ({
    id: `TOWER_FLOOR_${floor}`,
    conditions: [{ type: 'TOWER_LEVEL', content: `${floor}` }],
    pop: `通关试炼塔第${floor}层后开启`,
    desc: `试炼塔第${floor}层`,
  })),
);
