export default {
  bg_night: 'bg_stage_stars_purple',
  // The qualities of companions, as seals.
  ...Object.fromEntries(
    Object.entries({ xuchang: '寻常', youxiu: '优秀', zuoyue: '卓越', chaunqi: '传奇', wushaung: '无双' }).flatMap(
      ([word, name]) => [
        [`img_xk_icon_${word}`, `seal_${name}`],
        [`img_xk_icon_${word}01`, `seal_${name}`],
        [`img_xk_icon_${word}02`, `${word}_guang`],
      ],
    ),
  ),
  // The bar behind a name, by quality.
  ...Object.fromEntries([1, 2, 3, 4, 5].map((quality) => [`img_common_dk0${8 - quality}bt`, `img_biaoti_0${quality}`])),
  img_xk_icon_zhugong: 'seal_主',
  img_xk_icon_xiezhu: 'seal_助',
  img_xk_icon_gong: 'tiny_sword',
  // The tiers of a companion's stars beside its passives.
  ...Object.fromEntries(['cheng', 'hong', 'zi'].map((color, tier) => [`img_jcxx_bqbao_${tier}`, `star_${color}`])),
  // The switch that locks a companion, and the buttons that lock a passive.
  img_xk_suodingdk: 'btn_green_xiao',
  img_xk_weisuodingdk: 'ui_field',
  img_xkjb_jiesuobtn: 'btn_green_xiao',
  img_xkjb_suodingbtn: 'btn_blue_xiao',
};
