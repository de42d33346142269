import { component } from '#engine/scene/ClassRegistry';
import { serverName } from '#model/player/serverName';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { BoundaryConfigLO } from '#tables/tasks/BoundaryConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, column, image, label, row, title, view } from '#ui/layout/pieces';
import type { KingRankEntry } from './records';

const ChampionViewH = bind(
  CBaseView,
  {
    figureBox: box(
      { w: 560, h: 424 },
      {
        glowImg: image('ui_guang', { x: 0, y: 0, w: 440, h: 440 }),
        shadowImg: image('img_shadow', { x: 0, y: -180, w: 240, h: 48 }),
        uiRole: view(() => RoleSpineAni, { x: 0, y: -180, scale: 2 }),
        emptyTF: title('虚位以待', { x: 0, y: 0, ...ON_PICTURE }),
      },
    ),
    textBox: backed(
      column(
        { w: 440, h: 160, gap: 8, justify: 'center', live: true },
        {
          nameTF: title('', { w: 400, ...ON_PICTURE }),
          infoBox: row(
            { gap: 16, live: true },
            {
              areaTF: label('', { ...ON_PICTURE, size: TypeSize.small }),
              levelTF: label('', { ...ON_PICTURE, size: TypeSize.small }),
            },
          ),
          titleImg: image('', { scale: 0.7 }),
        },
      ),
      LookPicture.plate,
    ),
  },
  { w: 560, h: 600 },
);

/** The winner of a king battle, or the place that waits for one. */
@component('ChampionView')
export class ChampionView extends ChampionViewH {
  show(champion: KingRankEntry | undefined): void {
    this.emptyTF.visible = !champion;
    this.textBox.visible = this.glowImg.visible = !!champion;
    this.uiRole.showRole(champion?.roleId ?? 0);
    this.shadowImg.visible = this.uiRole.visible;
    if (!champion) return;
    this.nameTF.text = champion.name;
    this.areaTF.text = serverName(champion.id);
    this.levelTF.text = `${champion.level ?? 0}级`;
    this.titleImg.skin = BoundaryConfigLO.get(champion.boundary)?.icon ?? '';
  }
}
