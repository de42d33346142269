import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { showEnemyFight } from '#battle/view/hud/preview/showEnemyFight';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, image, label } from '#ui/layout/pieces';
import { isAtOrBelow } from '../floors';
import type { Storey } from '../storeys';
import { TowerModule } from '../TowerModule';

export const STOREY_HEIGHT = 176;
const FACADES = 4;

const TowerLayerItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 560, h: STOREY_HEIGHT }),
    nextImg: image(LookPicture.selected, { x: 0, y: -18, w: 248, h: 148, stretch: true }),
    enemyRoleBox: box({ x: 0, y: -72, scale: 0.62 }),
    boxIconImg: image('', { x: 0, y: -16, w: 136, h: 136 }),
    levelBox: backed(
      box({ x: 0, y: 52, w: 128, h: 44 }, { levelTF: label('', { x: 0, y: 0, color: '#f3ead8' }) }),
      LookPicture.plate,
    ),
    fightBox: backed(
      box({ x: 188, y: -8, w: 148, h: 40 }, { fightTF: label('', { x: 0, y: 0, size: TypeSize.small }) }),
      LookPicture.plate,
    ),
  },
  { w: 560, h: STOREY_HEIGHT },
);

/** One storey of the tower, with its guard or its box. */
@component('TowerLayerItem')
export class TowerLayerItem extends TowerLayerItemH {
  private portrait: BossPortrait | undefined;

  override onInit(): void {
    this.portrait = new BossPortrait(this.enemyRoleBox);
  }

  setData({ floor, isBox }: Storey): void {
    const { current, nodeRewardLo, passed } = TowerModule.ins;
    const isNext = floor === current && !nodeRewardLo;
    const isOpened = isBox && TowerModule.ins.isBoxOpened(floor.id);
    this.bgImg.skin = `tower_storey_${floor.level % FACADES}`;
    this.boxIconImg.skin = isBox ? `dream_chest_${isOpened ? 'open' : 'shut'}` : '';
    this.boxIconImg.gray = isOpened;
    this.levelBox.visible = !isBox;
    this.levelTF.text = `第${floor.level}关`;
    this.fightBox.visible = false;
    this.nextImg.visible = isBox ? floor === nodeRewardLo : isNext;
    this.portrait?.hide();
    if (!isBox) void this.showGuard(floor.monsterId, isAtOrBelow(floor, passed), floor === current);
  }

  /** Shows what lies beyond an end of the tower. */
  showEnd(picture: string, text = ''): void {
    this.portrait?.hide();
    this.bgImg.skin = picture;
    this.boxIconImg.skin = '';
    this.fightBox.visible = this.nextImg.visible = false;
    this.levelBox.visible = text !== '';
    this.levelTF.text = text;
  }

  private async showGuard(monsterId: number, isBeaten: boolean, isCurrent: boolean): Promise<void> {
    const guard = await this.portrait?.showMonster(monsterId, isBeaten);
    if (!guard || !isCurrent) return;
    this.fightBox.visible = true;
    showEnemyFight(this.fightTF, guard.lineup);
  }
}
