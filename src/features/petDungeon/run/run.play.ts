import { expect, test, vi } from 'vitest';
import { BattleConst } from '#battle/sim/data/BattleConst';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { DAY_MS } from '#framework/core/durations';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { BagModule } from '#model/bag/BagModule';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { AutoRewardMgr } from '#model/reward/AutoRewardMgr';
import { PetDungeonModuleIdx as Idx } from '#net/protocol/PetDungeonModuleIdx';
import mail from '#sandbox/features/mail';
import sandbox from '#sandbox/features/petDungeon';
import { levelOf } from '#sandbox/functions/levels';
import { amountsOf, merged } from '#sandbox/game/records';
import { Item } from '#sandbox/tables/petDungeon/dungeon';
import { LevelSettingLO } from '#tables/player/LevelSettingLO';
import { game } from '#test/driver/GameDriver';
import { refuseResult } from '#test/driver/refuseResult';
import { tapAndWait } from '#test/driver/tapAndWait';
import { BoxState, PetDungeonMonsterBuffManager, PetDungeonMonsterManager } from '../events/fightEvents';
import { PetDungeonBuffManager } from '../events/PetDungeonBuffManager';
import { PetDungeonInitSkillManager } from '../events/PetDungeonInitSkillManager';
import { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';
import { PetDungeonEventUIManager } from './PetDungeonEventUIManager';

const CARD = 'PetDungeonSkillChooseItem';
const run = () => PetDungeonModule.ins.run;
const server = () => game.player.stateOf(sandbox);
const ownedOf = (itemId: number) => BagModule.ins.getItemNumByBaseID(itemId);

async function login(...stages: string[]): Promise<void> {
  await game.login({ stages: ['veteran', ...stages] });
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
}

/** Does whatever the run waits for. */
async function step(): Promise<void> {
  const event = run().currentEvent;
  if (game.sees(CARD)) game.tap(CARD);
  else if (game.sees('PetDungeonFindBoxWIn')) game.tap('PetDungeonFindBoxWIn/sureBtn');
  else if (game.sees('BattleVictoryScene')) game.tap('BattleVictoryScene/timeTF');
  else if (game.sees('BattleFailScene')) game.tap('BattleFailScene/timeTF');
  else if (event instanceof PetDungeonInitSkillManager) event.openSelectSkillWin();
  else if (event instanceof PetDungeonMonsterBuffManager && event.state === BoxState.WON) event.openFindBoxBtn();
  else if (event instanceof PetDungeonMonsterManager && event.isShowBtn) event.challengeBoss();
  else if (event) event.start();
  else if (run().isEventFinishedButNotAllFinished()) void PetDungeonNetCmd.ins.explore();
  else if (run().checkIsCanNextDay()) void PetDungeonNetCmd.ins.nextDay();
  await game.pass(700);
}

/** Opens a won box and takes a buff out of it. */
async function openBox(box: PetDungeonMonsterBuffManager): Promise<void> {
  box.openFindBoxBtn();
  await game.pass(700);
  game.tap('PetDungeonFindBoxWIn/sureBtn');
  await game.untilSeen(CARD);
  // The cards take no tap before a player can have read them.
  await game.pass(300);
}

async function walkUntil(isThere: () => boolean, steps = 300): Promise<void> {
  while (!isThere() && steps-- > 0) await step();
  expect(isThere()).toBe(true);
}

test('a run is paid once and leads through all days to the boss; only what is chosen comes home', async () => {
  await login();
  const [tokens, jade] = [ownedOf(Item.TOKEN), ownedOf(Item.JADE)];
  const begun = await Promise.all([
    PetDungeonEventUIManager.ins.startExplore(),
    PetDungeonEventUIManager.ins.startExplore(),
    game.pass(500),
  ]);
  expect([begun.slice(0, 2), ownedOf(Item.TOKEN)]).toEqual([[true, false], tokens - 1]);

  await walkUntil(() => game.sees('PetDungeonResultWin'));
  expect([run().isAlive, run().info.pack.length > 6, ownedOf(Item.JADE)]).toEqual([true, true, jade]);
  const [first] = run().info.pack;
  game.tap('PetDungeonResultRewItem#1');
  game.tap('PetDungeonResultWin/sureBtn');
  await game.tapWhenSeen('ConfirmWin/sureBtn');
  await game.closeRewards();
  expect([PetDungeonModule.ins.level, ownedOf(Item.JADE)]).toEqual([4, jade + (first?.amount ?? 0)]);
});

test('a choice that is on its way is not offered again', async () => {
  await login();
  await Promise.all([PetDungeonEventUIManager.ins.startExplore(), game.pass(500)]);
  const skill = run().currentEvent as PetDungeonInitSkillManager;
  skill.openSelectSkillWin();
  await game.tapWhenSeen(CARD);
  skill.openSelectSkillWin();
  await game.pass(500);
  expect(game.sees(CARD)).toBe(false);

  await walkUntil(() => game.sees(CARD) && run().currentEvent instanceof PetDungeonBuffManager);
  game.tap(CARD);
  PetDungeonEventUIManager.ins.retry();
  await game.pass(500);
  expect(game.sees(CARD)).toBe(false);
});

test('a refused choice comes again, and so does a box whose buff was refused', async () => {
  await login('petDungeonRun', 'petDungeonBox');
  const box = run().currentEvent as PetDungeonMonsterBuffManager;
  const owned = run().info.obtainBuffIds.length;
  const refuseOnce = () => game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.SELECT_BUFF, at: 'refusal' });
  box.start();
  await openBox(box);
  refuseOnce();
  game.tap(CARD);
  await game.pass(500);
  expect([box.state, box.isShowBtn, run().info.obtainBuffIds.length]).toEqual([BoxState.WON, true, owned]);
  await openBox(box);
  game.tap(CARD);
  await game.pass(500);
  expect([run().currentEvent, run().info.obtainBuffIds.length]).toEqual([undefined, owned + 1]);

  server().waitSelectBuffIds = [1, 2, 3];
  run().gain({ waitSelectBuffIds: [1, 2, 3] });
  const choices = [
    PetDungeonEventUIManager.ins.checkIsSelectSkillOrBuff(),
    PetDungeonEventUIManager.ins.checkIsSelectSkillOrBuff(),
  ];
  refuseOnce();
  await game.tapWhenSeen(CARD);
  expect(await Promise.all([...choices, game.pass(500)])).toEqual([false, false, undefined]);
  PetDungeonEventUIManager.ins.retry();
  await game.tapWhenSeen(CARD);
  await game.pass(500);
  expect(run().info.obtainBuffIds).toEqual(server().obtainBuffIds);
});

