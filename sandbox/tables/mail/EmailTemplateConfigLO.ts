import { rows } from '#tables/core/TableWriter';
import { EmailTemplateConfigLO } from '#tables/mail/EmailTemplateConfigLO';

export default rows(EmailTemplateConfigLO, [
  {
    id: 1,
    title: '下山饯行',
    content:
      '徒儿：<br/>你今日下山，为师别无所赠，只备了些<color=#b23a2e>盘缠与丹药</color>。江湖路远，遇强莫怯，遇弱莫欺。<br/>待你名动一方，再回山来陪为师喝一杯。',
  },
  {
    id: 2,
    title: '英雄擂名次奖励',
    content: '昨日擂台已散，少侠剑惊四座，<color=#b23a2e>名列第$number$</color>。特奉上彩头，望今日再来赐教。',
  },
  {
    id: 3,
    title: '帮派分红',
    content: '本帮近日生意兴隆，多亏各位兄弟出力。这是你的一份，<color=#2f6b57>有福同享</color>。',
  },
  { id: 4, title: '行囊已满', content: '少侠的行囊已经装不下了，多出之物暂由驿站保管，请及时取回。' },
]);
