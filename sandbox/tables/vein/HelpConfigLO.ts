import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'VEIN_COMPOSE_HELP',
    desc: '丹药合成',
    content:
      '放入两到五颗同种丹药，可合成一颗更好的。<br/>放得越多越易成功，失败则丹药尽毁。<br/>一键合成只合成必定成功的丹药。',
  },
]);
