import type { Answer } from '../Sandbox';
import { allServers, firstServer, recentServers } from './servers';
import { age, agreements, notices } from './texts';

/** The operator's service pages by their names. */
const pages: Record<string, (query: URLSearchParams, host: string) => unknown> = {
  'getServerList.php': (query, host) => {
    const server = `ws://${host}/ws`;
    const wanted = Number(query.get('sid'));
    if (query.get('lst') !== 'last') return allServers(server);
    return query.get('ac')?.startsWith('new') && !wanted ? firstServer(server) : recentServers(server, wanted);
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
