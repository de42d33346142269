import { vi } from 'vitest';
import { BattleNetCmd } from '#battle/net/BattleNetCmd';
import { BaseBattleResultConfig } from '#battle/view/results/BaseBattleResultConfig';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import type { BaseBattleScene } from '#battle/view/room/BaseBattleScene';
import type { BattleEndVo, BattleInfo, ModuleObj } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { game } from '#test/driver/GameDriver';

/** Stands at both ends of a room: it takes the uploads in place of the server, and the results in place of a window. */
export class RoomProbe extends BaseBattleResultConfig {
  readonly results: { isWin: boolean; moduleObj: ModuleObj }[] = [];
  /** For each upload a function that answers it. */
  readonly replies: ((verdict?: BattleEndVo) => void)[] = [];
  /** While false the uploads stay unanswered, as on a line that is cut. */
  isAnswering = true;
  readonly onComplete = vi.fn();
  room!: BaseBattleScene;

  /** Enters the game and puts a probe into it. */
  static async start(): Promise<RoomProbe> {
    await game.login();
    const probe = new RoomProbe();
    for (const method of ['getResult', 'getTestResult'] as const) {
      vi.spyOn(BattleResultRegistry.ins, method).mockImplementation((report) => {
        probe.init(report);
        return probe;
      });
    }
    vi.spyOn(BattleNetCmd.ins, 'uploadBattleResult').mockImplementation(({ type, battleResult }, reply) => {
      probe.replies.push(reply);
      if (probe.isAnswering)
        queueMicrotask(() => reply({ result: battleResult, battleType: type, moduleObj: 'prize' }));
    });
    return probe;
  }

  /** Settles when the first blows are about to fall. */
  async enter(info: BattleInfo, flags: Partial<BaseBattleScene['data']['param']> = {}): Promise<void> {
    const rooms = BattleRoomMgr.ins;
    Object.assign(rooms.enter(info, this.onComplete, null, flags.isReplayReport) ?? {}, flags);
    this.room = rooms.getBattleRoom(('battleInitInfo' in info ? info.battleInitInfo : info).type) as BaseBattleScene;
    let hasBegun = false;
    this.room.once('Battle_Begin', this, () => {
      hasBegun = true;
    });
    const shown = this.results.length;
    await game.until(() => hasBegun || this.results.length > shown, 'the battle to begin');
  }

  untilResult(count = 1): Promise<void> {
    return game.until(() => this.results.length >= count, 'the result');
  }

  protected override openResult(isWin: boolean, moduleObj: ModuleObj): void {
    this.results.push({ isWin, moduleObj });
  }
}
