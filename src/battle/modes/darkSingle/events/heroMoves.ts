import { BattleUnitHelper } from '#battle/view/actors/BattleUnitHelper';
import { RoleAnimName } from '#battle/view/figure/RoleAnimName';
import type { RoundActor } from '#battle/view/round/RoundActor';
import type { Point } from '#engine/scene/Node';
import type { CBaseView } from '#ui/base/CBaseView';
import { UIUtil } from '#ui/UIUtil';
import type { DSBattleScene } from '../DSBattleScene';

/** In px a ms. */
const RUN_SPEED = 0.2;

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

/** Puts a view on the ground, behind the fighters. */
export function putOnField<View extends CBaseView>(room: DSBattleScene, view: View, { x, y }: Point): View {
  UIUtil.changeUILayer(view.node, room.layer);
  room.effectDownLayer.addChild(view.pos(x, y));
  return view;
}
