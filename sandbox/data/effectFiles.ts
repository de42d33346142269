import { parcel } from '../content/parcel';

/** What moves on every main scene. It comes when the scene can be seen. */
export default parcel({
  'spine/*.json spine/*.atlas spine/*.svg': `
    fx_dianji_hit fx_xuanzhong fx_zjm_icon_zhandou01 ui_guide_hand ui_jingjie_halo ui_task_banner ui_task_liuguang
    zhiyuan`,
});
