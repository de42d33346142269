export default {
  // The gems, each in a cut and a colour of its own.
  gem_ruby: 'rupee_hong',
  gem_sun: 'topaz_cheng',
  gem_fury: 'amethyst_hong',
  gem_jade: 'rupee_lv',
  gem_rock: 'topaz_jin',
  gem_guard: 'amethyst_lv',
  gem_cloud: 'topaz_lan',
  gem_bolt: 'rupee_zi',
  gem_gale: 'amethyst_lan',
  // The kinds in a list of recipes: closed, and open.
  img_btn_jingmai_yeqian01: 'ui_button',
  img_btn_jingmai_yeqian02: 'btn_green',
};
