import { rows } from '#tables/core/TableWriter';
import { CultivationMaterialConfigLO } from '#tables/cultivation/CultivationMaterialConfigLO';

const gathered = { gainType: [{ type: 'DAILY_TASK_ENTER', actionName: '前往' }] };
const composed = { gainType: [{ type: 'MARTIAL_ARTS_ENTER', actionName: '合成' }] };
const gives = (type: string, value: number) => ({ attrs: [{ type, value }] });

// biome-ignore format: a table
export default rows(CultivationMaterialConfigLO, [
  { id: 1, name: '晨露', desc: '日出前采于竹叶之上。', icon: 'drop', quality: 1, ...gives('HP', 100), ...gathered },
  { id: 2, name: '月华石', desc: '以晨露浸润，吸月华而成。', icon: 'ware_gems_ice', quality: 2, ...gives('ATTACK', 15), ...composed, composeCosts: '1011_1_5', costs: '0_0_3000' },
  { id: 3, name: '松烟墨', desc: '抄经静心，一笔一息。', icon: 'ink-swirl', quality: 1, ...gives('DEFEND', 5), ...gathered },
  { id: 4, name: '沉水香', desc: '一炷燃尽，杂念俱消。', icon: 'incense', quality: 2, ...gives('HP', 200), ...composed, composeCosts: '1011_3_3,1011_1_2', costs: '0_0_3000' },
  { id: 5, name: '沉月玉', desc: '月华沉香同炼，可易筋洗髓。', icon: 'emerald', quality: 3, ...gives('ATTACK', 40), ...composed, composeCosts: '1011_2_2,1011_4_1', costs: '0_0_10000' },
  { id: 6, name: '悟道莲', desc: '花开一瞬，胜过十年枯坐。', icon: 'lotus', quality: 4, ...gives('HP', 900), ...composed, composeCosts: '1011_5_2,1011_3_5', costs: '0_0_30000' },
]);
