import { Bool, Int, Lang, Text, table } from '../core/table';

/** Fortune cats, by activity id. */
export const FortuneCatConfigLO = table('FortuneCatConfigLO', {
  id: Int,
  isFestivalMode: Bool,
  /** Seconds of rest after the first draw. */
  secondResetTime: Int,
  /** Seconds of rest after each later one. */
  normalResetTime: Int,
  /** How often a video may refresh the offer. */
  advertisementNum: Int,
  advertisement: Text,
  bgImg: Text,
  topIconImg: Text,
  titleImg: Text,
  dkImg: Text,
  waitDescTF: Lang,
  strokeColor: Text,
});
