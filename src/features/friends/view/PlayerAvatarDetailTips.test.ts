import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { NodeLike } from '#engine/scene/Component';
import { Node, toNode } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { PlayerModule } from '#model/player/PlayerModule';
import { recordTips } from '#test/recordTips';
import { frames, startGui } from '#test/startGui';
import { useSampleTables } from '#test/useTables';
import { LayerType } from '#ui/layers/LayerType';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { SocialityModule } from '../SocialityModule';
import { SocialityNetCmd } from '../SocialityNetCmd';
import { PlayerAvatarDetailTips } from './PlayerAvatarDetailTips';
import './PlayerAvatarDetailTips';

async function open(playerId: Id): Promise<PlayerAvatarDetailTips> {
  const head = new Node().size(96, 96);
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(head);
  await TipsMgr.show(head, PlayerAvatarDetailTips, playerId);
  frames(2);
  return TipsMgr.ins.tips as PlayerAvatarDetailTips;
}

const tap = (target: NodeLike) => toNode(target).event(NodeEvent.TOUCH_END);

beforeEach(async () => {
  await useSampleTables();
  startGui();
});

afterEach(() => vi.restoreAllMocks());

test('what is known of a player is forgotten when another one is asked for, and a late answer is ignored', async () => {
  const answers = new Map<unknown, (player: object) => void>();
  vi.spyOn(PlayerModule.ins, 'viewOther').mockImplementation(
    (id) => new Promise((resolve) => answers.set(id, resolve as never)),
  );
  const asked: unknown[] = [];
  vi.spyOn(SocialityNetCmd.ins, 'applyFriend').mockImplementation((ids) => asked.push(ids));
  const answer = async (id: number) => {
    answers.get(id)?.({ playerBaseVo: { id, name: `侠客${id}`, level: 3, icon: 1, iconOutLine: 1 } });
    await Promise.resolve();
  };

  let tips = await open(7);
  await answer(7);
  expect([tips.nameTF.text, tips.corpsNameTF.text]).toEqual(['侠客7', '无']);
  TipsMgr.ins.removeStackOnce();
  tips = await open(8);
  tap(tips.addFriendBtn);
  tap(tips.addBlackBtn);
  await answer(8);
  await answer(7);
  expect([tips.nameTF.text, asked, TipsMgr.ins.tips]).toEqual(['侠客8', [], tips]);
  tap(tips.addFriendBtn);
  expect([asked, TipsMgr.ins.tips]).toEqual([[[8]], undefined]);
});

test('the button follows when the other player ends the friendship', async () => {
  const playerBaseVo = { id: 9, name: '侠客', level: 3, icon: 1, iconOutLine: 1, roleId: 1 };
  vi.spyOn(PlayerModule.ins, 'viewOther').mockResolvedValue({ playerBaseVo, shortId: 1, blockId: 1 });
  const record = { id: 9, name: '侠客', level: 3, fight: 1, icon: 1, frameId: 1 };
  SocialityModule.ins.onApplyAgreePush({ ...record, online: true, sendPoint: false, logoutTime: 0 });
  const tips = await open(9);
  expect(tips.addFriendBtn.text).toBe('删除好友');
  SocialityModule.ins.onSelfBeRemovedPush(9);
  frames(1);
  expect(tips.addFriendBtn.text).toBe('添加好友');
});

test('nobody blacklists themselves', async () => {
  const shown = recordTips();
  const id = PlayerModule.ins.id;
  const own = {
    playerBaseVo: { id, name: '我', level: 1, icon: 1, iconOutLine: 1, roleId: 1 },
    shortId: 1,
    blockId: 1,
  };
  vi.spyOn(PlayerModule.ins, 'viewOther').mockResolvedValue(own);
  const tips = await open(id);
  tap(tips.addBlackBtn);
  expect([shown.toasts, TipsMgr.ins.tips]).toEqual([['不能添加自己为黑名单'], tips]);
});
