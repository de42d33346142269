import { game } from '../driver/GameDriver';
import type { DotFollower } from './DotFollower';
import { dots, type Spot } from './spots';

/** The views of the main scene. */
export const HOME: readonly string[] = ['MainScene', 'MainBottomAreaScene'];
/** The buttons that unfold a menu, and the nodes that hold its entries. */
export const MENUS = { 礼遇: 'rightMenuView/btnInRoot', 盛会: 'leftMenuView/btnInRoot', 更多: 'moreMenuView/btnRoot' };
/** Where the player is made stronger: each leads to many things that can be raised. */
export const HUBS: readonly string[] = ['主角', '功法'];
/** A piece of gear that the idle battle has brought: only a decision leaves the offer. */
const OFFER = 'EquipWearReplaceScene';
const DECISIONS = ['穿戴', '替换'].map((word) => `${OFFER}/replaceView/${word}`);
const MOST_OFFERS = 10;
const BESIDE_MENUS = { x: 360, y: 1270 };
const MOST_TAPS_BESIDE = 3;
/** How often one dot is followed: what is claimed in one place may finish a task in another. */
const MOST_VISITS = 6;

export async function goHome(player: DotFollower, menu?: string): Promise<void> {
  await player.closeAllBut([...HOME, 'TopClickScene', OFFER]);
  for (let offers = 0; offers < MOST_OFFERS && game.sees(OFFER); offers++) {
    const decision = DECISIONS.find((path) => game.sees(path));
    if (decision) game.tap(decision);
    await player.settle(600);
  }
  // What comes up at that moment takes the tap.
  for (let taps = 0; taps < MOST_TAPS_BESIDE && (game.sees('inRoot') || game.sees('outsideBox')); taps++) {
    game.tapAt(BESIDE_MENUS);
    await player.settle();
  }
  await player.settle();
  if (menu) game.tap(`MainScene/${menu}`);
  await player.settle(400);
}

/** Follows the main scene's dots, also into menus, until no wanted one is lit. Gives those that stuck. */
export async function putOut(
  player: DotFollower,
  isWanted: (caption: string) => boolean,
  mostVisits = MOST_VISITS,
): Promise<string[]> {
  const visits = new Map<string, number>();
  // Some captions tell the time that is left.
  const nameOf = ({ caption }: Spot) => caption.replace(/ .*\d.*/, '');
  const isDue = (spot: Spot) => (visits.get(nameOf(spot)) ?? 0) < mostVisits;
  const lit = () => dots(HOME).filter(({ caption }) => isWanted(caption));
  for (let spot = lit().find(isDue); spot; spot = lit().find(isDue)) {
    visits.set(nameOf(spot), (visits.get(nameOf(spot)) ?? 0) + 1);
    if (spot.caption in MENUS) {
      await goHome(player, spot.caption);
      for (const { path } of dots(['MainScene'])) {
        await goHome(player, spot.caption);
        const entry = dots(['MainScene']).find((each) => each.path === path);
        if (entry) await player.follow(entry);
      }
    } else await player.follow(spot);
    await goHome(player);
  }
  return lit().length ? [...lit().map(({ caption }) => caption), ...player.trail.slice(-40)] : [];
}
