import { component } from '#engine/scene/ClassRegistry';
import { rewardRow } from '#model/cell/pieces';
import { qualityBar } from '#model/quality/qualityBar';
import type { TableRow } from '#tables/core/TableRow';
import type { FamousAuctionConfigLO } from '#tables/famousBoss/FamousAuctionConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE } from '#ui/layout/look';
import { box, image, label, title } from '#ui/layout/pieces';

const SIZE = { w: 576, h: 208 };
/** Levels beyond it look like it. */
const BEST_LOOK = 5;

const AuctionPreviewListItemH = bind(
  CBaseView,
  {
    headBox: box(
      { w: 544, h: 56 },
      {
        qualityImg: image('', { x: -104, y: 0, w: 336, h: 52, stretch: true }),
        nameTF: title('', { x: -240, y: 0, w: 304, align: 'left', size: 28, ...ON_PICTURE }),
        reminHPTF: label('', { x: 264, y: 0, w: 184, align: 'right' }),
      },
    ),
    rewardsBOx: rewardRow({ w: 544 }),
    tagImg: image(LookPicture.selected, { x: 0, y: 0, ...SIZE, stretch: true }),
  },
  { frame: 'card', pad: 8, gap: 4, ...SIZE },
);

export interface AuctionLevel {
  row: TableRow<typeof FamousAuctionConfigLO>;
  level: number;
  /** Whether the boss has lost enough life for this level. */
  isReached: boolean;
}

/** A level of the auction, with what may come there. */
@component('AuctionPreviewListItem')
export class AuctionPreviewListItem extends AuctionPreviewListItemH {
  setData({ row, level, isReached }: AuctionLevel): void {
    const quality = Math.min(level, BEST_LOOK);
    this.qualityImg.skin = qualityBar(quality);
    this.nameTF.text = `${level}级拍卖行 (随机${row.randomNum}个)`;
    this.reminHPTF.text = `剩余血量：${row.hpPer}%`;
    this.reminHPTF.fontColor = isReached ? Look.cinnabar : Look.fadedInk;
    this.rewardsBOx.array = row.previewList?.list;
    this.tagImg.visible = isReached;
  }
}
