import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { DamageState } from '#battle/sim/data/DamageState';
import { App } from '#framework/App';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { MainScene } from '#main/scene/MainScene';
import type { Sample } from '../Sample';

const BLOW_MS = 130;

/** Blow after blow on three monsters at once, every other one critical; best seen as a row of pictures. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  MainScene.openUI();
  const { clientBattle: room, serverBattle } = HangBattleMgr.ins;
  const monsters = () => room?.unitMgr.filter((unit) => !unit.isAttacker && !unit.isDie) ?? [];
  while (monsters().length < 3) await TimeWaitFor.WaitForFrame(1);
  serverBattle?.pause();
  const heroX = room?.unitMgr.attackPlayer?.x ?? 0;
  for (const [i, monster] of monsters().slice(0, 3).entries()) {
    monster.mover?.clear();
    monster.pos(heroX + 200 + 70 * i, monster.y);
    for (let blow = 0; blow < 6; blow++) {
      App.timer.once(
        (blow + 1) * BLOW_MS + 20 * i,
        root,
        () => {
          monster.pops?.changeHp(-20400 - 700 * i, blow % 2 === 1 ? DamageState.CRITICAL : 0);
          monster.pops?.additionalHp(-710, 'HUO');
        },
        null,
        false,
      );
    }
  }
};
