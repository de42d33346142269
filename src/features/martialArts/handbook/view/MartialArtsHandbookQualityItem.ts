import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, createView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, image, title } from '#ui/layout/pieces';
import { GREAT_GROUP, type HandbookGroup } from '../../growth/MartialArtsSelectMgr';
import { MartialArtsUtil } from '../../model/MartialArtsUtil';
import { MartialArtsConfig } from '../../model/rows/MartialArtsConfig';
import { CELL_SIZE } from '../../view/cell/cardFace';
import { MartialArtsHandbookItem } from './MartialArtsHandbookItem';

const COLUMNS = 4;
const GAP = 8;
const HEAD = 64;

const MartialArtsHandbookQualityItemH = bind(
  CBaseView,
  {
    contentBox: box(
      { x: 0, y: 0, w: 640, h: HEAD },
      {
        qualityImg: image('', { x: 0, y: 0, w: 320, h: 56, stretch: true }),
        titleTF: title('', { x: 0, y: 0, size: 32, stroke: Look.ink }),
      },
    ),
  },
  { w: 640, h: HEAD },
);

/** The entries of the kinds that begin with one star, or of the great arts. */
@component('MartialArtsHandbookQualityItem')
export class MartialArtsHandbookQualityItem extends MartialArtsHandbookQualityItemH {
  private kinds: readonly MartialArtsConfig[] = [];
  private placed = 0;
  private readonly cards: MartialArtsHandbookItem[] = [];

  /** The cards follow with `placeCards`. */
  setData({ defaultStar, los }: HandbookGroup): void {
    const isGreat = defaultStar === GREAT_GROUP;
    const quality = MartialArtsConfig.starQuality(defaultStar);
    this.titleTF.text = isGreat ? '绝学功法' : `${defaultStar}星功法`;
    this.titleTF.strokeColor = MartialArtsUtil.defaultQualityStrokeColor(quality, isGreat);
    this.qualityImg.skin = MartialArtsUtil.defaultQuality(quality, isGreat);
    this.kinds = los;
    this.placed = 0;
    for (const card of this.cards.slice(los.length)) card.visible = false;
  }

  /** Fills the cards that it has, and makes at most one more. False when it has made one: call it again in the next frame. */
  placeCards(): boolean {
    const known = this.cards.length;
    for (const kind of this.kinds.slice(this.placed, known + 1)) {
      const card = this.cards[this.placed++] ?? this.addCard();
      card.dataSource = kind;
      card.visible = true;
      card.setData();
    }
    this.h = HEAD + Math.ceil(this.placed / COLUMNS) * (CELL_SIZE.h + GAP);
    this.contentBox.y = (this.h - HEAD) / 2;
    return this.cards.length === known;
  }

  handbookUpAni(baseIds: readonly number[], isActivation: boolean): void {
    for (const card of this.cards.slice(0, this.placed)) card.playAni(baseIds, isActivation);
  }

  /** Cards hang below the title, which keeps to the top while the group grows. */
  private addCard(): MartialArtsHandbookItem {
    const index = this.cards.length;
    const card = createView(MartialArtsHandbookItem);
    const line = Math.floor(index / COLUMNS);
    card.pos(
      ((index % COLUMNS) - (COLUMNS - 1) / 2) * (CELL_SIZE.w + GAP),
      -HEAD / 2 - (line + 0.5) * (CELL_SIZE.h + GAP),
    );
    this.contentBox.addChildLast(card);
    this.cards.push(card);
    return card;
  }
}
