import { CommonMenuData } from '#ui/widgets/menu/CommonMenuData';
import type { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { applyLimitLos, type JoinCondition } from '../guildRules';

/** Offers how a guild may take newcomers. */
export function offerConditions(
  menu: CommonSelectMenuButton,
  chosen: JoinCondition,
  onChosen: (condition: JoinCondition) => void,
): void {
  const entries = applyLimitLos().map((each) => new CommonMenuData(each.desc, each, each.id));
  menu.setMenu(entries, ({ data }) => data && onChosen(data));
  menu.showKeySelect(chosen.id);
}
