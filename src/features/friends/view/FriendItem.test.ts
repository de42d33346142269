import { expect, test } from 'vitest';
import { App } from '#framework/App';
import { ms, startGui } from '#test/startGui';
import { useSampleTables } from '#test/useTables';
import { createView } from '#ui/layout/bind';
import { FriendVo } from '../FriendVo';
import { FriendItem } from './FriendItem';

test('a friend who is offline is still called so after a minute', async () => {
  await useSampleTables();
  startGui();
  const item = createView(FriendItem);
  App.persist.addChildLast(item);
  const one = { id: '7', name: '侠客', level: 1, fight: 1, icon: 1, frameId: 1, sendPoint: false };
  item.dataSource = FriendVo.create({ ...one, online: false, logoutTime: 1 });
  item.setData(item.dataSource);
  ms(61_000);
  expect(item.stateTF.text).toBe('离线');
});
