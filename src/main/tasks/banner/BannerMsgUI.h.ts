import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, spine } from '#ui/layout/pieces';

export const BannerMsgUIH = bind(
  CBaseView,
  {
    spine: spine('ui_task_banner', { x: 0, y: 0 }),
    descTF: label('', { x: 44, y: 0, w: 360, size: TypeSize.large, color: Look.ink }),
  },
  { w: 560, h: 104 },
);
