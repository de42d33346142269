import { SkillConditionConfigLO } from '#tables/battle/SkillConditionConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(SkillConditionConfigLO, [
  { id: 'NONE', pro: 0.3, desc: '随时出手' },
  { id: 'TARGET_HAS_SHIELD', pro: 0.6, desc: '目标有护盾时出手' },
  { id: 'TARGET_BE_CONTROL', pro: 0.8, desc: '目标受控时出手' },
  { id: 'OWNER_HP_LESS_THAN_PERCENT', pro: 0.7, desc: '自身生命低于一半时出手' },
]);
