import { describe, expect, test, vi } from 'vitest';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { TouchInput } from '#engine/input/TouchInput';
import { Label } from '#engine/text/Label';
import { MartialArtsEquipMgr } from '#features/martialArtsEquip/model/MartialArtsEquipMgr';
import { RewardSO } from '#model/reward/RewardSO';
import { DarkSingleModuleIdx as Idx } from '#net/protocol/DarkSingleModuleIdx';
import darkSingle from '#sandbox/features/darkSingle';
import { DreamItem } from '#sandbox/tables/darkSingle/dreams';
import { DarkSingleMapConfigLO } from '#tables/darkSingle/DarkSingleMapConfigLO';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { DarkSingleBattleMgr } from './battle/DarkSingleBattleMgr';
import { DSBattleScene } from './battle/DSBattleScene';
import { DarkSingleDropMgr } from './DarkSingleDropMgr';
import { DarkSingleModule } from './DarkSingleModule';
import { DarkSingleNetCmd } from './DarkSingleNetCmd';

const driver = () => DarkSingleBattleMgr.ins;
const owned = (id: number) => new RewardSO(`2_${id}_1`).parser?.getTotalNum();

async function openEntrance(): Promise<void> {
  await game.login({ stages: ['veteran'] });
  await game.open('GAMEPLAY_LIST');
  await game.untilSeen('GameplayListScene/itemOne/box');
  game.tap('GameplayListScene/itemOne');
  await game.untilSeen('attackBtn');
  await game.pass(600);
}

async function enter(): Promise<void> {
  game.tap('attackBtn');
  await game.untilSeen('exitBtn');
  await game.pass(1000);
}

/** Fights on, always through the upper door, until `path` is seen. */
async function fightUntil(path: string): Promise<void> {
  while (!game.sees(path)) {
    await game.until(() => game.sees(path) || game.sees('doorHintTF'), `${path} or the doors`);
    if (game.sees('doorHintTF')) game.tap('topDoor');
  }
}

async function leave(result: string): Promise<void> {
  await game.tapWhenSeen(`${result}/timeTF`);
  await game.until(() => !driver().isFighting && game.sees('attackBtn'), 'the entrance');
}

async function fall(): Promise<void> {
  driver().getRoom()?.mainRole?.attrs.setHP(0);
  await game.until(() => game.sees('ConfirmWin') || game.sees('BattleFailScene'), 'the fall');
  await game.pass(300);
}

