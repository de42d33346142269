/** Plates under a name, for the qualities from 1 on. */
const QUALITY_BARS = [
  'img_common_dk07bt',
  'img_common_dk06bt',
  'img_common_dk05bt',
  'img_common_dk04bt',
  'img_common_dk03bt',
];

export const qualityBar = (quality: number) => QUALITY_BARS[quality - 1] ?? '';
