import { expect, test } from 'vitest';
import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { HangNetCmd } from '#battle/modes/hang/HangNetCmd';
import { BattleConst } from '#battle/sim/data/BattleConst';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { DarkSingleNetCmd } from '#features/darkSingle/DarkSingleNetCmd';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { BattleModuleIdx as Battle } from '#net/protocol/BattleModuleIdx';
import { DarkSingleModuleIdx as DarkSingle } from '#net/protocol/DarkSingleModuleIdx';
import { HangModuleIdx as Hang } from '#net/protocol/HangModuleIdx';
import { PetModuleIdx as Pet } from '#net/protocol/PetModuleIdx';
import darkSingle from '#sandbox/features/darkSingle';
import { game } from '../../driver/GameDriver';
import { tapAndWait } from '../../driver/tapAndWait';
import { resetGame } from '../../resetGame';
import { receive } from '../journey';
import { differences, readHoldings } from './holdings';

const kills = () => HangBattleMgr.ins.debugCounters.killCount;

async function killOn(): Promise<void> {
  const before = kills();
  await game.until(() => kills() > before + 1, 'further kills');
  HangBattleMgr.ins.pause();
  await game.pass(1000);
}

async function fightBoss(): Promise<void> {
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  HangNetCmd.ins.attack();
  await game.until(() => BattleRoomMgr.ins.isFighting, 'the boss');
  await game.until(() => !BattleRoomMgr.ins.isFighting, 'the end of the battle');
  await game.pass(1000);
}

/** Looks into the dungeon on a new day, for which it pays the player. */
async function lookIntoDungeon(): Promise<void> {
  game.player.stateOf(darkSingle).drawDaily = false;
  DarkSingleNetCmd.ins.info();
  await game.pass(200);
  await game.open('DARK_SINGLE');
}

const AGAIN = 'ConfirmWin/重试';

/** Wins the dungeon, always through the upper door. Requests that got no answer are sent again. */
async function winDungeon(): Promise<void> {
  await game.open('DARK_SINGLE');
  await game.pass(600);
  game.tap('attackBtn');
  await game.untilSeen('exitBtn');
  const isOver = () => !game.sees('exitBtn') || game.sees('BattleVictoryScene');
  while (!isOver()) {
    await game.until(() => game.sees(AGAIN) || game.sees('doorHintTF') || isOver(), 'the doors or the end');
    if (game.sees(AGAIN)) await tapAndWait(AGAIN);
    else if (game.sees('doorHintTF')) game.tap('topDoor');
  }
  await game.pass(500);
  if (game.sees('BattleVictoryScene')) await tapAndWait('BattleVictoryScene/timeTF');
}

/** Wins a battle and taps its result away, as a victory without a verdict leads no further by itself. */
const win = (uiId: string, button: string) => async () => {
  await game.open(uiId);
  await game.pass(600);
  game.tap(button);
  await game.untilSeen('BattleVictoryScene');
  await game.pass(8000);
  game.tap('BattleVictoryScene/timeTF');
};

interface Report {
  module: number;
  command: number;
  /** A stage on top of the veteran's. */
  stage?: string;
  idleBattle?: boolean;
  /** From the login on, until all is quiet again. */
  play: () => unknown;
}

const REPORTS: Record<string, Report> = {
  'a kill of the idle battle': {
    module: Hang.MODULE,
    command: Hang.KILL_IDLE_MONSTER,
    idleBattle: true,
    play: killOn,
  },
  "a boss's defeat": { module: Battle.MODULE, command: Battle.UPLOAD_BATTLE_RESULT, play: fightBoss },
  'the victory in a daily copy': {
    module: Battle.MODULE,
    command: Battle.UPLOAD_BATTLE_RESULT,
    play: win('COPIES_BREAK', 'CopiesSelectWin/attackBtn'),
  },
  'the victory over a tier of the endless trial': {
    module: Battle.MODULE,
    command: Battle.UPLOAD_BATTLE_RESULT,
    stage: 'endlessClimb',
    play: win('ENDLESS', 'DemonTowerEnterScene/challengeBtn'),
  },
  'the claim of what came in while away': {
    module: Hang.MODULE,
    command: Hang.DRAW_OFFLINE_IDLE_REWARD,
    stage: 'away',
    play: () => game.tapWhenSeen('OfflineIdleRewardWin/drawBtn'),
  },
  "the claim of the dungeon's daily gift": {
    module: DarkSingle.MODULE,
    command: DarkSingle.DAILY_DRAW,
    play: lookIntoDungeon,
  },
  'a won attempt at the dungeon': { module: DarkSingle.MODULE, command: DarkSingle.FINISH, play: winDungeon },
  'the end of a map in the dungeon': { module: DarkSingle.MODULE, command: DarkSingle.FINISH_WAVE, play: winDungeon },
  'a companion made of fragments': {
    module: Pet.MODULE,
    command: Pet.COMPOSITE_FRAGMENT,
    play: receive('2_13111_6'),
  },
};

test.each(
  Object.entries(REPORTS).flatMap(([name, report]) =>
    (['request', 'reply'] as const).map((at) => [name, at, report] as const),
  ),
)('%s, cut off at its %s', async (_, at, { module, command, stage = 'veteran', idleBattle, play }) => {
  await game.login({ stages: ['veteran', stage], idleBattle });
  const { loginCount } = ModuleMgr.ins;
  const { cuts } = game.player.world;
  cuts.push({ module, command, at });
  await play();
  await game.until(() => cuts.length === 0 && ModuleMgr.ins.loginCount > loginCount, 'the line to be back');
  await game.pass(2000);
  const found = readHoldings();
  resetGame();
  await game.enter();
  await game.untilAnswered();
  expect(differences(found, readHoldings())).toBe('');
});
