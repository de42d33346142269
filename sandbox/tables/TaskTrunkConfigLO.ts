import { rows } from '#tables/core/TableWriter';
import { TaskTrunkConfigLO } from '#tables/TaskTrunkConfigLO';

export default rows(TaskTrunkConfigLO, [
  { id: 1, sort: 1, name: '初试身手', desc: '击败青石镇外的恶狼', rewards: '0_0_2000,1_0_500' },
  { id: 2, sort: 2, name: '招式初成', desc: '将任意武学升至5级', rewards: '2_1102_5' },
  { id: 3, sort: 3, name: '结识侠客', desc: '招募一位侠客', rewards: '2_1401_1,0_1_50' },
]);
