import type { EmailCommands, Mail, Mailbox } from '#features/mail/records';
import type { Id } from '#framework/requests/Commands';
import { EmailModuleIdx as Idx } from '#net/protocol/EmailModuleIdx';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf, merged, type Things } from '../game/records';
import { DAY_MS, HOUR_MS } from '../game/WorldClock';
import { FIRST_LETTER, OLD_LETTERS } from '../tables/mail/letters';

/** A template's number, or a title and a body. */
export interface Letter extends Partial<Pick<Mail, 'template' | 'title' | 'content' | 'sender' | 'system' | 'readed'>> {
  rewards?: Things;
  hoursAgo?: number;
}

interface PostOffice extends Required<Mailbox> {
  lastId: number;
}

const mail = feature<PostOffice, EmailCommands>({
  module: Idx.MODULE,
  state(player) {
    const office: PostOffice = { receives: [], lastId: 0 };
    deliver(office, FIRST_LETTER, player);
    return office;
  },
  loginData: ({ receives }): Mailbox => ({ receives }),
  stages: {
    veteran(office, player) {
      // The farewell is as old as the role.
      for (const farewell of office.receives) {
        farewell.createTime -= 18 * DAY_MS;
        farewell.readed = farewell.drawed = true;
      }
      for (const letter of OLD_LETTERS) deliver(office, letter, player);
    },
  },
  answers: {
    [Idx.COMMAND_GET_MAILBOX]: ({ receives }) => ({ receives }),
    [Idx.COMMAND_SEND_USERMAIL]: () => refuse(ErrorCode.NOT_HERE),
    [Idx.COMMAND_READ_MAIL](office, { mailId }) {
      for (const id of mailId) find(office, id).readed = true;
    },
    [Idx.COMMAND_DRAW_USER](office, { mailId }, player) {
      const found = find(office, mailId);
      return isWaiting(found) ? draw(found, player) : refuse('附件已经领取');
    },
    [Idx.PATCH_DRAW_EMAIL_REWARD]({ receives }, _args, player) {
      const waiting = receives.filter(isWaiting);
      return { rewardResults: waiting.flatMap((each) => draw(each, player)), drawEmailId: waiting.map(({ id }) => id) };
    },
    [Idx.COMMAND_REMOVE_MAIL](office, { targets }) {
      office.receives = office.receives.filter(({ id }) => !(id in targets));
    },
    [Idx.COMMAND_PATCH_REMOVE_MAIL](office) {
      office.receives = office.receives.filter((each) => !each.readed || isWaiting(each));
      return bare(0);
    },
  },
});
export default mail;

/** For every feature that pays by mail. A sender is always named, as nobody would trust rewards from a stranger. */
export function sendMail(player: Player, letter: Letter): void {
  deliver(player.stateOf(mail), { sender: '驿丞', ...letter }, player);
  player.push(Idx.MODULE, Idx.COMMAND_ARRIVAL, null);
}

/** Sends what a player has reached and not taken, before it is gone. The title names these rewards. */
export function mailUnclaimed(player: Player, title: string, rows: readonly { rewards?: Things }[]): void {
  const due = merged(rows.flatMap(({ rewards }) => amountsOf(rewards)));
  if (due.length > 0) sendMail(player, { title, content: `少侠尚有${title}未领，随信奉上。`, rewards: due });
}

/** Pays back attempts that were bought for a day and are left at its end. `priceOf` gives the cost of each, from 0. */
export function refundAttempts(
  player: Player,
  name: string,
  { bought, left }: { bought: number; left: number },
  priceOf: (turn: number) => Things,
): void {
  const unused = Math.min(bought, Math.max(0, left));
  if (unused === 0) return;
  const prices = Array.from({ length: unused }, (_, index) => amountsOf(priceOf(bought - 1 - index)));
  const content = `少侠昨日为${name}所购的挑战次数，尚余${unused}次未用，所费奉还。`;
  sendMail(player, { title: '挑战次数退还', content, rewards: merged(prices.flat()) });
}

/** Letters that wait bring gold in place of an item that is of no use any more. */
export function exchangeInLetters(player: Player, itemId: number, gold: number): void {
  const isIt = ({ type, code }: { type: string; code: number }) => type === 'ITEM' && code === itemId;
  const letters = player.stateOf(mail).receives.filter((each) => isWaiting(each) && each.attachment?.some(isIt));
  for (const letter of letters) {
    const things = amountsOf(letter.attachment as Things).map((thing) =>
      isIt(thing) ? { type: 'CURRENCY', code: 1, amount: gold * thing.amount } : thing,
    );
    letter.attachment = merged(things);
  }
  // The client may have fetched the old letters already, so it is told to ask again.
  if (letters.length > 0) player.push(Idx.MODULE, Idx.COMMAND_ARRIVAL, null);
}

function deliver(office: PostOffice, { rewards, hoursAgo = 0, ...letter }: Letter, player: Player): void {
  office.receives.push({
    id: ++office.lastId,
    groupTarget: player.id,
    template: 0,
    title: '',
    content: '',
    sender: '',
    readed: false,
    drawed: false,
    attachment: amountsOf(rewards),
    createTime: player.world.now() - hoursAgo * HOUR_MS,
    ...letter,
  });
}

function find({ receives }: PostOffice, mailId: Id): Mail {
  return receives.find(({ id }) => `${id}` === `${mailId}`) ?? refuse(ErrorCode.NOT_FOUND);
}

function isWaiting({ attachment, drawed }: Mail): boolean {
  return !!attachment?.length && !drawed;
}

function draw(drawn: Mail, player: Player) {
  drawn.drawed = drawn.readed = true;
  return player.give(drawn.attachment ?? []);
}
