import { rows } from '#tables/core/TableWriter';
import { SkillConditionConfigLO } from '#tables/SkillConditionConfigLO';

export default rows(SkillConditionConfigLO, [{ id: 'ALWAYS', pro: 0.3, desc: '出手时有机会触发' }]);
