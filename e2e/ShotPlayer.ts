import { TouchInput } from '#engine/input/TouchInput';
import { Director } from '#engine/scene/Director';
import type { Node, Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import { findShown } from '#test/driver/findShown';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { touchables } from '#test/driver/touchables';
import { MS_BETWEEN_LOOKS, Newcomer, taskOnBar } from '#test/road/Newcomer';
import type { HandClock } from './HandClock';
import type { SamplePage } from './SamplePage';
import type { Step } from './shotSteps';

export interface Picture {
  caption: string;
  address: string;
}

const TAP_PATIENCE_MS = 5000;
const UNTIL_PATIENCE_MS = 120_000;
const ROAD_PATIENCE_MS = 1_800_000;

/** Does the steps of a shot in the page. */
export class ShotPlayer {
  constructor(
    private readonly page: SamplePage,
    private readonly clock: HandClock,
  ) {}

  /** A step that can't be done is an error in the console, and ends the shot with a picture of where it stood. */
  async play(steps: readonly Step[]): Promise<Picture[]> {
    const pictures: Picture[] = [];
    try {
      for (const [index, step] of steps.entries()) {
        if (step.kind === 'picture') pictures.push({ caption: step.caption, address: this.clock.picture() });
        else if (step.kind === 'wait') await this.clock.ms(step.ms);
        else if (step.kind === 'lose') await loseGraphics();
        else if (step.kind === 'until') await this.find(step.name, UNTIL_PATIENCE_MS);
        else if (step.kind === 'follow') await this.follow(step.name);
        else if (step.kind === 'tap') await this.tap(step.name);
        else await this.open(step.name, index === 0);
      }
    } catch (error) {
      console.error(error);
      pictures.push({ caption: `✗ ${error}`, address: this.clock.picture() });
    }
    return pictures;
  }

  private async open(name: string, isFirst: boolean): Promise<void> {
    if (isFirst && !this.page.sampleNames.includes(name)) await this.page.goHome();
    if (name !== 'main') await this.page.open(name);
  }

  private async tap(path: string): Promise<void> {
    await this.find(path, TAP_PATIENCE_MS);
    await this.page.settle();
    await this.tapAt(middleOnScreen(await this.find(path, TAP_PATIENCE_MS)));
    await this.page.settle();
  }

  /** Plays as a newcomer does, until the task bar has these words or this path can be seen. */
  private async follow(goal: string): Promise<void> {
    const newcomer = new Newcomer();
    const end = App.timer.currTimer + ROAD_PATIENCE_MS;
    while (!taskOnBar().text.includes(goal) && !findShown(Director.ins.root, goal.split('/'))) {
      if (App.timer.currTimer > end) throw new Error(`"${goal}" did not come`);
      const tap = newcomer.nextTap();
      if (tap) await this.tapAt(tap.at);
      await this.clock.ms(MS_BETWEEN_LOOKS);
    }
  }

  private async tapAt({ x, y }: Point): Promise<void> {
    TouchInput.ins.start(x, y);
    await this.clock.ms(0);
    TouchInput.ins.end(x, y);
  }

  private async find(path: string, patienceMs: number): Promise<Node> {
    for (const end = App.timer.currTimer + patienceMs; App.timer.currTimer < end; await this.clock.ms(0)) {
      const node = findShown(Director.ins.root, path.split('/'));
      if (node) return node;
    }
    const names = new Set(touchables().map(({ node }) => node.name));
    throw new Error(`No "${path}" can be seen. These take a tap: ${[...names].join(' ')}`);
  }
}

/** Loses all that the graphics card holds, and gets the card back, as on a phone that is short of memory. */
async function loseGraphics(): Promise<void> {
  const canvas = document.querySelector('canvas');
  const card = canvas?.getContext('webgl2')?.getExtension('WEBGL_lose_context');
  const heard = (event: string) => new Promise((resolve) => canvas?.addEventListener(event, resolve, { once: true }));
  const lost = heard('webglcontextlost');
  card?.loseContext();
  await lost;
  // The card can be given back only after all listeners have heard that it is lost.
  await new Promise((resolve) => setTimeout(resolve));
  const back = heard('webglcontextrestored');
  card?.restoreContext();
  await back;
}
