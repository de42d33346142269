import { journey, REWARDS, rewards } from '#test/crawl/journey';
import { game } from '#test/driver/GameDriver';
import type { Hints } from '#test/hints';
import { AnsweringModule } from './AnsweringModule';
import { AnsweringFailResultScene } from './view/AnsweringFailResultScene';

async function answerRightly(): Promise<void> {
  await game.pass(2000);
  if (game.sees('ansA')) game.tap(`ans${AnsweringModule.ins.getCurQestion()?.answer}`);
}

export const hints: Hints = {
  journeys: [
    journey(
      'ANSWERING',
      '博闻',
      'sureBtn',
      answerRightly,
      'sureBtn',
      REWARDS,
      answerRightly,
      'sureBtn',
      REWARDS,
      'accBox/prizeCell#1',
    ),
  ],
  dots: { AnsweringWin: ['继续', 'typeItem1', 'ansA', 'sureBtn'] },
  windows: { AnsweringFailResultScene: journey('main', () => AnsweringFailResultScene.openUI(rewards())) },
};
