import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { PlayerModule } from '#model/player/PlayerModule';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE } from '#ui/layout/look';
import { image, spine, title, view } from '#ui/layout/pieces';
import type { FightingOpponent } from '../records';
import { GroupFightingFighter } from './GroupFightingFighter';

/** How often the search turns, and how long the opponent is looked at. */
const TURNS = 3;
const FOUND_MS = 1000;
/** How long a turn takes when its animation hasn't loaded. */
const TURN_MS = 800;
/** Where both stand, and where they meet. */
const PLACE = 152;
const REACH = 72;
const LUNGE_MS = 240;
const BLOW_MS = 500;
const FALL_MS = 700;

const GroupFightingMatchViewH = bind(
  CBaseView,
  {
    hillsImg: image('img_phb_banner', { x: 0, y: 0, w: 560, h: 400 }),
    bgSpine: spine('lunjiantai_duikang', { x: 0, y: 0 }),
    uiSpine: spine('lunjiantai_pipei', { x: PLACE, y: 0 }),
    attackBox: view(() => GroupFightingFighter, { x: -PLACE, y: 0 }),
    defendBox: view(() => GroupFightingFighter, { x: PLACE, y: 0 }),
    againstImg: image('result_swords', { x: 0, y: 16, w: 112, h: 112 }),
    stateTF: title('', { x: 0, y: 160, w: 400, ...ON_PICTURE }),
  },
  { w: 560, h: 400 },
);

/** The search for an opponent, and the short duel of a quick battle. Hidden, it goes no further. */
@component('GroupFightingMatchView')
export class GroupFightingMatchView extends GroupFightingMatchViewH {
  search(opponent: FightingOpponent, onFound: () => void): void {
    const { id, fight, role } = PlayerModule.ins.vo;
    this.timer.clearAll(this);
    for (const [fighter, x] of this.places) {
      fighter.x = x;
      fighter.alpha = 1;
    }
    this.stateTF.text = '匹配中··';
    this.attackBox.show({ id, score: fight, roleId: role });
    this.defendBox.visible = this.bgSpine.visible = this.againstImg.visible = false;
    this.uiSpine.visible = true;
    this.uiSpine.playAni('loop', true);
    this.timer.once(TURNS * (this.uiSpine.getAnimTime('loop') || TURN_MS), this, () => this.found(opponent, onFound));
  }

  /** The winner's blow, and the loser's fall. */
  duel(isWin: boolean, onEnd: () => void): void {
    const [winner, loser] = isWin ? [this.attackBox, this.defendBox] : [this.defendBox, this.attackBox];
    this.stateTF.text = '';
    this.againstImg.visible = false;
    this.bgSpine.visible = true;
    this.bgSpine.playAni('loop1', true);
    for (const [fighter, x] of this.places) {
      fighter.plateBox.visible = false;
      App.Tween.to(fighter.node, { x: Math.sign(x) * REACH }, LUNGE_MS, 'quadIn');
    }
    this.timer.once(LUNGE_MS, this, () => {
      winner.uiRole.playAni('attack');
      loser.uiRole.playAni('hit');
    });
    this.timer.once(LUNGE_MS + BLOW_MS, this, () => {
      loser.uiRole.playAni('death');
      App.Tween.to(loser.node, { alpha: 0, x: loser.x * 2 }, FALL_MS);
    });
    this.timer.once(LUNGE_MS + BLOW_MS + FALL_MS, this, onEnd);
  }

  private get places() {
    return [
      [this.attackBox, -PLACE],
      [this.defendBox, PLACE],
    ] as const;
  }

  private found(opponent: FightingOpponent, onFound: () => void): void {
    this.stateTF.text = '匹配成功';
    this.uiSpine.pauseAni();
    this.uiSpine.visible = false;
    this.defendBox.visible = this.againstImg.visible = true;
    this.defendBox.show(opponent, true);
    this.timer.once(FOUND_MS, this, onFound);
  }
}
