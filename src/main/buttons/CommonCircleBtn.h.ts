import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { caption, medallion, ROUND_BUTTON, smallRedPoint } from './pieces';

export const CommonCircleBtnH = bind(
  CBaseView,
  { iconImg: medallion(), nameTF: caption(), redPoint: smallRedPoint() },
  ROUND_BUTTON,
);
