import { CBaseView } from '../base/CBaseView';
import { bind } from '../layout/bind';
import { column, label } from '../layout/pieces';

export const BattleBuffDetailViewH = bind(
  CBaseView,
  {
    traitBox: column(
      { w: 352, gap: 8 },
      { traitNameTF: label('', { size: 28 }), traitDescTF: label('', { wrap: true, align: 'left' }) },
    ),
  },
  { frame: 'card', w: 400, pad: 24 },
);
