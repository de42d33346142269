export default {
  ...Object.fromEntries(
    ['壹', '贰', '叁'].flatMap((numeral, index) => [
      [`img_wfbz_fa0${index + 1}`, `seal_${numeral}`],
      [`img_wfbz_fa0${index + 1}_xiao`, `tiny_seal_${numeral}`],
    ]),
  ),
  img_btn_wx_wxgm_yeqian01: 'tab_off',
  img_btn_wx_wxgm_yeqian02: 'tab_on',
};
