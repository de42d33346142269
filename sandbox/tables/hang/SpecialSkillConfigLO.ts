import { rows } from '#tables/core/TableWriter';
import { SpecialSkillConfigLO } from '#tables/hang/SpecialSkillConfigLO';

export default rows(SpecialSkillConfigLO, [
  { id: 1, name: '横练', specialSkillIcon: 'biaoti_02', desc: '一身横练功夫，寻常刀剑难伤分毫。' },
  { id: 2, name: '嗜血', specialSkillIcon: 'biaoti_03', desc: '见血则狂，越战越勇。' },
  { id: 3, name: '鬼步', specialSkillIcon: 'biaoti_04', desc: '身法飘忽，出手总在意料之外。' },
  { id: 4, name: '剑气护体', specialSkillIcon: 'biaoti_05', desc: '周身剑气流转，近身者必为所伤。' },
]);