describe('an attempt at the dark dungeon', () => {
  test('leads over a blessing and a box to the boss, and is paid for when it is won', async () => {
    await openEntrance();
    const blessings = vi.fn();
    game.tap('HideSwordScene/addBtn');
    DarkSingleDropMgr.ins.refreshItems([82013, 82011]);
    await enter();
    const scene = driver().getRoom();
    if (scene) vi.spyOn(scene, 'castBuffToMainRole').mockImplementation(blessings);
    await fightUntil('DarkSingleBossComingWin');
    expect(blessings).toHaveBeenCalled();
    const gold = DarkSingleDropMgr.ins.cumulativeRewards.filter(({ type, code }) => type === 'CURRENCY' && code === 1);
    expect(gold, "the box's, once").toMatchObject([{ amount: 40 }]);
    expect(owned(DreamItem.TICKET)).toBe(24);
    const moves = MartialArtsEquipMgr.ins.freePieces().length;

    await fightUntil('BattleVictoryScene');
    await leave('BattleVictoryScene');
    expect(DarkSingleModule.ins.frontier?.id).toBe(13);
    expect(owned(DreamItem.TICKET)).toBe(22);
    // A card without a fitting move is sent here for one. Twice the price finds two.
    expect(MartialArtsEquipMgr.ins.freePieces()).toHaveLength(moves + 2);
    expect(BattleRoomMgr.ins.getBattleRoom('DARK_SINGLE')).toBeUndefined();
  });

  test('leads back from a locked stage to the open one', async () => {
    await openEntrance();
    game.tap('DarkSingleCardItem/第13关');
    await game.pass(600);
    game.tap('attackBtn');
    await game.pass(600);
    expect(game.sees('exitBtn')).toBe(false);
    await enter();
  });

  test('counts every second of its clock, also while the battle has nothing to tell', async () => {
    await openEntrance();
    await enter();
    const room = BattleRoomMgr.ins.getCurrentScene();
    const clock = game.node('progressView/timeTF').getComponent(Label);
    if (!room || !clock) throw new Error('No dungeon');
    vi.spyOn(room, 'update').mockReturnValue();
    const ticks = vi.spyOn(clock, 'text', 'set');
    await game.until(() => (driver().getRoom()?.execTime ?? 0) > 4200, 'four seconds');
    expect(ticks).toHaveBeenCalledTimes(4);
  });

  test('sends a companion away who is in the middle of a cast when the map ends', async () => {
    await openEntrance();
    await enter();
    const room = BattleRoomMgr.ins.getCurrentScene();
    const companions = () => room?.unitMgr.getActorListByType('PARTNER').filter(({ visible }) => visible) ?? [];
    await game.until(() => companions().length > 0, 'a companion');
    vi.spyOn(driver(), 'checkIsLast').mockReturnValue(true);
    if (!(room instanceof DSBattleScene)) throw new Error('No dungeon');
    vi.spyOn(room.unitMgr, 'checkAllMonsterDie').mockReturnValue(true);
    void room.advance();
    await game.untilSeen('doorHintTF');
    await game.pass(500);
    expect(companions()).toEqual([]);
    expect(driver().getRoom()?.unitMgr.partner?.skills.curSkill).toBeNull();
  });

  test("counts a box's time from its map, and goes on without the box when that is over", async () => {
    await openEntrance();
    const finishWave = vi.spyOn(DarkSingleNetCmd.ins, 'finishWave');
    await enter();
    await game.untilSeen('doorHintTF');
    const boxMap = DarkSingleMapConfigLO.get(3);
    game.tap('bottomDoor');
    await game.untilSeen('DarkSingleBoxUIView');
    driver().mapLO = boxMap && { ...boxMap, params: '3' };
    await game.untilSeen('titleView/未完成');
    await game.until(() => finishWave.mock.calls.length > 1, 'the end of the map');
    expect(finishWave.mock.calls[1]).toEqual([false]);
  });

  test('grants each revive, and is lost with the third fall', async () => {
    await openEntrance();
    await enter();
    for (const used of [0, 1]) {
      await fall();
      expect(game.node('ConfirmWin').getComponent(ConfirmWin)?.descHtml.text).toBe(`是否复活？(${used}/2)`);
      game.tap('ConfirmWin/复活');
      await game.pass(500);
      expect(driver().getRoom()?.mainRole?.isDie()).toBe(false);
      expect(BattleRoomMgr.ins.getCurrentScene()?.unitMgr.attackPlayer?.isDie).toBe(false);
    }
    await fall();
    await game.untilSeen('BattleFailScene');
    expect(driver().getRoom()).toBeUndefined();
    await leave('BattleFailScene');
    expect(DarkSingleModule.ins.challengeId).toBe(11);
  });

  test('can be left while drops fly, and entered again after that and after a refusal', async () => {
    await openEntrance();
    game.player.stateOf(darkSingle).singleId = 3;
    game.tap('attackBtn');
    await game.pass(1000);
    expect(driver().isFighting).toBe(false);

    game.player.stateOf(darkSingle).singleId = 11;
    await enter();
    await game.until(() => DarkSingleDropMgr.ins.cumulativeRewards.length > 0, 'a kill');
    BattleRoomMgr.ins.clearRoom('DARK_SINGLE');
    await game.pass(3000);
    await enter();
    await game.until(() => DarkSingleDropMgr.ins.cumulativeRewards.length > 0, 'another kill');
    game.tap('exitBtn');
    await game.untilSeen('ConfirmWin');
    game.tap('ConfirmWin/确定');
    await game.untilSeen('BattleFailScene/修习功法');
    expect(game.sees('BattleFailScene/RewardCell')).toBe(false);
    await leave('BattleFailScene');
    expect(owned(DreamItem.TICKET)).toBe(24);
  });

  test('takes the question whether to leave along when its time runs out', async () => {
    await openEntrance();
    await enter();
    game.tap('exitBtn');
    await game.untilSeen('ConfirmWin');
    driver().getRoom()?.refreshTimeOut(0.5);
    await leave('BattleFailScene');
    await game.pass(500);
    expect(game.sees('ConfirmWin')).toBe(false);
  });

  test('keeps the hero in sight and moving while a companion darkens the scene', async () => {
    await openEntrance();
    await enter();
    const room = BattleRoomMgr.ins.getCurrentScene();
    await game.until(() => !!room?.spaceLayer.visible, 'the darkening');
    const hero = room?.unitMgr.attackPlayer;
    expect([hero?.visible, hero?.spine?.isPaused]).toEqual([true, false]);
  });

  test.each([
    ['reply', 'won and paid once', [13, 23]],
    ['request', 'free where the settlement never arrived', [12, 24]],
  ] as const)('with its line cut at the %s of every step is %s', async (at, _, outcome) => {
    await openEntrance();
    await enter();
    const { cuts } = game.player.world;
    for (const command of [Idx.KILL_MONSTER, Idx.FINISH_WAVE, Idx.CHOICE_MAP, Idx.REFRESH_BOSS, Idx.FINISH]) {
      cuts.push({ module: Idx.MODULE, command, at });
    }
    for (let second = 0; second < 600 && driver().isFighting; second++) {
      await game.pass(1000);
      if (game.sees('ConfirmWin/重试')) game.tap('ConfirmWin/重试');
      else if (game.sees('doorHintTF')) game.tap('topDoor');
    }
    await game.untilSeen('attackBtn');
    expect(cuts).toEqual([]);
    expect([DarkSingleModule.ins.frontier?.id, owned(DreamItem.TICKET)]).toEqual(outcome);
  });

  test('goes on after a late end of a map, whose finds count once, and a refused door', async () => {
    await openEntrance();
    game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.FINISH_WAVE, at: 'late' });
    vi.spyOn(DarkSingleNetCmd.ins, 'choiceMap').mockResolvedValueOnce(false);
    await enter();
    await game.tapWhenSeen('ConfirmWin/重试');
    const { attackPlayer: hero, room } = BattleRoomMgr.ins.getCurrentScene()?.unitMgr ?? {};
    const rests = () =>
      [...(hero?.skillMap.values() ?? [])].map(({ nextPlayTime }) =>
        Math.max(0, Math.round(nextPlayTime - (room?.timer.currTimer ?? 0))),
      );
    for (const mapId of [1, 3]) {
      await game.untilSeen('doorHintTF');
      const before = rests();
      await game.pass(3000);
      expect([Math.max(...before) > 1000, rests()], 'the cooldowns at the doors').toEqual([true, before]);
      game.tap('bottomDoor');
      await game.pass(300);
      expect(driver().mapLO?.id).toBe(mapId);
    }
    const finds = DarkSingleDropMgr.ins.cumulativeRewards.filter(({ code }) => code === 1101);
    expect(finds, 'what the end of the first map brings').toHaveLength(1);
  });
});

