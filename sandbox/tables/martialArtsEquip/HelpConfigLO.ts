import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'MARTIAL_ARTS_EQUIP_UPSTAGE_HELP',
    desc: '招式升阶',
    content: '升阶成功可领悟或提升额外属性。<br/>失败时材料不会返还，品阶不会下降。<br/>升至满阶后可提升品质。',
  },
]);
