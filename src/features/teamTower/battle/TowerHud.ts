import { RoundBattleUIRoom } from '#battle/view/hud/RoundBattleUIRoom';
import type { BaseBattleScene } from '#battle/view/room/BaseBattleScene';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, repeat } from '#ui/layout/pieces';
import { TeamTowerModule, type TowerFight } from '../TeamTowerModule';

const TowerDuelMarkH = bind(
  CBaseView,
  {
    groundImg: image('ui_card', { x: 0, y: 0, w: 56, h: 56, stretch: true }),
    iconImg: image('', { x: 0, y: 0, w: 48, h: 48 }),
    maskImg: image('battle_mask', { x: 0, y: 0, w: 56, h: 56, stretch: true }),
    selectImg: image('ui_selected', { x: 0, y: 0, w: 64, h: 64, stretch: true }),
    endTF: label('终', { x: 20, y: -20, size: TypeSize.small, color: Look.paper, stroke: Look.cinnabar }),
  },
  { w: 56, h: 56 },
);

@component('TowerDuelMark')
class TowerDuelMark extends TowerDuelMarkH {
  setData(icon: string, place: number, current: number, isLast: boolean): void {
    this.iconImg.skin = icon;
    this.maskImg.visible = place < current;
    this.selectImg.visible = place === current;
    this.endTF.node.visible = isLast;
  }
}

const TowerHudH = bind(RoundBattleUIRoom, {
  duelBox: repeat(() => TowerDuelMark, { flow: 'row', x: 0, wtop: 112, w: 480, h: 64, gap: 16 }),
  levelTF: label('', { ...ON_PICTURE, x: 0, wtop: 180, size: TypeSize.small }),
});

/** The HUD of a duel, with the way to the end of the level. */
@component('TowerHud')
export class TowerHud extends TowerHudH {
  override updateRoom(room: BaseBattleScene): void {
    super.updateRoom(room);
    const fight = room.data.resultCfg?.aditionData as TowerFight | undefined;
    if (!fight) return;
    const icons = fight.level?.monsterIcons ?? [];
    const count = Math.max(fight.length, icons.length);
    const current = fight.length - fight.later.length - 1;
    const marks = Array.from({ length: count }, (_, place) => ({ icon: icons[place] ?? icons.at(-1) ?? '' }));
    this.duelBox.show(marks, (mark, { icon }, place) => mark.setData(icon, place, current, place === count - 1));
    this.levelTF.text = `${fight.level?.name ?? ''}: ${fight.difficultyName}`;
  }

  /** The captain has no button to leave: that would end the battle for all members. */
  override upShowBtn(): void {
    super.upShowBtn();
    if (TeamTowerModule.ins.team?.isCaptain) this.bottomBtnBox.backOutBtn.visible = false;
  }
}
