export default {
  bg_night_realm: 'bg_stage_stars_blue',
  img_daily_score: 'menu_flame',
  img_mrrw_lbdk01: 'img_klqdk',
  img_mrrw_lbdk02: 'ui_card',
  icon_mission: 'menu_archery-target',
  icon_boundary: 'menu_meditation',
  icon_realm_voice: 'menu_sound-on',
  img_plot_pointer: 'ui_bubble_tail',
};
