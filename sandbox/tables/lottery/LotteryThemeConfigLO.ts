import { rows } from '#tables/core/TableWriter';
import { LotteryThemeConfigLO } from '#tables/lottery/LotteryThemeConfigLO';
import { DRAGON_THEME, WISH_THEME } from './pools';

export default rows(LotteryThemeConfigLO, [
  {
    id: 1,
    activityId: DRAGON_THEME,
    isNormal: true,
    desc: '必得<color=#ffd766>苍龙出海</color>',
    specialIcon: 'art_icon_water_sea-dragon',
    bannerIcon: 'ui_banner_teal',
    bannerName: '苍龙现世',
  },
  { id: 2, activityId: WISH_THEME, desc: '必得<color=#ffd766>绝学功法</color>' },
]);
