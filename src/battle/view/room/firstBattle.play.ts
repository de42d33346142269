import { expect, test } from 'vitest';
import { StoryComicScene } from '#login/role/view/StoryComicScene';
import { game } from '#test/driver/GameDriver';
import { BattleRoomMgr } from './BattleRoomMgr';

test('the comic shows a duel that its hero wins, before there is a role, and then goes on', async () => {
  await game.launch();
  void StoryComicScene.openUI();
  await game.untilSeen('skipBox');
  for (let page = 0; page < 4; page++) {
    game.tap('skipBox');
    game.tap('nextBtn');
  }
  await game.untilSeen('attackInfoView/少侠');
  const room = BattleRoomMgr.ins.getCurrentScene();
  expect(game.sees('StoryComicScene')).toBe(false);
  await game.until(() => room?.unitMgr.enemyPlayer?.isDie === true, 'the man in black to fall');
  await game.until(() => room?.isFinished === true, 'the result');
  room?.data.resultCfg?.closeResult();
  await game.untilSeen('startBtn');
});
