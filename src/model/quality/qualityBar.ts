/** Plates under a name, by quality from 1. */
const QUALITY_BARS = [
  'img_common_dk07bt',
  'img_common_dk06bt',
  'img_common_dk05bt',
  'img_common_dk04bt',
  'img_common_dk03bt',
];

export const qualityBar = (quality: number) => QUALITY_BARS[quality - 1] ?? '';
