import { BattleJumpConfigLO } from '#tables/battle/BattleJumpConfigLO';
import { rows } from '#tables/core/TableWriter';

const way = (id: string, name: string, desc: string, emblem: string) => ({
  id,
  name,
  desc,
  icon: `menu_${emblem}`,
  openFun: id,
});

/** The most rewarding first. */
export const WAYS_TO_GROW = [
  way('MARTIAL_ARTS_ENTER', '修习功法', '升级功法，招招更见功力', 'secret-book'),
  way('EQUIP_ENTER', '更换装备', '工欲善其事，必先利其器', 'chest-armor'),
  way('PET', '结交侠客', '好友并肩，胜过孤身一人', 'two-shadows'),
  way('BOUNDARY', '突破境界', '内力更深，攻防俱增', 'meditation'),
  way('DAILY_TASK_ENTER', '每日任务', '日积月累，自有所成', 'scroll-brush'),
  way('BACKPACK', '整理行囊', '也许还有灵丹未曾服用', 'swap-bag'),
];

export default rows(BattleJumpConfigLO, WAYS_TO_GROW);
