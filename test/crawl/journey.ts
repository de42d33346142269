import { EditBox } from '#engine/controls/EditBox';
import { MainUIMgr } from '#framework/MainUIMgr';
import { game, type LoginOptions } from '../driver/GameDriver';
import { gain } from '../driver/onServer';
import { upTo } from '../upTo';

/** A path to tap, or something else that the player or the world does. */
export type Step = string | (() => unknown);

/** The taps from the login to a goal. Without stages the crawl's own player goes this way. */
export interface Way extends Pick<LoginOptions, 'stages' | 'channel'> {
  uiId: string;
  steps: readonly Step[];
}

/** "UI_ID stage stage", then the steps. The stages come on top of the veteran's; "new" is a new role. */
export function journey(start: string, ...steps: Step[]): Way {
  const [uiId = '', ...stages] = start.split(' ');
  return { uiId, stages: stages.includes('new') ? [] : ['veteran', ...stages], steps };
}

export const onMiniHost = (way: Way): Way => ({ ...way, channel: 'mini' });

export const SURE = 'ConfirmWin/sureBtn';
export const REWARDS = 'RewardListScene/closeBox';

/** Types into a field, if it can be seen. */
export const type = (path: string, text: string) => () =>
  game.sees(path) && Object.assign(game.node(path).getComponent(EditBox) ?? {}, { text });

/** The server sends "type_code_amount,…". */
export const receive = (things: string) => () => gain(things);

/** Something changes on the server, and the client learns of it with new login data. */
export const meanwhile = (change: () => unknown) => async () => {
  change();
  game.player.line?.cut();
  await game.pass(1000);
};

/** Opens the function anew, with what has changed meanwhile. */
export const reopen = (uiId: string) => [
  () => MainUIMgr.ins.closeAllWinReturnToMainScene(),
  () => MainUIMgr.ins.openFun(uiId),
];

/** "Cell#1", "Cell#2" … */
export const some = (name: string, count: number) => upTo(count).map((place) => `${name}#${place}`);

/** A few things to be shown as won. */
export const rewards = () => game.player.give('0_0_5000,2_1401_1,2_1102_5');

export function missing(what: string): never {
  throw new Error(`The player has no ${what}`);
}
