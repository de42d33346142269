import { canGoElsewhere } from '#battle/view/room/neighbours';
import { CARD_SIZE, type ChatCard } from '#features/chat/ChatReg';
import type { ChatEntry } from '#features/chat/records';
import { ChatWin } from '#features/chat/view/ChatWin';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, richText } from '#ui/layout/pieces';
import { TeamModule } from '../TeamModule';
import type { TeamType } from '../TeamType';
import { joinTeam } from '../teamActions';

const TeamRecruitCardViewH = bind(
  CBaseView,
  {
    bgImg: image('ui_banner_green', { x: 0, y: 0, ...CARD_SIZE }),
    emblemImg: image('ui_emblem_three-friends', { x: -148, y: 0, w: 104, h: 104 }),
    paperImg: image(LookPicture.card, { x: 56, y: 0, w: 296, h: 152, stretch: true }),
    descHtml: richText('', { x: 56, y: 0, w: 264, size: TypeSize.small, align: 'left' }),
  },
  CARD_SIZE,
);

/** What a card of a mode has of its own. */
export interface Recruitment {
  readonly teamType: TeamType;
  /** The function that has to be open. */
  readonly uiId: string;
  /** The words for these numbers. Another player has sent them, and the tables may have no such rows. */
  textOf(difficulty: number, singleId: number): string;
  /** The team takes members, and the player is about to apply. */
  onJoin?(): void;
}

/** A team looks for members in the chat. A tap applies. Each mode has a subclass, and enters it for its type. */
export abstract class TeamRecruitCardView extends TeamRecruitCardViewH implements ChatCard {
  protected static readonly recruitment: Recruitment;
  private teamId = 0;

  static wordsOf(entry: ChatEntry): string {
    const { difficulty, singleId } = entry.source.params ?? {};
    return this.recruitment.textOf(Number(difficulty), Number(singleId));
  }

  override onShow(): void {
    this.addClick(this, this.join, true);
  }

  setData(entry: ChatEntry): void {
    const words = (this.constructor as typeof TeamRecruitCardView).wordsOf(entry);
    this.teamId = Number(entry.source.params?.teamId);
    this.descHtml.text = `${words}<color=#d35d5d>[点击前往]</color>`;
  }

  private join(): void {
    const { teamType, uiId, onJoin } = (this.constructor as typeof TeamRecruitCardView).recruitment;
    const mode = TeamModule.ins.get(teamType);
    if (!mode || !MainUIMgr.ins.checkFun(uiId)) {
      App.tips.toast('玩法未开启');
      return;
    }
    if (!canGoElsewhere()) return;
    joinTeam(mode, this.teamId, () => {
      ChatWin.closeUI();
      onJoin?.();
    });
  }
}
