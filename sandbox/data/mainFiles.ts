import { parcel } from '../content/parcel';

/** What every main scene shows at once, and the records of the bundles that it takes them from. */
export default parcel({
  'art/*.svg': `
    avatar_frame_wood battle_space fang_1 icon_boundary icon_lock icon_mission icon_plus img_zjm_qiehuandian01
    img_zjm_qiehuandian02 main_bar main_chevron main_dot main_dot_off main_fold_left main_fold_right main_home
    main_mask main_more main_selected main_tablet main_wash_bottom main_wash_top mainline_boss_plate menu_card-draw
    menu_chat-bubble menu_cycle menu_hourglass menu_kite menu_mountain-gate menu_mountain-road menu_ninja-heroic-stance
    menu_oni menu_ringing-bell menu_scroll-brush menu_scroll-unfurled menu_secret-book menu_shiny-purse
    menu_tattered-banner menu_treasure-map menu_water-fort menu_winged-sword normal_coin_copper normal_yuanbao red_dot
    tiny_coin_copper tiny_yuanbao`,
  '*/config.json': 'map sound spine',
});
