import { chest } from '../chests';

const QUALITIES = [1, 2, 3, 4, 5];

/** A treasure box, as an icon of any size and on the score box. */
export default Object.fromEntries(
  QUALITIES.flatMap((quality) => [
    [`tiny_chest_${quality}`, () => chest(quality, 48)],
    [`chest_${quality}`, () => chest(quality, 128)],
    [`normal_chest_${quality}`, () => chest(quality, 128)],
    [`big_chest_${quality}`, () => chest(quality, 256)],
    [`img_kxz_tx0${quality}`, () => chest(quality, 128)],
  ]),
);
