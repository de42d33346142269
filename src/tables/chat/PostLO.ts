import { Int, Lang, Text, table } from '../core/table';

/** Notices of the server. The row -1 stands for those that bring their own text. */
export const PostLO = table('PostLO', {
  id: Int,
  /** With markup and markers. */
  template: Lang,
  /** Only players who meet it see the notice. */
  condition: Text,
  /** Where it goes: numbers of `ClientChannelType`, joined by commas. */
  show: Text,
  type: Int,
  /** How many times the notice passes on the banner. */
  scrollTimes: Int,
  sortId: Int,
});
