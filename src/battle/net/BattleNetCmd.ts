import { Byte } from '#framework/core/Byte';
import { PushNetCmd, RegGlobalM, SingletonM } from '#framework/decorators';
import { lateView } from '#model/openView';
import { BattleModuleIdx } from '#net/protocol/BattleModuleIdx';
import { SocketConnection } from '#net/SocketConnection';
import type { BattleRecord, BattleUploadVo } from '../sim/data/BattleRecords';
import type { BattleEndVo } from '../view/room/BattleReport';
import { BattleRoomMgr } from '../view/room/BattleRoomMgr';
import { BattleFacade } from './BattleFacade';
import { BattleMsg } from './BattleMsg';
import type { MonsterLineup } from './records';

type Bytes = ArrayBuffer | Uint8Array;

/** The records of other players in a shared battle. The rest of a pushed report repeats this client's own records. */
const SHARED_RECORDS: ReadonlySet<string> = new Set(['JOIN_SCENE', 'EXIT_SCENE', 'DEATH', 'BOSS_HP']);

/** Requests and pushes of battles. Battles are computed here, and the server checks their result. */
@RegGlobalM('BattleNetCmd')
@SingletonM
export class BattleNetCmd extends BattleFacade {
  declare static readonly ins: BattleNetCmd;

  /** Views should use `MonsterLineups` instead, which keeps the answers. */
  viewMonsterLineup(monsterId: number, onDone: (lineup: MonsterLineup) => void, onRefused?: () => void): void {
    const tell = (lineup: MonsterLineup) => {
      this.tellLineup(lineup);
      onDone(lineup);
    };
    this.netViewMonsterLineup(`${monsterId}`, tell, onRefused);
  }

  viewMonstersLineup(monsterIds: readonly number[]): Promise<MonsterLineup[]> {
    return new Promise((resolve) => {
      this.netViewMonstersLineup(monsterIds, (lineups) => {
        this.tellLineup(lineups);
        resolve(lineups);
      });
    });
  }

  getLittleMonster(monsterId: number, index: number, callback: (lineup: MonsterLineup) => void): void {
    this.netGetLittleMonster(monsterId, index, callback);
  }

  async startBattle(): Promise<unknown> {
    return (await this.netStartBattle.ask())?.content;
  }

  async nextAction(): Promise<unknown> {
    return (await this.netNextAction.ask())?.content;
  }

  skipBattle(_unused: unknown, callback: (content: unknown) => void): void {
    this.netSkipBattle(callback, () => callback(undefined));
  }

  manualSkill(callback: (content: unknown) => void): void {
    this.netManualSkill(callback, () => callback(undefined));
  }

  /** The callback always runs. If it gets nothing from the server, the battle's own result counts. */
  uploadBattleResult(upload: BattleUploadVo, callback: (verdict: BattleEndVo | undefined) => void): void {
    this.netUploadBattleResult(upload, callback, (_code, verdict) => callback(verdict as BattleEndVo | undefined));
  }

  /** Ignored, because the battle ends with its own last record. */
  @PushNetCmd(BattleModuleIdx.PUSH_BATTLE_END)
  pushPushBattleEnd(): void {}

  @PushNetCmd(BattleModuleIdx.PUSH_BATTLE_REPORT)
  pushPushBattleReport(bytes: Bytes): void {
    const record = decode<BattleRecord>(bytes);
    // Very large HP values are sent as text, and 0 may be left out.
    if (record.type === 'BOSS_HP') record.hp = Number(record.hp ?? 0);
    if (SHARED_RECORDS.has(record.type)) BattleRoomMgr.ins.pushPushBattleReport(record);
  }

  /** Called when a battle against the boss of all players begins. */
  @PushNetCmd(BattleModuleIdx.PUSH_BATTLE_INIT_INFO_2G)
  pushPushBattleInitInfo(bytes: Bytes): void {
    BattleRoomMgr.ins.pushBattleInitInfo(decode(bytes));
    // `openUI` can't be used here, because it would send another attack.
    lateView('FamousBossScene')?.openUIVIew();
  }

  private tellLineup(lineup: MonsterLineup | MonsterLineup[]): void {
    this.updateModel(BattleMsg.GET_MONSTER_INFO, lineup);
  }
}

function decode<T>(bytes: Bytes): T {
  return SocketConnection.transfer.decode(new Byte(bytes)) as T;
}
