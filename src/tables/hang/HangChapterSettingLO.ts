import { Int, Lang, Rewards, Text, table } from '../core/table';

/** Chapters of the idle main line. */
export const HangChapterSettingLO = table('HangChapterSettingLO', {
  id: Int,
  name: Lang,
  title: Lang,
  /** Two texts joined by "_". */
  desc: Lang,
  sound: Text,
  mapId: Text,
  effectURL: Text,
  winBg: Text,
  chapterReward: Rewards,
});
