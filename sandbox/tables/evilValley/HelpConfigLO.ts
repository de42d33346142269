import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'EVILVALLEY_CHAPTER_HELP',
    desc: '百凶谷',
    content: [
      '逐一击败谷中恶人，每关最多得三星：获胜一星，另两星各有条件。',
      '本章星数可换宝箱；通关全章且星数足够，方能进入下一章。',
      '已通关的关卡可以扫荡，星数越高，所得越丰厚。挑战与扫荡都消耗胆气。',
      '全服有人首次达到一定星数，人人可领成就奖励。',
    ].join('<br/>'),
  },
]);
