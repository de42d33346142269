import { SeekWaySplitGroupConfigLO } from '#tables/seekWay/SeekWaySplitGroupConfigLO';
import { CommonMenuData } from '#ui/widgets/menu/CommonMenuData';
import type { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { SeekWayModule } from './SeekWayModule';

/** Fills a menu with the season's groups. The given one is chosen, else the first, and handed to `onSelect` at once. */
export function showGroups(
  menu: CommonSelectMenuButton,
  onSelect: (group: number) => void,
  chosen = SeekWayModule.ins.group,
): void {
  const groups = SeekWaySplitGroupConfigLO.getAll();
  const entries = groups.map(({ id, name }) => new CommonMenuData(name, id, id));
  const [first] = groups;
  const group = groups.some(({ id }) => id === chosen) ? chosen : first?.id;
  menu.setMenu(entries, ({ data }) => data !== undefined && onSelect(data));
  if (group === undefined) return;
  menu.showKeySelect(group);
  onSelect(group);
}
