import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, repeat, row, stack, title, view } from '#ui/layout/pieces';
import { StarType } from '#ui/widgets/star/StarType';
import { showStars, starRow } from '#ui/widgets/star/starRow';
import type { BattleFighterVo } from '../../../sim/data/BattleInitInfo';
import { headOfRecord } from '../../hud/panels/headOf';
import type { FigureLine, FigureResultConfig, Figures } from '../FigureResultConfig';
import { BRIGHT_GOLD } from './pieces';

const NOBODY = '神秘人';
const WON = '#8fe07a';
const LOST = '#ff9a8c';
const STAR_SIZE = 72;
const MOST_STARS = 5;

const FigureLineItemH = bind(
  CBaseView,
  {
    mainTF: title('', { w: 520, size: 52, color: BRIGHT_GOLD, stroke: Look.ink }),
    textTF: label('', { w: 600, size: TypeSize.large, ...ON_PICTURE }),
    recordImg: image('seal_新纪录', { x: 256, y: 4, w: 80, h: 88, angle: 12 }),
  },
  { w: 600 },
);

@component('FigureLineItem')
class FigureLineItem extends FigureLineItemH {
  setData({ text, color, isMain = false }: FigureLine, isRecord: boolean): void {
    const line = isMain ? this.mainTF : this.textTF;
    this.mainTF.node.visible = isMain;
    this.textTF.node.visible = !isMain;
    this.recordImg.visible = isMain && isRecord;
    line.text = text;
    line.fontColor = color ?? (isMain ? BRIGHT_GOLD : Look.paper);
    fitView(this.node);
  }
}

const FigureSideItemH = bind(
  CBaseView,
  {
    headBox: stack(
      {},
      {
        groundImg: image('ui_card', { w: 96, h: 96, stretch: true }),
        headImg: image('', { w: 88, h: 88 }),
        frameImg: image('battle_avatar_frame', { w: 104, h: 104 }),
      },
    ),
    nameTF: label('', { w: 208, ...ON_PICTURE }),
    textTF: label('', { w: 208, size: TypeSize.large, stroke: Look.ink }),
  },
  { w: 208, gap: 4 },
);

@component('FigureSideItem')
class FigureSideItem extends FigureSideItemH {
  setData(fighter: BattleFighterVo, text: string, isWinner: boolean): void {
    this.headImg.skin = headOfRecord(fighter);
    this.nameTF.text = fighter.modelInfo?.name || NOBODY;
    this.textTF.text = text;
    this.textTF.fontColor = isWinner ? WON : LOST;
  }
}

const FigureViewH = bind(
  CBaseView,
  {
    sidesBox: row(
      { gap: 24 },
      {
        attackerItem: view(() => FigureSideItem),
        againstImg: image('result_swords', { w: 96, h: 96 }),
        defenderItem: view(() => FigureSideItem),
      },
    ),
    starsBox: row(
      { gap: 8 },
      { starBox: starRow({ h: STAR_SIZE }), timesTF: title('', { size: 52, color: BRIGHT_GOLD, stroke: Look.ink }) },
    ),
    linesBox: repeat(() => FigureLineItem, { gap: 8 }),
  },
  { w: 640, gap: 16 },
);

/** Shows the number that a battle was about. */
@component('FigureView')
export class FigureView extends FigureViewH {
  show({ lines, isRecord = false, stars = 0, sides }: Figures, config: FigureResultConfig): void {
    const { attackerVo, defendVo } = config.reprot?.battleInitInfo ?? {};
    this.sidesBox.visible = !!sides;
    if (sides && attackerVo && defendVo) {
      this.attackerItem.setData(attackerVo, sides[0], config.isWin);
      this.defenderItem.setData(defendVo, sides[1], !config.isWin);
    }
    this.starsBox.visible = stars > 0;
    this.timesTF.node.visible = stars > MOST_STARS;
    this.timesTF.text = `x${stars}`;
    showStars(this.starBox, stars > MOST_STARS ? 1 : stars, STAR_SIZE, StarType.GROUP_FIGHTING);
    this.starBox.getComponent(Layout)?.updateLayout();
    this.linesBox.show(lines, (item, line) => item.setData(line, isRecord));
    fitView(this.node);
  }
}
