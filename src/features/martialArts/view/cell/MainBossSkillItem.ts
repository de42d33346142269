import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import type { EnemyArt } from '../../model/MartialArtsOutSideVoData';
import { MartialArtsConfig } from '../../model/rows/MartialArtsConfig';
import { MartialArtsDetailWin } from '../MartialArtsDetailWin';

declare module '#model/openView' {
  interface Views {
    MainBossSkillItem: typeof MainBossSkillItem;
  }
}

const MainBossSkillItemH = bind(
  CBaseView,
  {
    iconImg: image('', { x: 0, y: 0, w: 96, h: 96 }),
    jueXueImg: image('img_wx_pz04', { x: -28, y: 28, w: 32, h: 32, visible: false }),
  },
  { w: 88, h: 88 },
);

/** One martial art of a boss; a tap shows what it does. */
@component('MainBossSkillItem')
export class MainBossSkillItem extends MainBossSkillItemH {
  declare dataSource: EnemyArt | undefined;

  /** Shows its `dataSource`. A handler takes the tap instead of the detail window. */
  setData(onSelect?: (art: EnemyArt) => void): void {
    const art = this.dataSource;
    const kind = art && MartialArtsConfig.get(art.baseId);
    this.setTap(() => {
      if (art && onSelect) onSelect(art);
      else MartialArtsDetailWin.openUI(undefined, art, WindowMgr.frontLayer);
    });
    this.iconImg.skin = kind?.squareIcon ?? '';
    this.jueXueImg.visible = !!kind?.isGreat;
  }
}
