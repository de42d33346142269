import { expect, test } from 'vitest';
import mail from '#sandbox/features/mail';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { AnsweringHelper } from './AnsweringHelper';
import { AnsweringModule } from './AnsweringModule';
import { AnsweringNetCmd } from './AnsweringNetCmd';
import { AchievementState } from './AnsweringState';

async function start(subject: string): Promise<AnsweringModule> {
  await game.login({ stages: ['veteran'] });
  await game.open('ANSWERING');
  game.tap(`AnsweringWin/${subject}`);
  game.tap('sureBtn');
  await game.untilSeen('queBox');
  await game.pass(500);
  return AnsweringModule.ins;
}

test('a right and a wrong answer, a threshold, and a reward only on the own subject', async () => {
  const model = await start('博闻');
  const first = model.getCurQestion();
  game.tap(`ans${first?.answer}`);
  game.tap('sureBtn');
  await game.closeRewards();
  await game.untilGone('maskNode');

  const right = model.getCurQestion()?.answer;
  const wrong = right === 'A' ? 'B' : 'A';
  game.tap(`ans${wrong}`);
  game.tap('sureBtn');
  await game.untilSeen('AnsweringFailResultScene/继续');
  game.tap('继续');
  expect([game.sees(`ans${right}/yesImg`), game.sees(`ans${wrong}/noImg`)]).toEqual([true, true]);
  await game.untilGone('maskNode');
  expect([model.dailyScore, game.text('accTF')]).toEqual([first?.score, '2']);

  game.tap('accBox/prizeCell#1');
  await game.closeRewards();
  expect(model.getAchState(2)).toBe(AchievementState.DRAWN);

  game.tap('AnsweringWin/rewardBtn');
  await game.untilSeen('selfView/emptyTF');
  expect(game.text('selfView/rankTF')).toBe('我的排名：未上榜');
  game.tap('CommonRankRewardWin/博闻');
  await game.untilSeen('selfView/rewardContentBox');
});

test('two confirms before the reply answer one question, and the letter that was sent is marked', async () => {
  const model = await start('武学');
  const [id = 0, next] = model.surplusQuestions;
  AnsweringNetCmd.ins.answering(id, 'D');
  model.checkOption('A');
  AnsweringNetCmd.ins.answering(id, 'A');
  await game.untilSeen('maskNode');
  expect([model.surplusQuestions[0], model.totalAnsweringNum]).toEqual([next, 1]);
  expect(game.sees('ansD/yesImg') || game.sees('ansD/noImg')).toBe(true);
});

test('the score shows when the time is over, and midnight closes the window and forgets the subject', async () => {
  const model = await start('诗词');
  await game.skip(10 * 60_000);
  await game.untilSeen('endBox');
  await game.skip(DAY_MS);
  await game.untilGone('AnsweringWin');
  expect([model.curRankType, model.checkRed()]).toEqual([undefined, true]);
});

test('a player who has answered waits for the next day, which pays their place by letter', async () => {
  await openAsVeteran('ANSWERING', 'quizOver');
  await game.untilSeen('endBox');
  await game.skip(DAY_MS);
  const letters = game.player.stateOf(mail).receives.filter(({ title }) => title === '江湖问答放榜');
  expect(letters).toMatchObject([{ drawed: false }]);
});

test('an option may have points in its text', () => {
  expect(AnsweringHelper.splitOption('A.3.14')).toEqual({ letter: 'A', text: '3.14' });
});
