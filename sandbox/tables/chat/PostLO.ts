import { PostLO } from '#tables/chat/PostLO';
import { rows } from '#tables/core/TableWriter';

const WHO = '<color=#d9772b>$player$</color>';

export default rows(PostLO, [
  { id: -1, template: '$content$', show: '1,4,-10', scrollTimes: 1 },
  { id: 1, template: `${WHO}福缘深厚，于古洞之中寻得$rewards$！`, show: '4,-10', scrollTimes: 1, condition: 'LEVEL_5' },
  { id: 2, template: `${WHO}连破$number$层试炼，名动江湖。`, show: '4' },
  { id: 3, template: `${WHO}开宗立派，<color=#3f9d78>$corp$</color>今日广招门徒。`, show: '1,4' },
]);
