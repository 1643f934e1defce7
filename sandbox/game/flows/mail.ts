import type { Flow, Player } from '../Player';
import { type Mail, mailsOf, unreadIn } from '../world/mails';

const NEWS = 2;

export const flow: Flow = {
  CG_MAIL_QUERY(player, { type }) {
    const { mails, news } = mailsOf(player.world);
    player.send('GC_MAIL_QUERY', {
      list: [...(type === NEWS ? news : mails).values()].map(({ info }) => info),
      dotFlag: unreadIn(player.world),
    });
  },
  CG_MAIL_READ(player, { uuid: mailUuid }) {
    const { mails, news } = mailsOf(player.world);
    const mail = mails.get(mailUuid) ?? news.get(mailUuid);
    if (!mail) return player.say('邮件已不存在');
    const { info, content, items } = mail;
    info.read = 1;
    player.send('GC_MAIL_READ', { mailUuid, title: info.title, content, items, dotFlag: unreadIn(player.world) });
  },
  CG_MAIL_GET(player, { mailUuid }) {
    const mail = mailsOf(player.world).mails.get(mailUuid);
    if (mail) claim(player, [mail]);
  },
  CG_MAIL_ALL_GET: (player) => claim(player, [...mailsOf(player.world).mails.values()]),
  CG_MAIL_DEL(player, { mailUuid: uuid }) {
    mailsOf(player.world).mails.delete(uuid);
    player.send('GC_MAIL_DEL', { uuid });
  },
  CG_MAIL_ALL_DEL(player) {
    const { mails } = mailsOf(player.world);
    const read = [...mails.values()].filter((mail) => mail.info.read && !waits(mail)).map(({ info }) => info.uuid);
    for (const uuid of read) mails.delete(uuid);
    player.send('GC_MAIL_ALL_DEL', { uuids: read.join('|') });
  },
};

const waits = ({ info: { flag, get } }: Mail) => flag === 1 && !get;

function claim(player: Player, mails: Mail[]) {
  const waiting = mails.filter(waits);
  if (!waiting.length) return player.say('没有可领取的附件');
  for (const { info } of waiting) {
    info.get = 1;
    player.send('GC_MAIL_GET', { uuid: info.uuid });
  }
  player.win(waiting.flatMap(({ items }) => items));
}
