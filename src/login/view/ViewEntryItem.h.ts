import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { label } from '#ui/layout/pieces';

export const ViewEntryItemH = bind(
  CBaseView,
  { nameTF: label('', { w: 272, x: 0, y: 0, size: 20 }) },
  { frame: 'card', w: 312, h: 80 },
);
