import { expect, test, vi } from 'vitest';
import { HttpHelper } from '#framework/loader/HttpHelper';
import { StoryComicScene } from '#login/role/view/StoryComicScene';
import { game } from '#test/driver/GameDriver';
import { BattleRoomMgr } from './BattleRoomMgr';

test.each([0, 2])(
  'the comic shows a duel that its hero wins, with its tables lost %i times, and then continues',
  async (losses) => {
    const { http } = HttpHelper;
    let asked = 0;
    vi.spyOn(HttpHelper, 'http').mockImplementation((address, options) =>
      address.includes('tables') && ++asked <= losses ? Promise.resolve(null) : http(address, options),
    );
    game.resetWorld();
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
  },
);
