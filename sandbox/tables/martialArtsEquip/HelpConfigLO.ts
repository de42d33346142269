import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'MARTIAL_ARTS_EQUIP_HELP',
    desc: '招式',
    content:
      '每门功法可装配四个招式，一键上阵时只比较品质。<br/>同一套路的招式集齐两个、四个，各有一重加成。<br/>四个招式的强化等级都达标，强化大师便会升级。',
  },
  {
    id: 'MARTIAL_ARTS_EQUIP_UPSTAGE_HELP',
    desc: '招式升阶',
    content: '升阶成功可领悟或提升额外属性。<br/>失败时材料不会返还，品阶不会下降。<br/>升至满阶后可提升品质。',
  },
  {
    id: 'MARTIAL_ARTS_EQUIP_UPQAULITY_HELP',
    desc: '招式升品',
    content:
      '满阶的招式可以升品，须消耗其他招式和武道真解。<br/>升品后强化经验全部保留，品阶重新开始。<br/>不属于任何套路的招式，升品后会变成哪一招要看机缘。',
  },
]);
