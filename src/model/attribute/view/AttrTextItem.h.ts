import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { label } from '#ui/layout/pieces';

export const AttrTextItemH = bind(CBaseView, { nameTF: label('', { w: 240, align: 'left' }) }, { w: 240, h: 40 });