test('a choice that brings the next one is followed by it at once', async () => {
  await login('petDungeonRun', 'petDungeonRest');
  vi.spyOn(PetDungeonNetCmd.ins, 'selectBuff').mockImplementationOnce(async (_index, buffId) => {
    run().updateSelectBuff(buffId);
    run().gain({ waitSelectBuffIds: [4, 5] });
    return {};
  });
  run().gain({ waitSelectBuffIds: [1, 2, 3] });
  void PetDungeonEventUIManager.ins.checkIsSelectSkillOrBuff();
  await game.tapWhenSeen(CARD);
  await game.pass(500);
  expect([game.sees(`${CARD}#2`), game.sees(`${CARD}#3`)]).toEqual([true, false]);
});

test('after a reconnection the run stands where it stood, without the windows of before', async () => {
  await login('petDungeonRun');
  const log = () =>
    run().eventRecord.map(({ content, valueList = [] }) => [
      content,
      ...valueList.map(({ value }) => (typeof value === 'object' ? value.amount : value)),
    ]);
  const reconnect = async () => {
    const { info } = run();
    game.player.line?.cut();
    await game.until(() => run().info !== info, 'the new login');
    await game.pass(300);
    run().currentEvent?.start();
  };
  run().currentEvent?.start();
  await walkUntil(() => game.sees(CARD));
  let told = log();
  await reconnect();
  expect([game.sees(CARD), log()]).toEqual([false, told]);
  expect((run().currentEvent as PetDungeonMonsterBuffManager).state).toBe(BoxState.WON);

  await walkUntil(() => run().checkIsCanNextDay() && run().info.days === 3);
  told = log();
  await reconnect();
  expect(log(), 'what boxes have brought and robbers have said').toEqual(told);
});

test('a player whose pet dies keeps the pack to choose from, and then begins anew', async () => {
  await login('petDungeonRun', 'petDungeonFaint');
  await walkUntil(() => game.sees('PetDungeonResultWin/力竭而归'), 20);
  const most = () => Number(game.text('PetDungeonResultWin/numTF').split('/')[1]);
  const withPet = most();
  PetDungeonNetCmd.ins.selectPet(-1);
  await game.until(() => most() < withPet, 'the pack of who goes alone');
  game.tap('PetDungeonResultWin/一键选取');
  game.tap('PetDungeonResultWin/sureBtn');
  await game.closeRewards();
  const begun = await Promise.all([PetDungeonEventUIManager.ins.startExplore(), game.pass(500)]);
  expect([begun[0], PetDungeonModule.ins.level, run().info.pack]).toEqual([true, 3, []]);
});

