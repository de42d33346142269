import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'FISSION_INVITEN_HELP',
    desc: '邀请',
    content: '每发出一次邀请，便记一次每日邀请，次日零点重计。<br/>好友由邀请初入江湖并升至20级，才算达标。',
  },
]);
