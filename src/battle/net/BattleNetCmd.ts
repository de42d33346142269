import { Byte } from '#framework/core/Byte';
import { PushNetCmd, RegGlobalM, SingletonM } from '#framework/decorators';
import type { NetCallback } from '#framework/NetSender';
import { lateView } from '#model/openView';
import { BattleModuleIdx } from '#net/protocol/BattleModuleIdx';
import { SocketConnection } from '#net/SocketConnection';
import type { BattleRecord, BattleUploadVo } from '../sim/data/BattleRecords';
import { BattleRoomMgr } from '../view/room/BattleRoomMgr';
import { BattleFacade } from './BattleFacade';
import { BattleMsg } from './BattleMsg';
import type { MonsterLineup } from './records';

// biome-ignore lint/suspicious/noExplicitAny: the content of battle replies depends on the command
type Content = any;
type ContentHandler = (content: Content) => void;
type Bytes = ArrayBuffer | Uint8Array;

/** What other players do to a battle that several fight at once. The rest of a pushed report is our own. */
const SHARED_RECORDS: ReadonlySet<string> = new Set(['JOIN_SCENE', 'EXIT_SCENE', 'DEATH', 'BOSS_HP']);

/** Requests and pushes of battles. The result of a battle that was fought here is checked by the server. */
@RegGlobalM('BattleNetCmd')
@SingletonM
export class BattleNetCmd extends BattleFacade {
  declare static readonly ins: BattleNetCmd;

  /** Nothing is called when the server refuses. */
  viewMonsterLineup(monsterId: number, callback?: (lineup: MonsterLineup) => void): void {
    this.netViewMonsterLineup(monsterId, this.whenAccepted(this.tellLineup, callback));
  }

  /** The promise stays open when the server refuses. */
  ayncViewMonsterLineup(monsterId: number): Promise<MonsterLineup> {
    return new Promise((resolve) => this.viewMonsterLineup(monsterId, resolve));
  }

  viewMonstersLineup(monsterIds: readonly number[]): Promise<Content> {
    return new Promise((resolve) => {
      this.netViewMonstersLineup(monsterIds, this.whenAccepted(this.tellLineup, resolve));
    });
  }

  getLittleMonster(monsterId: number, index: number, callback: ContentHandler): void {
    this.netGetLittleMonster(monsterId, index, this.whenAccepted(callback));
  }

  startBattle(): Promise<Content> {
    return new Promise((resolve) => this.netStartBattle(contentTo(resolve)));
  }

  nextAction(): Promise<Content> {
    return new Promise((resolve) => this.netNextAction(contentTo(resolve)));
  }

  skipBattle(_unused: unknown, callback: ContentHandler): void {
    this.netSkipBattle(contentTo(callback));
  }

  manualSkill(callback: ContentHandler): void {
    this.netManualSkill(contentTo(callback));
  }

  /** The callback runs whatever the server says; without content the battle's own result holds. */
  uploadBattleResult(upload: BattleUploadVo, callback: ContentHandler): void {
    this.netUploadBattleResult(upload, contentTo(callback));
  }

  /** The battle ends with its own last record. */
  @PushNetCmd(BattleModuleIdx.PUSH_BATTLE_END)
  pushPushBattleEnd(): void {}

  @PushNetCmd(BattleModuleIdx.PUSH_BATTLE_REPORT)
  pushPushBattleReport(bytes: Bytes): void {
    const record = decode<BattleRecord>(bytes);
    if (SHARED_RECORDS.has(record.type)) BattleRoomMgr.ins.pushPushBattleReport(record);
  }

  /** A battle against the boss of all players begins. */
  @PushNetCmd(BattleModuleIdx.PUSH_BATTLE_INIT_INFO_2G)
  pushPushBattleInitInfo(bytes: Bytes): void {
    BattleRoomMgr.ins.pushBattleInitInfo(decode(bytes));
    // Not by `openUI`: that would send another attack.
    lateView('FamousBossScene')?.openUIVIew();
  }

  private tellLineup(content: Content): void {
    this.updateModel(BattleMsg.GET_MONSTER_INFO, content);
  }

  private whenAccepted(...handlers: (ContentHandler | undefined)[]): NetCallback {
    return ({ code, content }) => {
      if (code === 0) for (const handler of handlers) handler?.call(this, content);
    };
  }
}

function contentTo(handler: ContentHandler): NetCallback {
  return (reply) => handler(reply?.content);
}

function decode<T>(bytes: Bytes): T {
  return SocketConnection.transfer.decode(new Byte(bytes)) as T;
}
