import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { spine } from '#ui/layout/pieces';

export const GuideHandItemH = bind(CBaseView, { spine: spine('ui_guide_hand', { x: 0, y: 0 }) }, { w: 0, h: 0 });
