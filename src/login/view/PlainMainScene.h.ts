import { PlayerHead } from '#model/player/view/PlayerHead';
import { CurrencyItemComp } from '#model/wallet/CurrencyItemComp';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { column, label, row, spine, view } from '#ui/layout/pieces';
import { HomeGroupView } from './HomeGroupView';
import { background } from './loginPieces';

export const PlainMainSceneH = bind(CBaseScene, {
  bgImg: background(),
  playerBox: row(
    { gap: 16, wleft: 24, wtop: 24 },
    {
      head: view(() => PlayerHead),
      textBox: column(
        { gap: 8, align: 'start' },
        {
          nameTF: label('', { w: 264, size: 28, align: 'left', stroke: Look.paper }),
          levelTF: label('', { w: 264, align: 'left', stroke: Look.paper }),
          fightTF: label('', { w: 264, align: 'left', color: Look.cinnabar, stroke: Look.paper }),
        },
      ),
    },
  ),
  walletBox: column(
    { gap: 16, wright: 24, wtop: 32 },
    { goldBox: view(() => CurrencyItemComp), copperBox: view(() => CurrencyItemComp) },
  ),
  // Its feet stand on the hill, whatever the height of the screen.
  figureSpine: spine('', { wcenterX: 0, wbottom: 440, scale: 3 }),
  menuBox: column(
    { gap: 16, wcenterX: 0, wbottom: 40 },
    { playerGroup: view(() => HomeGroupView), worldGroup: view(() => HomeGroupView) },
  ),
});
