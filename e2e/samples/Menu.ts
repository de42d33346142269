import { createView } from '#ui/layout/bind';
import { CommonMenuAlign, CommonMenuData } from '#ui/widgets/menu/CommonMenuData';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import type { Sample } from '../Sample';

/** Drop-down menus: open with a scrolling list, open upwards with pictures, and closed. */
export const sample: Sample = ({ root }) => {
  const add = (x: number, y: number, members: Partial<CommonSelectMenuButton>) => {
    const button = Object.assign(createView(CommonSelectMenuButton), members);
    root.addChildLast(button.pos(x, y));
    return button;
  };
  const qualities = ['全部', '凡品', '良品', '上品', '极品', '绝世', '神品'].map(
    (name, key) => new CommonMenuData(name, null, key),
  );
  const down = add(-200, 400, { maxH: 360 });
  down.setMenu(qualities, () => {});
  down.showKeySelect(3);
  down.showMenu();

  const schools = ['少林', '武当', '峨眉'].map((name) =>
    Object.assign(new CommonMenuData(name, null, name), { image: `badge_${name[0]}`, align: CommonMenuAlign.LEFT }),
  );
  const up = add(200, -200, { isUp: true });
  up.setMenu(schools, () => {});
  up.showMenu();

  add(200, 400, {}).setMenu(qualities, () => {});
};