test('the multiple opens the slots, and a slot that closes gives up its charm', async () => {
  await openEntrance();
  const drops = DarkSingleDropMgr.ins;
  for (let i = 0; i < 3; i++) drops.addMultiple();
  expect([drops.selectMultiple, drops.getSlotUnlockNum()]).toEqual([3, 3]);
  drops.refreshItems([82012, 82011, 82012]);
  drops.subMultiple();
  expect(drops.charmIds).toEqual([82011, 82012]);
});

test('the ladder is dragged to the last stage, and back no further than the limit', async () => {
  await openEntrance();
  const drag = (step: number) => {
    const { x, y } = middleOnScreen(game.node('listView'));
    TouchInput.ins.start(x, y);
    for (let i = 1; i <= 60; i++) {
      TouchInput.ins.move(x, y + i * step);
      game.frames(1);
    }
    TouchInput.ins.end(x, y + 60 * step);
    game.frames(1);
    return [5, 7, 12, 20].filter((id) => game.sees(`第${id}关`));
  };
  expect([drag(-100), drag(200)]).toEqual([[20], [7]]);
});

test('the daily gift waits again after midnight, also when the question for it is refused', async () => {
  await game.login({ stages: ['veteran'] });
  const module = DarkSingleModule.ins;
  await game.until(() => !!module.info, 'the info');
  module.onDrawDailyReward();
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.INFO, at: 'refusal' });
  module.onZeroHour();
  await game.pass(300);
  expect(module.info?.drawDaily).toBe(false);
});
