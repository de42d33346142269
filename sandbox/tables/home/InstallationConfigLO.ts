import { rows } from '#tables/core/TableWriter';
import { InstallationConfigLO } from '#tables/home/InstallationConfigLO';
import { guideTo, HOUSES, hallCondition, INCENSE_MONEY, STORE_SECONDS } from './buildings';

export default rows(
  InstallationConfigLO,
  HOUSES.map(({ id, picture, names, describe, yields, clientType = 'RESOURCE', price, hallLevel, ...house }) => ({
    id,
    type: yields ? 'RESOURCE' : clientType,
    clientType,
    position: house.position ?? id,
    name: names[0],
    icon: `home_${picture}_1`,
    minIcon: `home_${picture}_1`,
    content: yields ? `${yields.thing}_1;${yields.seconds};${STORE_SECONDS}` : '',
    ...(picture === 'shrine' && { autoRewards: `0_0_${INCENSE_MONEY}`, autoRewardsTime: 3600 }),
    ...(hallLevel && { lockCondition: hallCondition(hallLevel) }),
    ...(price && { buyCosts: `0_0_${price}` }),
    limit: house.copies ?? 1,
    intro: describe,
    describe,
    starDesc: '入驻侠客的总星级越高，产出越丰厚。',
    petIds: house.companions,
    mallId: house.mallId,
    exeUnit: `${guideTo(id)}`,
    upgradExeUnit: house.leadsTo,
  })),
);
