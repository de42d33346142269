import { Attrs } from '../core/columns';
import { dict, Int, Lang, Rewards, Text, table } from '../core/table';

/** Moves of martial arts. */
export const MartialArtsZhaoShiConfigLO = table('MartialArtsZhaoShiConfigLO', {
  id: Int,
  name: Lang,
  desc: Lang,
  icon: Text,
  minIcon: Text,
  quality: Int,
  attrs: Attrs,
  skillTag2Lv: dict(Int),
  /** One of these comes from a draw in place of a move that is owned already. */
  fragmentRewards: Rewards,
});
