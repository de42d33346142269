import { rows } from '#tables/core/TableWriter';
import { TitleConfigLO } from '#tables/player/TitleConfigLO';

export default rows(TitleConfigLO, [
  {
    id: 1,
    name: '初出茅庐',
    url: 'plaque_初出茅庐',
    rewardIcon: 'big_medal_1',
    quality: 1,
    sort: 0,
    Desc: '生命+200',
    lockDesc: '完成首次挑战',
    fixedValues: [{ type: 'HP', value: 200 }],
  },
  {
    id: 2,
    name: '名动江湖',
    url: 'plaque_名动江湖',
    rewardIcon: 'big_medal_2',
    quality: 3,
    sort: 1,
    Desc: '攻击+150',
    lockDesc: '论剑榜前十',
    fixedValues: [{ type: 'ATTACK', value: 150 }],
  },
  {
    id: 3,
    name: '武林盟主',
    url: 'plaque_武林盟主',
    rewardIcon: 'big_medal_3',
    quality: 5,
    sort: 2,
    Desc: '攻击+500',
    lockDesc: '论剑榜首',
    fixedValues: [{ type: 'ATTACK', value: 500 }],
  },
]);
