import type { EmailCommands, Mail, Mailbox } from '#features/mail/records';
import type { Id } from '#framework/Commands';
import { EmailModuleIdx as Idx } from '#net/protocol/EmailModuleIdx';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf, type Things } from '../game/records';
import { HOUR_MS } from '../game/WorldClock';

/** A template's number, or a title and a body. */
export interface Letter extends Partial<Pick<Mail, 'template' | 'title' | 'content' | 'sender' | 'system' | 'readed'>> {
  rewards?: Things;
  hoursAgo?: number;
}

interface PostOffice extends Mailbox {
  lastId: number;
}

const FIRST_LETTER: Letter = { system: true, template: 1, sender: '青崖老人', rewards: '0_0_5000,0_1_100,2_1001_5' };

const OLD_LETTERS: Letter[] = [
  {
    system: true,
    title: '英雄帖',
    sender: '武林盟',
    hoursAgo: 3,
    content: '八月十五，华山之巅，广邀天下豪杰论剑。久闻少侠大名，务请赏光。',
  },
  {
    system: true,
    title: '驿道修缮补偿',
    sender: '驿丞',
    hoursAgo: 9,
    content: '昨夜驿道修缮，误了少侠行程。薄礼一份，聊表歉意。',
    rewards: '0_1_300,0_0_20000,2_1002_5,2_1003_1,2_1201_10',
  },
  { system: true, template: 4, sender: '驿丞', hoursAgo: 30, rewards: '2_1105_2,2_1402_1', readed: true },
  {
    system: true,
    title: '故人来信',
    hoursAgo: 80,
    content: '一别三年，洛阳的牡丹又开了。那坛女儿红还埋在老地方，等你来取。',
    readed: true,
  },
  { template: 2, sender: '论剑台', hoursAgo: 7, rewards: '0_1_120,0_0_8000' },
  { template: 3, sender: '帮会账房', hoursAgo: 26, rewards: '0_0_30000,2_1001_10' },
];

const mail = feature<PostOffice, EmailCommands>({
  module: Idx.MODULE,
  state(player) {
    const office: PostOffice = { receives: [], lastId: 0 };
    for (const letter of [FIRST_LETTER, ...OLD_LETTERS]) deliver(office, letter, player);
    return office;
  },
  loginData: ({ receives }): Mailbox => ({ receives }),
  answers: {
    [Idx.COMMAND_GET_MAILBOX]: ({ receives }) => ({ receives }),
    [Idx.COMMAND_SEND_USERMAIL]: () => refuse(ErrorCode.NOT_HERE),
    [Idx.COMMAND_READ_MAIL](office, { mailId }) {
      for (const id of mailId) find(office, id).readed = true;
    },
    [Idx.COMMAND_DRAW_USER](office, { mailId }, player) {
      const found = find(office, mailId);
      return isWaiting(found) ? draw(found, player) : refuse(ErrorCode.FAILED);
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

/** For every feature that pays by mail. */
export function sendMail(player: Player, letter: Letter): void {
  deliver(player.stateOf(mail), letter, player);
  player.push(Idx.MODULE, Idx.COMMAND_ARRIVAL, null);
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
