export default {
  // The plates behind a server's name.
  img_dl_fwq: 'ui_card',
  img_dl_xflb: 'ui_card',
  img_dl_slts: 'seal_适龄提示',
  img_dl_slts_12: 'seal_适龄提示',
  // What wide screens show beside the stage.
  img_side_left: 'scene_side_left',
  img_side_right: 'scene_side_right',
};
