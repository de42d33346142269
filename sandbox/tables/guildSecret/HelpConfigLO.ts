import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'CORPS_SECRET_HELP',
    desc: '帮派秘境',
    content:
      '帮主与副帮主可激活秘境首领，全帮皆可讨伐，直至午夜。<br/>首领血量每降一段，帮众可领一只宝箱；未领者于其倒下后由邮件送达。',
  },
]);
