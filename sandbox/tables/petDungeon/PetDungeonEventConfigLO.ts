import { rows } from '#tables/core/TableWriter';
import { PetDungeonEventConfigLO } from '#tables/petDungeon/PetDungeonEventConfigLO';
import { SAMPLE_EVENTS } from './dungeon';

export default rows(
  PetDungeonEventConfigLO,
  SAMPLE_EVENTS.map(({ id, type, exp, rewards, picture, fortune, healing }) => ({
    id,
    eventType: type,
    params: type === 'BOX' ? `event_${id},BOX` : `event_${id}`,
    content: healing ? `${healing}` : '',
    exp: exp ?? 0,
    ...(rewards && { rewards }),
    resourecs: picture ?? '',
    qaulity: fortune?.[1] ?? -1,
    fortuneDesc: fortune?.[0] ?? '',
    fortuneSpine: (fortune?.[1] ?? 0) >= 4 ? 'animation' : '',
  })),
);
