import { BattleUnitHelper } from '#battle/view/actors/BattleUnitHelper';
import { RoleAnimName } from '#battle/view/figure/RoleAnimName';
import type { RoundActor } from '#battle/view/round/RoundActor';
import type { Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import type { CBaseView } from '#ui/base/CBaseView';
import { UIUtil } from '#ui/UIUtil';
import type { DSBattleScene } from '../DSBattleScene';

/** In px a ms. */
const RUN_SPEED = 0.2;
const FADE_MS = 300;

/** Settles when the hero stands there. */
export function runTo(room: DSBattleScene, hero: RoundActor, { x, y }: Point): Promise<void> {
  const durationMs = Math.hypot(x - hero.x, y - hero.y) / RUN_SPEED;
  hero.playSkillEnd();
  hero.facing?.faceRight(x >= hero.x);
  hero.spine?.playAnim(RoleAnimName.RUN);
  return room.during(
    new Promise((resolve) => {
      hero.mover?.moveTo(x, y, durationMs, () => {
        hero.spine?.playStand();
        resolve();
      });
    }),
  );
}

/** Sends the hero there on his light feet. Gives how long it takes, or 0 when he has none and stays. */
export function playQingGone(room: DSBattleScene, hero: RoundActor, { x, y }: Point): number {
  const config = BattleUnitHelper.getSkillConfigByInfos(hero.data.qingGong);
  if (!config) return 0;
  hero.playSkillEnd();
  hero.facing?.faceRight(x >= hero.x);
  hero.spine?.playAnimOnEndRunStand(config.action);
  room.effectMgr.playEffectBySkillCfg(hero, config);
  hero.mover?.moveTo(x, y, config.afterTime, () => hero.facing?.faceRight(true));
  return config.afterTime;
}

/** Lets a view appear on the ground, behind the fighters. */
export function putOnField<View extends CBaseView>(room: DSBattleScene, view: View, { x, y }: Point): View {
  UIUtil.changeUILayer(view.node, room.layer);
  room.effectDownLayer.addChild(view.pos(x, y));
  view.alpha = 0;
  App.Tween.to(view.node, { alpha: 1 }, FADE_MS);
  return view;
}

export function takeOffField({ node }: CBaseView): void {
  App.Tween.to(node, { alpha: 0 }, FADE_MS, 'linearNone', () => node.destroy());
}
