import { expect, test } from 'vitest';
import { PlayerModule } from '#model/player/PlayerModule';
import { EffectShowConfigLO } from '#tables/battle/EffectShowConfigLO';
import { duel, melee } from '#test/battle/duel';
import { game } from '#test/driver/GameDriver';
import { BattleBuffDetailView } from '#ui/tips/BattleBuffDetailView';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { NXImage } from '#ui/widgets/NXImage';
import type { FighterUploadVo } from '../../sim/data/BattleRecords';
import { SHBattleRoomMgr } from '../../sim/rooms/SHBattleRoomMgr';
import { type BattleReport, endOf, unpackReport } from '../room/BattleReport';
import { BattleRoomMgr } from '../room/BattleRoomMgr';
import { BattleResultRegistry } from './BattleResultRegistry';
import { CommonResultConfig } from './CommonResultConfig';
import { ContinueAttackResultConfig } from './ContinueAttackResultConfig';
import { type FigureLine, FigureResultConfig } from './FigureResultConfig';
import { BattleDamageStatData } from './statistics/BattleDamageStatData';

const won = (type: string) => unpackReport({ battleInitInfo: duel(type), battleResult: 'ATTACK' });

test('a victory that can continue, also if it learns this late, counts down and closes once', async () => {
  await game.login();
  const calls: string[] = [];
  let answerLater = (_canGoOn: boolean) => {};
  class Tower extends CommonResultConfig {
    override isCanNext(answer: (canGoOn: boolean) => void): void {
      answerLater = answer;
    }
    override attackNext(): void {
      calls.push('next');
    }
  }
  const config = new Tower();
  config.init(won('ESCORT'));
  config.runResult(() => calls.push('closed'), {});
  await game.pass(6000);
  expect(game.sees('BattleVictoryScene/nextBtn')).toBe(false);
  answerLater(true);
  expect(game.text('BattleVictoryScene/timeTF')).toBe('倒计时：5');
  await game.pass(7000);
  expect(calls).toEqual(['next', 'closed']);
});

test('every result fades in, also the second', async () => {
  await game.login();
  for (const _ of [1, 2]) {
    const config = new CommonResultConfig();
    config.init(won('ESCORT'));
    config.runResult(() => {}, {});
    const seen = new Set<number>();
    for (let frame = 0; frame < 12; frame++) {
      await game.pass(16);
      if (game.sees('BattleVictoryScene')) seen.add(game.node('BattleVictoryScene').alpha);
    }
    expect(seen.size).toBeGreaterThan(4);
    await game.pass(500);
    game.tap('BattleVictoryScene/timeTF');
    await game.untilGone('BattleVictoryScene');
  }
});

test('a series in the background shows nothing until its end, and then all its rewards', async () => {
  await game.login();
  let levelsLeft = 2;
  const fight = () => {
    const param = BattleRoomMgr.ins.enter(won('SPAR'));
    if (param) param.isBackOut = true;
  };
  class Series extends ContinueAttackResultConfig {
    getTitleTF = () => '自动战斗';
    gotoBtnTF = () => '';
    gotoBtnFunc(): void {}
    protected checkContinue(answer: (canGoOn: boolean) => void): void {
      answer(--levelsLeft > 0);
    }
    protected attackBoss = fight;
    protected override openResult(): void {
      const won = [{ type: 'ITEM', code: 1001, amount: 4 }];
      // Each feature has its own name for the rewards.
      this.moduleObj = levelsLeft > 1 ? { rewardResults: won } : { vo: { rewards: won } };
      super.openResult(true);
    }
  }
  BattleResultRegistry.ins.register('SPAR', new Series());
  fight();
  for (let second = 0; second < 200 && levelsLeft > 0; second++) await game.pass(1000);
  await game.untilSeen('AutoBattleResultWin/RewardCell/8');
  expect(game.sees('sureBtn')).toBe(false);
});

test('a player who returns to a series sees its rewards, even if its last battle is lost', async () => {
  await game.login();
  const fight = (result: 'ATTACK' | 'DEFEND', isBackOut: boolean) => {
    const end = { type: 'END' as const, owner: null, time: 0, result, uploadVo: null };
    const param = BattleRoomMgr.ins.enter({ battleInitInfo: duel('SPAR'), allReports: [end] });
    if (param) param.isBackOut = isBackOut;
  };
  class Series extends ContinueAttackResultConfig {
    getTitleTF = () => '自动战斗';
    gotoBtnTF = () => '';
    gotoBtnFunc(): void {}
    protected override get wonRewards() {
      return this.isWin ? [{ type: 'ITEM', code: 1001, amount: 4 }] : [];
    }
    protected checkContinue(answer: (canGoOn: boolean) => void): void {
      answer(true);
    }
    protected attackBoss(): void {
      fight('DEFEND', false);
    }
  }
  BattleResultRegistry.ins.register('SPAR', new Series());
  fight('ATTACK', true);
  await game.untilSeen('BattleFailScene/RewardCell/4');
});

