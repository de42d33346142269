import type { AngerManualInfo, BattleFighterVo, BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { BattleRecordVo } from '#battle/sim/data/BattleRecords';
import { BattleResult } from '#battle/sim/data/BattleResult';
import { SkillEditorConfig } from '#battle/sim/data/SkillEditorConfig';
import { sceneClassOf } from '#battle/sim/rooms/SHBattleRoomMgr';
import { Transfer } from '#net/codec/Transfer';
import skillEditor from '../data/skillEditor';
import type { GameWorld } from '../game/GameWorld';
import { withoutEmpties } from '../game/withoutEmpties';

type Side = BattleFighterVo | readonly BattleFighterVo[];

export interface Battle {
  /** Name of the `BattleType`. */
  type: string;
  /** One fighter, or a list of them. */
  attacker: Side;
  defender: Side;
  /** Another one for each battle of the world when left out. */
  seed?: number;
  /** The side that has won already, as an old record says: the others begin worn out. */
  winner?: 'A' | 'D';
  /** The anger skills of the battle that this one repeats, as the client has uploaded them. */
  angerManualInfos?: AngerManualInfo[];
}

type FoughtBattle = BattleRecordVo & { battleInitInfo: BattleInitInfo };

/** How many files of battles are kept; older ones have expired. */
const KEPT_FILES = 200;
/** No fighter brings more units. */
const UNITS_OF_FIGHTER = 10;
/** The share of their strength that losers keep. If they would still win, the next smaller share is tried. */
const WORN_OUT = [0.1, 0.01, 0.001] as const;
/** The same for old battles: whoever watches one is to see a fight. */
const WORN_OUT_IN_REPLAY = [1, 0.5, 0.25, ...WORN_OUT] as const;

/** How long each skill takes: the client reads it from the same file, and its battles have to go the same way. */
const timing = () => SkillEditorConfig.ins.decodeData(skillEditor.content());

const archive = () => ({
  seeds: 0,
  filed: 0,
  files: new Map<string, Uint8Array>(),
  /** Battles that are fought only when somebody wants to see them. */
  later: new Map<string, () => Battle>(),
});

/** What the client needs to fight the battle itself; it uploads the result. */
export function battleInitInfo(world: GameWorld, battle: Battle, wornOut: number = WORN_OUT[0]): BattleInitInfo {
  const { type, attacker, defender, winner, seed = ++world.shared(archive).seeds } = battle;
  const attackers = lineUp(attacker, 'A', winner === 'D' ? wornOut : 1);
  const defenders = lineUp(defender, 'D', winner === 'A' ? wornOut : 1);
  return {
    type,
    seed,
    attackerVo: attackers[0] ?? {},
    defendVo: defenders[0] ?? {},
    ...(Array.isArray(attacker) && { attackerList: attackers }),
    ...(Array.isArray(defender) && { defenderList: defenders }),
  };
}

/** The battle, fought to its end. The report can go into a reply; the client also finds it at its address. */
export function battleReport(world: GameWorld, battle: Battle): FoughtBattle {
  return fight(world, battle, nextAddress(world));
}

/** The address of a battle that is fought when its file is asked for: a list of old records costs nothing. */
export function laterReport(world: GameWorld, battle: () => Battle): string {
  const address = nextAddress(world);
  world.shared(archive).later.set(address, battle);
  return address;
}

export function hasAttackerWon(report: BattleRecordVo): boolean {
  return report.battleResult === BattleResult.ATTACK.name;
}

export function reportFile(world: GameWorld, address: string): Uint8Array | undefined {
  const { files, later } = world.shared(archive);
  const battle = later.get(address);
  if (battle) {
    later.delete(address);
    fight(world, battle(), address, WORN_OUT_IN_REPLAY);
  }
  return files.get(address);
}

function fight(
  world: GameWorld,
  battle: Battle,
  address: string,
  [first, ...others]: readonly [number, ...number[]] = WORN_OUT,
): FoughtBattle {
  world.shared(timing);
  let fought = fightOnce(world, battle, first);
  for (const wornOut of others) {
    if (!battle.winner || hasAttackerWon(fought) === (battle.winner === 'A')) break;
    fought = fightOnce(world, battle, wornOut);
  }
  const report = { ...fought, battleReportAddress: address };
  const { files } = world.shared(archive);
  files.set(address, packed(world, report));
  const [oldest = ''] = files.keys();
  if (files.size > KEPT_FILES) files.delete(oldest);
  return report;
}

function fightOnce(world: GameWorld, battle: Battle, wornOut: number): FoughtBattle {
  const info = battleInitInfo(world, battle, wornOut);
  const scene = new (sceneClassOf(info))();
  // The scene writes into the fighters that it is given.
  scene.initData(structuredClone(info));
  return { ...scene.quickBattle(battle.angerManualInfos), battleInitInfo: info };
}

/** The bytes in which battles travel, as a file and in a push. */
export function packed(world: GameWorld, value: unknown): Uint8Array {
  const transfer = new Transfer(true);
  transfer.describe(world.descriptionBytes);
  return new Uint8Array(transfer.encode(withoutEmpties(value)).buffer);
}

function nextAddress(world: GameWorld): string {
  return `reports/${++world.shared(archive).filed}.bin`;
}

function lineUp(fighters: Side, side: 'A' | 'D', strength: number): BattleFighterVo[] {
  const all = [fighters].flat().map((fighter, place) => onSide(fighter, side, place));
  for (const unit of strength < 1 ? all.flatMap(({ units }) => units ?? []) : []) {
    const worn = (name: string) => Math.ceil((unit.values?.[name] ?? 0) * strength);
    unit.values = { ...unit.values, HP: worn('HP'), HP_MAX: worn('HP_MAX'), ATTACK: worn('ATTACK') };
  }
  return all;
}

/** Records tell the side of a unit by the first letter of its id. `place` is the fighter's among those of the side. */
export function onSide(fighter: BattleFighterVo, side: 'A' | 'D', place = 0): BattleFighterVo {
  const first = place * UNITS_OF_FIGHTER + 1;
  const units = (fighter.units ?? []).map((unit, index) => ({ ...unit, id: `${side}${first + index}` }));
  const immortalInfos = (fighter.immortalInfos ?? []).map((info, index) => ({
    ...info,
    id: `${side}X${first + index}`,
  }));
  return { ...fighter, id: place ? `${side}F${place}` : side, attack: side === 'A', units, immortalInfos };
}
