/** The cart of a quality. */
export const cartPicture = (quality: number): string => `img_rcbxfy_biaoche0${quality}`;

/** The picture of every stronghold, in windows. */
export const STRONGHOLD_PICTURE = 'img_rcbxfy_linshijianzu01';
