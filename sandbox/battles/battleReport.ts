import type { BattleFighterVo, BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { BattleRecordVo } from '#battle/sim/data/BattleRecords';
import { BattleResult } from '#battle/sim/data/BattleResult';
import { SkillEditorConfig } from '#battle/sim/data/SkillEditorConfig';
import { SHBattleScene } from '#battle/sim/scene/SHBattleScene';
import { Transfer } from '#net/codec/Transfer';
import skillEditor from '../data/skillEditor';
import type { GameWorld } from '../game/GameWorld';

export interface Battle {
  /** Name of the `BattleType`. */
  type: string;
  attacker: BattleFighterVo;
  defender: BattleFighterVo;
  /** Another one for each battle of the world when left out. */
  seed?: number;
}

/** Older files have expired. */
const KEPT_FILES = 200;

/** How long each skill takes: the client reads it from the same file, and its battles have to go the same way. */
const timing = () => SkillEditorConfig.ins.decodeData(skillEditor.content());

const archive = () => ({ seeds: 0, filed: 0, files: new Map<string, Uint8Array>() });

/** What the client needs to fight the battle itself; it uploads the result. */
export function battleInitInfo(world: GameWorld, { type, attacker, defender, seed }: Battle): BattleInitInfo {
  return {
    type,
    seed: seed ?? ++world.shared(archive).seeds,
    attackerVo: onSide(attacker, 'A'),
    defendVo: onSide(defender, 'D'),
  };
}

/** The battle, fought to its end. The report can go into a reply; the client also finds it at its address. */
export function battleReport(world: GameWorld, battle: Battle): BattleRecordVo {
  world.shared(timing);
  const info = battleInitInfo(world, battle);
  const scene = new SHBattleScene();
  // The scene writes into the fighters that it is given.
  scene.initData(structuredClone(info));
  const kept = world.shared(archive);
  const report = { ...scene.quickBattle(), battleInitInfo: info, battleReportAddress: addressOf(++kept.filed) };
  const transfer = new Transfer(true);
  transfer.describe(world.descriptionBytes);
  kept.files.set(report.battleReportAddress, new Uint8Array(transfer.encode(report).buffer));
  kept.files.delete(addressOf(kept.filed - KEPT_FILES));
  return report;
}

export function hasAttackerWon(report: BattleRecordVo): boolean {
  return report.battleResult === BattleResult.ATTACK.name;
}

export function reportFile(world: GameWorld, address: string): Uint8Array | undefined {
  return world.shared(archive).files.get(address);
}

function addressOf(serial: number): string {
  return `reports/${serial}.bin`;
}

/** Records tell the side of a unit by the first letter of its id. */
export function onSide(fighter: BattleFighterVo, side: 'A' | 'D'): BattleFighterVo {
  const units = (fighter.units ?? []).map((unit, index) => ({ ...unit, id: `${side}${index + 1}` }));
  const immortalInfos = fighter.immortalInfos?.map((info, index) => ({ ...info, id: `${side}X${index + 1}` })) ?? [];
  return { ...fighter, id: side, attack: side === 'A', units, immortalInfos };
}
