import { CBaseView } from '#ui/base/CBaseView';
import { NEWS_HEIGHT } from '#ui/layers/newsTop';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, spine } from '#ui/layout/pieces';

export const BannerMsgUIH = bind(
  CBaseView,
  {
    spine: spine('ui_task_banner', { x: 0, y: 0 }),
    descTF: label('', { x: 24, y: 0, w: 400, color: Look.ink }),
  },
  { w: 520, h: NEWS_HEIGHT },
);
