import { CBaseView } from '../base/CBaseView';
import { bind } from '../layout/bind';
import { Look } from '../layout/look';
import { column, label } from '../layout/pieces';

export const BattleBuffDetailViewH = bind(
  CBaseView,
  {
    traitBox: column(
      { w: 352, gap: 8 },
      {
        traitNameTF: label('', { size: 28, color: Look.gold }),
        traitDescTF: label('', { wrap: true, align: 'left', color: Look.paper }),
      },
    ),
  },
  { frame: 'tips', w: 400 },
);