test('a monster whose fall the server refuses to judge still stands in the way', async () => {
  await login('petDungeonRun');
  const monster = run().currentEvent as PetDungeonMonsterManager;
  refuseResult();
  monster.challengeBoss();
  await game.until(() => BattleRoomMgr.ins.isFighting, 'the battle');
  await game.until(() => game.sees('点击任意处继续'), 'the result');
  await tapAndWait('点击任意处继续');
  await game.pass(3000);
  expect([run().currentEvent === monster, run().info.finishEvent]).toEqual([true, false]);
});

test('a victory whose verdict is late leads to the box that the server has opened with it', async () => {
  await login('petDungeonRun');
  vi.spyOn(BattleRoomMgr.ins, 'enter').mockImplementation((_info, onDone) => {
    Object.assign(server(), { monsterId: 0, waitSelectBuffIds: [1, 2, 3] });
    onDone?.(true, {});
    return null;
  });
  (run().currentEvent as PetDungeonMonsterManager).challengeBoss();
  await game.pass(500);
  expect((run().currentEvent as PetDungeonMonsterBuffManager).state).toBe(BoxState.WON);
});

test('a pet that outlives the boss without beating it has not won', async () => {
  await login('petDungeonRun', 'petDungeonBoss');
  vi.spyOn(BattleRoomMgr.ins, 'enter').mockImplementation((_info, onDone) => {
    onDone?.(false, { curHp: 3 });
    return null;
  });
  (run().currentEvent as PetDungeonMonsterManager).challengeBoss();
  await game.untilSeen('PetDungeonResultWin/力竭而归');
});

test('the season ends under an open choice: it closes, and the next one begins at the first level', async () => {
  await login('petDungeonRun', 'petDungeonBox');
  await openBox(run().currentEvent as PetDungeonMonsterBuffManager);
  const { pack } = server();
  await game.skip(15 * DAY_MS);
  await game.pass(1000);
  expect([game.sees(CARD), PetDungeonModule.ins.level, run().currentEvent]).toEqual([false, 1, undefined]);
  const letter = game.player.stateOf(mail).receives.find(({ title }) => title === '秘境所得');
  expect(letter?.attachment).toEqual(merged(amountsOf(pack)));
  expect(PetDungeonModule.ins.checkEntry()).toBe(true);
});

test.each([
  { what: 'whose boss fell', more: {}, reached: 3 },
  { what: 'whose last day was not over', more: { eventIndex: 0 }, reached: 2 },
])('a level $what before the season’s end leaves the player at $reached', async ({ more, reached }) => {
  await login('petDungeonRun', 'petDungeonBoss');
  Object.assign(server(), { monsterId: 0, historyLv: 2, ...more });
  await game.skip(15 * DAY_MS);
  expect([server().level, server().historyLv]).toEqual([0, reached]);
});

test('a first day that the line has swallowed is asked for again', async () => {
  await login();
  await Promise.all([PetDungeonEventUIManager.ins.startExplore(), game.pass(500)]);
  (run().currentEvent as PetDungeonInitSkillManager).openSelectSkillWin();
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.NEXT_DAY, at: 'request' });
  const { info } = run();
  await game.tapWhenSeen(CARD);
  await game.until(() => run().info !== info, 'the new login');
  (run().currentEvent as PetDungeonInitSkillManager).openSelectSkillWin();
  await game.pass(500);
  expect([run().info.days, server().days]).toEqual([1, 1]);
});

test('a gift whose answer is overtaken by older login data is taken once, and the run goes on', async () => {
  await login('petDungeonRun', 'petDungeonRest');
  await Promise.all([PetDungeonNetCmd.ins.explore(), game.pass(500)]);
  const before = structuredClone(run().info);
  run().currentEvent?.start();
  ModuleMgr.ins.loginCount++;
  PetDungeonModule.ins.onInit(before);
  await game.pass(500);
  expect([run().info.finishEvent, run().currentEvent, run().info.pack]).toEqual([true, undefined, server().pack]);
});

test('a dungeon that opens by a level-up has a season, and the player can pay for a run', async () => {
  await game.login();
  const isBelow = ({ id }: { id: number }) => id < levelOf('PET_DUNGEON');
  const exp = LevelSettingLO.getAll().reduce((sum, row) => sum + (isBelow(row) ? row.exp : 0), 0);
  expect([PetDungeonModule.ins.isOpen(), PetDungeonModule.ins.isShow()]).toEqual([false, false]);
  AutoRewardMgr.autoWriteInPush(game.player.give([{ type: 'EXP', code: 0, amount: exp }]));
  await game.until(() => PetDungeonModule.ins.isShow(), 'the season');
  const begun = await Promise.all([PetDungeonEventUIManager.ins.startExplore(), game.pass(500)]);
  expect([begun[0], run().currentEvent?.eventType]).toEqual([true, 'INIT_SKILL']);
});
