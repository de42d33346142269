import { DarkSingleNetCmd } from '../../DarkSingleNetCmd';
import { DarkSingleBattleMgr } from '../DarkSingleBattleMgr';
import type { DSBattleScene } from '../DSBattleScene';
import { DarkSingleBossComingWin } from '../hud/DarkSingleBossComingWin';

/** The arrival of the boss. Monsters that still live stay. */
export class DarkSingleRefreshBossHandler {
  constructor(private readonly room: DSBattleScene) {}

  async run(): Promise<void> {
    const { room } = this;
    const driver = DarkSingleBattleMgr.ins;
    const { ins: net } = DarkSingleNetCmd;
    const hero = room.unitMgr.attackPlayer;
    driver.isRefresh = true;
    await room.finishWave(false);
    await room.during(DarkSingleBossComingWin.play(driver.single?.config.monsterId ?? 0));
    const boss = await room.insist(() => net.refreshBoss());
    // The hero may have been led to a blessing.
    if (hero) driver.getRoom()?.moveMainRole(hero.x, hero.y);
    driver.bringBoss(boss);
    const actor = room.unitMgr.getBossActor();
    actor?.attached.setPlayer(boss);
    room.hud.showBoss(actor);
  }
}
