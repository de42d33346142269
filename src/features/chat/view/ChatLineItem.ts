import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { RichText } from '#engine/text/RichText';
import { BoundaryHelper } from '#main/tasks/realm/BoundaryHelper';
import { ChatBubbleConfigLO } from '#tables/player/ChatBubbleConfigLO';
import { createView } from '#ui/layout/bind';
import { LongPressBtn } from '#ui/widgets/LongPressBtn';
import { ChatMgr } from '../ChatMgr';
import { CARD_SIZE, type ChatCard, type ChatCardClass, ChatReg } from '../ChatReg';
import { isOwnLine, isSystemLine, markupOf, nameMarkupOf } from '../chatTexts';
import type { ChatEntry, ChatRecord } from '../records';
import { ChatLineItemH, FACE_SIZE, LINE_WIDTH, TEXT_WIDTH } from './ChatLineItem.h';

/** From the line's edge to where name and bubble begin. */
const HEAD_ROOM = 108;
const NAME_ROOM = 40;
const BUBBLE_PAD = { x: 24, y: 18 };
const SYSTEM_PAD = 20;
const PLAIN_BUBBLE = 'QP_1';

/** One line of the chat: the player's own, another's or the system's. Holding a head mentions its owner. */
@component('ChatLineItem')
export class ChatLineItem extends ChatLineItemH {
  declare dataSource: ChatEntry;
  private readonly cards = new Map<ChatCardClass, ChatCard>();

  override onInit(): void {
    this.avatar.useClick = false;
    const press = this.headBox.addComponent(LongPressBtn);
    press.onClick = () => this.avatar.openTips();
    press.onLongPressDown = () => this.mentionSender();
  }

  setData(entry: ChatEntry): void {
    this.systemBox.visible = isSystemLine(entry);
    this.playerBox.visible = !this.systemBox.visible;
    if (this.systemBox.visible) {
      this.systemImg.h = this.writeSystemText(entry);
      return;
    }
    const side = isOwnLine(entry) ? 1 : -1;
    this.playerBox.y = this.h / 2;
    this.showSender(entry.source, side);
    const body = this.showBody(entry);
    body.pos(side * (LINE_WIDTH / 2 - HEAD_ROOM - body.w / 2), -NAME_ROOM - body.h / 2);
    this.contentHTML.pos(body.x, body.y);
  }

  /** The height that the entry needs. It overwrites this line's texts: ask a line that is not shown. */
  measure(entry: ChatEntry): number {
    if (isSystemLine(entry)) return this.writeSystemText(entry);
    if (ChatReg.ins.cardOf(entry)) return NAME_ROOM + CARD_SIZE.h;
    return NAME_ROOM + (ChatMgr.ins.checkIsFace(entry.source.content) ? FACE_SIZE : this.writeBubble(entry).h);
  }

  flicker(): void {
    this.playerBox.getComponent(Animation)?.play();
  }

  private showSender(sender: ChatRecord, side: number): void {
    const badge = BoundaryHelper.getTitlePath(sender.titleId, sender.boundary);
    const edge = LINE_WIDTH / 2 - HEAD_ROOM;
    this.headBox.x = side * (LINE_WIDTH / 2 - this.headBox.w / 2);
    this.avatar.setData(sender.id ?? 0, sender.photoId ?? 0, sender.frameId ?? 0);
    this.levelTF.text = `${sender.level ?? 0}`;
    this.boundaryImg.skin = badge;
    this.boundaryImg.x = side * (edge - this.boundaryImg.w / 2);
    this.nameHTML.text = side > 0 ? RichText.escape(sender.name ?? '') : nameMarkupOf(sender);
    const start = edge - (badge ? this.boundaryImg.w : 0) - 8;
    const size = Math.min(1, (start + LINE_WIDTH / 2) / this.nameHTML.w);
    this.nameHTML.scaleXY(size, size).x = side * (start - (size * this.nameHTML.w) / 2);
  }

  /** A card, a face or a bubble; gives its node. */
  private showBody(entry: ChatEntry): Node {
    const cardCls = ChatReg.ins.cardOf(entry);
    const face = cardCls ? undefined : ChatMgr.ins.faceOf(entry.source.content);
    this.otherContentBox.visible = !!cardCls;
    this.faceImg.visible = !!face;
    this.bubbleImg.visible = this.contentHTML.visible = !cardCls && !face;
    if (cardCls) return this.showCard(cardCls, entry);
    if (face) this.faceImg.skin = face.faceImg;
    else this.bubbleImg.skin = ChatBubbleConfigLO.get(entry.source.bubbles ?? 0)?.bubbleUrl || PLAIN_BUBBLE;
    return face ? this.faceImg.node : this.writeBubble(entry);
  }

  private showCard(cardCls: ChatCardClass, entry: ChatEntry): Node {
    const card = this.cards.get(cardCls) ?? createView(cardCls);
    this.cards.set(cardCls, card);
    if (!card.parent) this.otherContentBox.addChildLast(card);
    for (const each of this.cards.values()) each.node.active = each === card;
    card.setData(entry);
    return this.otherContentBox.size(CARD_SIZE.w, CARD_SIZE.h);
  }

  /** The bubble is as narrow as its text. */
  private writeBubble(entry: ChatEntry): Node {
    const text = this.contentHTML;
    text.maxWidth = 0;
    text.text = markupOf(entry);
    if (text.w > TEXT_WIDTH) text.maxWidth = TEXT_WIDTH;
    return this.bubbleImg.node.size(text.w + 2 * BUBBLE_PAD.x, Math.max(text.h, 32) + 2 * BUBBLE_PAD.y);
  }

  private writeSystemText(entry: ChatEntry): number {
    this.systemHTML.text = markupOf(entry);
    return this.systemHTML.h + 2 * SYSTEM_PAD;
  }

  private mentionSender(): void {
    const { id, name } = this.dataSource.source;
    if (id && name && !isOwnLine(this.dataSource)) ChatMgr.ins.at({ id, name });
  }
}
