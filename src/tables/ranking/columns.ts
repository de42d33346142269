import { Jump } from '../core/columns';
import { Int, Lang, Rewards } from '../core/table';

/** What somebody can be the first of the server to reach with the card `baseId`. */
export const FirstAchievement = { id: Int, baseId: Int, achDesc: Lang, rewards: Rewards, openFun: Jump };
