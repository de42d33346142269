import { component } from '#engine/scene/ClassRegistry';
import { CorpsFlagBaseCell } from '#model/guild/CorpsFlagBaseCell';
import { serverName } from '#model/player/serverName';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, list, title, view } from '#ui/layout/pieces';
import { CorpsModule } from '../../CorpsModule';
import { closeWithGuild } from '../../closeWithGuild';
import { CorpsMatchModule } from '../CorpsMatchModule';
import { CorpsMatchMsg } from '../CorpsMatchMsg';
import { CorpsMatchNetCmd } from '../CorpsMatchNetCmd';
import type { WarRound } from '../records';
import { showLatest } from '../showLatest';
import { isRoundWon, warGuildName } from '../warTexts';

const SIDE = { w: 136, size: TypeSize.small };

const CorpsMatchRecordItemH = bind(
  CBaseView,
  {
    ownFlag: view(() => CorpsFlagBaseCell, { x: -228, y: 0, scale: 0.72 }),
    ownNameTF: label('', { x: -176, y: 52, w: 152, align: 'left' }),
    ownAreaTF: label('', { ...SIDE, x: -176, y: 18, align: 'left', color: Look.fadedInk }),
    ownStarTF: label('', { ...SIDE, x: -176, y: -16, align: 'left' }),
    ownScoreTF: label('', { ...SIDE, x: -176, y: -50, align: 'left' }),
    foeFlag: view(() => CorpsFlagBaseCell, { x: 228, y: 0, scale: 0.72 }),
    foeNameTF: label('', { x: 176, y: 52, w: 152, align: 'right' }),
    foeAreaTF: label('', { ...SIDE, x: 176, y: 18, align: 'right', color: Look.fadedInk }),
    foeStarTF: label('', { ...SIDE, x: 176, y: -16, align: 'right' }),
    foeScoreTF: label('', { ...SIDE, x: 176, y: -50, align: 'right' }),
    verdictImg: image('', { x: 0, y: 0, w: 72, h: 72 }),
  },
  { frame: 'card', w: 560, h: 168 },
);

/** One round of the guild: stars, and what they have done to the scores. */
@component('CorpsMatchRecordItem')
class CorpsMatchRecordItem extends CorpsMatchRecordItemH {
  setData(round: WarRound): void {
    const isWon = isRoundWon(round);
    this.ownFlag.setMy();
    this.ownNameTF.text = CorpsModule.ins.corpsName;
    this.ownAreaTF.text = serverName(CorpsModule.ins.corpsId);
    this.ownStarTF.text = `星数 ${round.ownerObtain}`;
    this.ownScoreTF.text = scoreText(round.ownerInitScore, round.ownerObtainScore, isWon);
    this.ownScoreTF.fontColor = isWon || round.ownerObtainScore > 0 ? Look.jade : Look.cinnabar;
    this.foeFlag.setData(round);
    this.foeNameTF.text = warGuildName(round.opponentId, round.opponentName);
    this.foeAreaTF.text = serverName(round.opponentId);
    this.foeStarTF.text = `星数 ${round.opponentStar}`;
    this.foeScoreTF.text = scoreText(round.opponentInitScore, round.opponentObtainScore, !isWon);
    this.foeScoreTF.fontColor = !isWon || round.opponentObtainScore > 0 ? Look.jade : Look.cinnabar;
    this.verdictImg.skin = isWon ? 'seal_胜' : 'seal_负';
    this.verdictImg.gray = !isWon;
  }
}

/** "1480+30"; without a change the sign still tells who has won. */
function scoreText(before: number, change: number, isWinner: boolean): string {
  const sign = change > 0 || (change === 0 && isWinner) ? '+' : change === 0 ? '-' : '';
  return `积分 ${before}${sign}${change}`;
}

const CorpsMatchRecordWinH = bind(CBaseWin, {
  titleTF: title('对局战报'),
  list: list(() => CorpsMatchRecordItem, { h: 800, empty: '尚无对局，且待烽烟起' }),
});

/** The rounds of the guild, the latest first. */
@component('CorpsMatchRecordWin')
export class CorpsMatchRecordWin extends CorpsMatchRecordWinH {
  override regView(): void {
    closeWithGuild(this);
    this.regViewFun(CorpsMatchModule.ins, CorpsMatchMsg.CORPS_MATCH_ACTIVITY_UPDATE, this.ask);
  }

  override onShow(rounds: readonly WarRound[]): void {
    this.list.scrollTo(0);
    this.show(rounds);
  }

  /** Asks for the rounds anew: one may have ended. */
  private ask(): void {
    CorpsMatchNetCmd.ins.viewTotalRecord((rounds) => this.show(rounds), true);
  }

  private show(rounds: readonly WarRound[]): void {
    showLatest(this.list, [...rounds].reverse());
  }
}
