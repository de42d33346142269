import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'WEAPON_DEPLOY_HELP',
    desc: '暗器装配',
    content:
      '拥有的暗器都提供属性，装配的还会在战斗中出手。<br/>释放时机越苛刻，时机到来时出手的几率越高。<br/>槽位已满时，先点要换上的暗器，再点要替换的槽位。',
  },
  {
    id: 'WEAPON_COMPOSITE_HELP',
    desc: '暗器合成',
    content:
      '满级暗器用不上的碎片，可合成高一品质的暗器。<br/>一次只能放入同一品质的碎片，且须已拥有高一品质的暗器。<br/>合成失败时，碎片不会返还。',
  },
]);
