import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, column, image, label, scroll, template, title } from '#ui/layout/pieces';
import { bossSkillItem } from '../martialArtsViews';

export const CommonViewMonsterWinH = bind(CBaseWin, {
  titleTF: title('敌方信息'),
  portraitBox: box(
    { w: 560, h: 432 },
    {
      bgImg: image('img_zxgq_bg_guanqia01', { x: 0, y: 0, w: 560, h: 432 }),
      enemyRoleBox: box({ x: 0, y: -148, scale: 1.5 }),
      bossNameTF: title('', { x: -264, y: 184, align: 'left', stroke: Look.ink }),
      plateImg: image('ui_plate', { x: 0, y: -188, w: 240, h: 40, stretch: true }),
      fightTF: label('', { x: 0, y: -188, color: Look.gold }),
    },
  ),
  bossSkillBox: column(
    { w: 560, gap: 8, align: 'start' },
    {
      skillsTF: label('所用功法', { color: Look.fadedInk }),
      skillsPanel: scroll({ horizontal: true, w: 560, h: 96, gap: 4 }),
      bossSkillItemPrefab: template(bossSkillItem),
    },
  ),
});
