import { rows } from '#tables/core/TableWriter';
import { FortuneCatConfigLO } from '#tables/smallEvents/FortuneCatConfigLO';
import { FESTIVAL_CAT, NORMAL_CAT } from './activities';

const cat = { advertisementNum: 3, advertisement: 'FORTUNE_CAT' };

export default rows(FortuneCatConfigLO, [
  {
    ...cat,
    id: NORMAL_CAT,
    secondResetTime: 10,
    normalResetTime: 4 * 3600,
    bgImg: 'ui_banner_gold',
    topIconImg: 'ui_emblem_cat',
    titleImg: 'title_招财进宝',
    dkImg: 'ui_banner_green',
    waitDescTF: '小宠外出寻宝，稍后便回',
    strokeColor: '#5a3f2b',
  },
  {
    ...cat,
    id: FESTIVAL_CAT,
    isFestivalMode: true,
    secondResetTime: 600,
    normalResetTime: 8 * 3600,
    bgImg: 'ui_banner_red',
    topIconImg: 'ui_emblem_feline',
    titleImg: 'title_佳节纳福',
    dkImg: 'ui_banner_purple',
    waitDescTF: '小宠赶庙会去了，稍后便回',
    strokeColor: '#7a241c',
  },
]);
