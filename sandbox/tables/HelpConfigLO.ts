import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/HelpConfigLO';

export default rows(HelpConfigLO, [
  { id: 'BACKPACK_HELP', desc: '行囊', content: '所得之物都收在行囊中。<br/>轻点物品可查看来处与用途。' },
  { id: 'ARENA_HELP', desc: '论剑', content: '每日可挑战五次，胜者取代对方名次。' },
  { id: 'TOWER_HELP', desc: '试炼塔', content: '逐层而上，层层皆有守关之人。' },
]);
