import { canGoElsewhere } from '#battle/view/room/neighbours';
import { CARD_SIZE, type ChatCard } from '#features/chat/ChatReg';
import type { ChatEntry } from '#features/chat/records';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

/** A call to the members, which travels as a flag in a line of the chat. What stands behind the flag is its `rest`. */
export interface GuildCall {
  readonly flag: string;
  readonly emblem: string;
  /** Made from what the rest names: never the words of a player. */
  textOf(rest: string): string;
  /** The card is grey when the members can't come now. */
  isOpen(): boolean;
  follow(rest: string): void;
}

const ActivityNoticeCardItemH = bind(
  CBaseView,
  {
    bgImg: image('ui_banner_red', { x: 0, y: 0, ...CARD_SIZE }),
    emblemImg: image('', { x: -148, y: 0, w: 104, h: 104 }),
    paperImg: image(LookPicture.card, { x: 56, y: 0, w: 296, h: 152, stretch: true }),
    descTF: label('', { x: -76, y: 0, w: 264, h: 136, wrap: true, size: TypeSize.normal, align: 'left' }),
  },
  CARD_SIZE,
);

/**
 * The guild gathers for one of its activities. Each activity has a subclass, which it enters for its flag:
 *
 *     chat: (registry) => registry.regFlagCard(GUARD_CALL.flag, GuardNoticeCard),
 */
export abstract class ActivityNoticeCardItem extends ActivityNoticeCardItemH implements ChatCard {
  protected static readonly summons: GuildCall;
  private rest = '';

  static wordsOf({ source }: ChatEntry): string {
    return this.summons.textOf(restOf(source.content, this.summons));
  }

  override onShow(): void {
    this.addClick(this, () => canGoElsewhere() && this.summons.follow(this.rest), true);
  }

  setData({ source }: ChatEntry): void {
    const { summons } = this;
    this.rest = restOf(source.content, summons);
    this.descTF.text = summons.textOf(this.rest);
    this.emblemImg.skin = summons.emblem;
    this.bgImg.gray = this.emblemImg.gray = this.paperImg.gray = !summons.isOpen();
  }

  private get summons(): GuildCall {
    return (this.constructor as typeof ActivityNoticeCardItem).summons;
  }
}

function restOf(content: string, { flag }: GuildCall): string {
  return content.slice(content.indexOf(flag) + flag.length);
}
