import { bar } from '../controls';
import { QUALITY_COLORS } from '../palette';

export default {
  // The treasure hunt.
  img_lldb_bg01: 'bg_stage_dunes_orange',
  img_lldb_pmbg: 'ui_plate',
  img_lldb_anniu01: 'ui_selected',
  img_lldb_jdt01: 'ui_bar_fill',
  img_zxmb_jdt01: () => bar(QUALITY_COLORS[3], true),
  // The hero trials.
  img_lldb_bg: 'bg_stage_dunes_orange',
  img_lldb_juesemenbang: 'ui_emblem_crossed-sabres',
  img_lldb_zjm_dk01: 'ui_plate',
  img_lldb_dikuang02: 'ui_plate',
  img_bpfb_yqbg02: 'ui_card',
  img_lldb_xuanzhong: 'ui_plate',
  img_lldb_zjm_txk: 'ui_plate',
  // The sign-in.
  img_lldb_mrdl_bg: 'ui_banner_dunes_orange',
  img_lldb_mrdl_mb01: 'ui_emblem_oasis',
  img_lldb_mrdl_tianshubg: 'ui_card',
  img_lldb_mrdl_7tbg: 'ui_banner_dunes_orange',
  img_lldb_mrdl_tianshubg_xz: 'ui_selected',
  img_lldb_mrdl_7tbg_xz: 'ui_selected',
  // The exchange, the rewards for charging, the boost gifts.
  img_lldb_xsdh_bg01: 'ui_banner_dunes_orange',
  img_lldb_xsdh_bg02: 'ui_emblem_amphora',
  img_lldb_xsdh_dk01: 'ui_plate',
  img_lldb_xsdh_hszz: 'ui_mask',
  img_lldb_xiaoluotuo: 'ui_emblem_camel-head',
  img_common_yigoumai: 'seal_已购',
  img_lldb_lclb_bg01: 'ui_banner_dunes_orange',
  img_lldb_lclb_dk02: 'ui_plate',
  img_lldb_dbzl_dk01: 'ui_card',
  img_lldb_dk_liebiao: 'ui_card',
  img_lldb_di_dk: 'ui_banner_dunes_orange',
  img_lldb_juese_xx: 'ui_emblem_magic-lamp',
  img_fphd_wenzidi: 'ui_plate',
};
