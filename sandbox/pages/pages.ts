import type { Answer } from '../Sandbox';
import { allServers, recentServers } from './servers';
import { age, agreements, notices } from './texts';

/** The operator's service pages by their names. */
const pages: Record<string, (query: URLSearchParams, host: string) => unknown> = {
  'getServerList.php': (query, host) => {
    const server = `ws://${host}/ws`;
    return query.get('lst') === 'last' ? recentServers(server, Number(query.get('sid'))) : allServers(server);
  },
  'test_notice.php': () => notices,
  'user_agreement.php': (query) => (query.get('type') === 'private' ? agreements.private : agreements.user),
  'cadpa.php': () => age,
  'loginLog.php': () => '',
  'audio.php': () => ({ result: 1 }),
  'checkLogin.php': () => ({ code: 200, openid: 'test' }),
  'checkWxShare.php': () => ({ result: 1 }),
};

export const answer: Answer = ({ pathname, searchParams, host }) => {
  const name = pathname.slice(pathname.lastIndexOf('/') + 1);
  if (!Object.hasOwn(pages, name)) return undefined;
  const page = pages[name](searchParams, host);
  return { type: 'text/plain; charset=utf-8', body: typeof page === 'string' ? page : JSON.stringify(page) };
};
