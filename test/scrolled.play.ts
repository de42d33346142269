import { expect, test } from 'vitest';
import { ScrollView } from '#engine/controls/ScrollView';
import { Director } from '#engine/scene/Director';
import type { Point } from '#engine/scene/Node';
import { ActivityModule } from '#features/activity/ActivityModule';
import { MainUIMgr } from '#framework/MainUIMgr';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { shownBelow } from '#test/driver/findShown';
import { game } from '#test/driver/GameDriver';
import { gain } from '#test/driver/onServer';
import { VList } from '#ui/list/VList';

/** Scrolls everything that can be scrolled, and returns where each of them is then. */
function scrollAll(): Map<string, () => Readonly<Point>> {
  const places = new Map<string, () => Readonly<Point>>();
  const middle = ({ x, y }: Readonly<Point>) => ({ x: Math.floor(x / 3), y: Math.floor(y / 3) });
  for (const node of shownBelow(Director.ins.root)) {
    const name = `${node.parent?.name}/${node.name}#${places.size}`;
    const [list, panel] = [node.getComponent(VList), node.getComponent(ScrollView)];
    if (list) {
      list.To(middle(list.scrollMaxOffset), null);
      places.set(name, () => ({ ...list.scrollOffset }));
    } else if (panel?.content) {
      panel.scrollToOffset(middle(panel.getMaxScrollOffset()));
      places.set(name, () => panel.getScrollOffset());
    }
  }
  return places;
}

/** Sends the news that the idle battle and the world tell all the time. */
function tellNews(): void {
  gain('2_1102_1,0_0_50');
  ActivityModule.ins.notifyActivityMainChange();
  TaskModule.ins.updateModel(TaskMsg.TASK_REFENCE);
}

test('a list that the player has scrolled stays there when news come', async () => {
  await game.login({ stages: ['veteran'] });
  const drawnBack: string[] = [];
  for (const { id } of UiSettingLO.getAll().filter((row) => MainUIMgr.ins.checkFun(row.id))) {
    MainUIMgr.ins.openFun(id);
    await game.pass(500);
    const places = [...scrollAll()];
    game.frames(2);
    const before = places.map(([, place]) => place());
    tellNews();
    await game.pass(150);
    for (const [index, [name, place]] of places.entries()) {
      const [from, to] = [before[index] as Point, place()];
      if (Math.hypot(to.x - from.x, to.y - from.y) > 1) drawnBack.push(`${id}: ${name}`);
    }
    MainUIMgr.ins.closeAllWinReturnToMainScene();
  }
  expect(drawnBack).toEqual([]);
});
