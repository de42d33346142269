export default {
  img_login_bg: 'scenery_sunrise',
  // The plates behind a server's name.
  img_dl_fwq: 'ui_card',
  img_dl_xflb: 'ui_card',
  img_dl_slts: 'seal_适龄提示',
  img_dl_slts_12: 'seal_十二周岁',
  // What wide screens show beside the stage. On a tablet their suns are out of sight.
  img_side_left: 'scene_side_b',
  img_side_right: 'scene_side_d',
  // The pages of the comic.
  bg_battle_manhua_1: 'panel_jianzhong_1',
  bg_manhua_2: 'panel_xueling_1',
  bg_manhua_3: 'panel_zhulin_2',
  bg_manhua_4: 'panel_xueling_3',
  bg_manhua_5: 'panel_DJ_1',
  img_cj_tx01: 'role_qiangke_nan',
  img_cj_xz01: 'role_qiangke_nan',
  img_cj_tx02: 'role_daoke_nv',
  img_cj_xz02: 'role_daoke_nv',
  img_cj_tx03: 'role_quanshi_nv',
  img_cj_xz03: 'role_quanshi_nv',
  img_cj_tx04: 'role_jianxia_nan',
  img_cj_xz04: 'role_jianxia_nan',
  img_cj_tx05: 'role_jianxia_2',
  img_cj_xz05: 'role_jianxia_2',
  img_cj_tx06: 'role_quanshi_2',
  img_cj_xz06: 'role_quanshi_2',
};