test.each([
  [
    'an attack that has failed earns something all the same',
    { stars: 7, lines: [] },
    ['x7', '— 获得奖励 —', '胜败乃兵家常事，少侠不妨再行修炼'],
    '回放',
  ],
  [
    'a duel is lost',
    { sides: ['积分-3', '积分+3'] as const, lines: [] },
    ['顾三更', '积分+3', '胜败乃兵家常事，少侠不妨再行修炼'],
    '回放',
  ],
])('%s, and figures that come late are shown', async (_, figures, seen, unseen) => {
  await game.login();
  let lines: FigureLine[] = [];
  class Figures extends FigureResultConfig {
    override figures = () => ({ ...figures, lines });
  }
  const config = new Figures();
  config.init(unpackReport({ battleInitInfo: duel('TOWER'), battleResult: 'DEFEND' }));
  config.runResult(() => {}, { rewards: [{ type: 'ITEM', code: 1001, amount: 4 }] });
  await game.untilSeen(`FigureResultWin/${seen[0]}`);
  lines = [{ text: '榜首伤害：3亿' }];
  config.redraw();
  expect([...seen, lines[0]?.text].filter((each) => !game.sees(`FigureResultWin/${each}`))).toEqual([]);
  expect(game.sees(unseen)).toBe(false);
});

test.each([
  ['beaten off by the player', '对手', '自己', 'DEFEND', 'result_sheng', ''],
  ['lost as the defender', '对手', '自己', 'ATTACK', 'result_shi', ''],
  ['between others', '对手', '路人', 'DEFEND', 'result_sheng', '路人获胜'],
])('a replay of a fight %s shows who has won', async (_, attacker, defender, battleResult, sign, winner) => {
  await game.login();
  const fighter = (name: string) => ({
    playerId: name === '自己' ? PlayerModule.ins.vo.id : name,
    modelInfo: { name },
  });
  const battleInitInfo = { type: 'SEEK_WAY', seed: 1, attackerVo: fighter(attacker), defendVo: fighter(defender) };
  BattleResultRegistry.ins.getTestResult(unpackReport({ battleInitInfo, battleResult })).runResult(() => {}, {});
  await game.untilSeen('BattleSpineResultWin');
  await game.pass(500);
  expect(game.node('BattleSpineResultWin/firstImg').getComponent(NXImage)?.skin).toBe(sign);
  expect(game.sees(`BattleSpineResultWin/${winner || '获胜'}`)).toBe(!!winner);
});

test('the explanation of a buff closes when the result is shown', async () => {
  await game.login();
  await TipsMgr.show(game.node('MainBottomAreaScene'), BattleBuffDetailView, EffectShowConfigLO.getAll()[0]);
  expect(game.sees('BattleBuffDetailView')).toBe(true);
  BattleResultRegistry.ins.getTestResult(won('TEST')).runResult(() => {}, {});
  await game.untilSeen('BattleSpineResultWin');
  await game.untilGone('BattleBuffDetailView');
});

test('the statistics of a group battle compare the player’s own fighters with all enemies', async () => {
  await game.login();
  const battleInitInfo = melee();
  const { attackerList = [] } = battleInitInfo;
  for (const place of [1, 3]) Object.assign(attackerList[place] ?? {}, { playerId: PlayerModule.ins.vo.id });
  const fought = SHBattleRoomMgr.ins.quickBattle(battleInitInfo) as BattleReport;
  const report = unpackReport({ ...fought, battleInitInfo });
  const { attackerUploadVos = [], defenderUploadVos = [] } = endOf(report.allReports ?? [])?.uploadVo ?? {};
  const damageOf = (fighters: (FighterUploadVo | undefined)[]) =>
    fighters.flatMap((each) => each?.maUploadVos ?? []).reduce((total, { damage }) => total + damage, 0);
  const [own, enemy] = [true, false].map((isSelf) => BattleDamageStatData.creatVo(report, isSelf).maInfo.damage);
  expect(own).toBe(damageOf([attackerUploadVos[1], attackerUploadVos[3]]));
  expect(enemy).toBe(damageOf(defenderUploadVos));
  expect(enemy).toBeGreaterThan(damageOf([defenderUploadVos[0]]));
});

test('the totals of martial arts leave out the entry without one, and are empty for a side without records', () => {
  const art = (maId: number, damage: number) => ({
    _cls_: 'battle.model.upload.BattleMAUploadVo' as const,
    maId,
    damage,
    recover: 0,
    breakSkillTimes: 0,
    dodgeTimes: 2,
    useSkillTimes: 1,
    actionMills: 0,
  });
  const fighter = { units: [] };
  const report = unpackReport({
    battleInitInfo: { type: 'TEST', seed: 1, attackerVo: fighter, defendVo: fighter },
    attackRecorder: { unitUploadVos: [], maUploadVos: [art(0, 5000), art(1, 300), art(2, 900)] },
  });
  const own = BattleDamageStatData.creatVo(report, true);
  expect([own.martialArtsRecord('1')?.damage, own.maInfo.damage, own.maInfo.dodgeBodyTimes]).toEqual([300, 1200, 4]);
  expect(BattleDamageStatData.creatVo(report, false).maInfo.damage).toBe(0);
});
