import { LookPicture } from '#ui/layout/look';
import { parcel } from '../content/parcel';

/** What every view is made of, and the pictures of the server choice. */
export default parcel({
  'art/*.svg': `${Object.values(LookPicture).join(' ')} img_login_bg scenery_swordsman scenery_crag img_dl_slts_12 img_dl_RECOMMEND img_dl_fwq`,
});
