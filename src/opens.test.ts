import { expect, test, vi } from 'vitest';
import { parseCatalogue } from '../protocol/catalogue';
import type { Given } from '../protocol/codec';
import { fakeServer } from '../protocol/fakeServer';
import { BasePanel } from './core/ui/BasePanel';
import { PanelManager } from './core/ui/PanelManager';
import './core/ui/testing';
import { asPartOf, presses } from './engine/presses';
import { gated } from './net/questions';
import { clearMsgQueue } from './net/socket';
import { areas } from './net/wire/catalogue';
import type { ServerFields } from './net/wire/messages';
import './game';

const { messages } = parseCatalogue(areas);
const { bring, push } = fakeServer();
for (const method of ['error', 'warn', 'log'] as const) vi.spyOn(console, method).mockImplementation(() => {});

/**
 * What has opened without asking the gate. Popups wait for their turn and tell of what was won or done; the tutorial,
 * fights and tips of their own layer know when they may come.
 */
const bold = new Set<string>();
const free = ['NpcDialogPanel', 'CombatEndPanel', 'HeroTip'];
let isAtGate = false;
const open = BasePanel.prototype.open;
vi.spyOn(BasePanel.prototype, 'open').mockImplementation(function (this: BasePanel, ...args) {
  const { name, options } = this.constructor as typeof BasePanel;
  const isFree = options.queued || options.layer === 'top' || free.includes(name);
  if (!this.isOpen && !isAtGate && !isFree) bold.add(name);
  open.apply(this, args);
});

/** Whom the last message was for, and whether that may open by itself. */
interface Reached {
  panel: BasePanel;
  mayOpen: boolean;
  isPushed: boolean;
}
let reached: Reached | undefined;
const arrive = BasePanel.prototype.arrive;
vi.spyOn(BasePanel.prototype, 'arrive').mockImplementation(function (this: BasePanel, request, opens, unasked = false) {
  reached = { panel: this, mayOpen: opens, isPushed: unasked };
  isAtGate = true;
  arrive.call(this, request, opens, unasked);
  isAtGate = false;
});

type Message = keyof ServerFields;

/** Records that a message may lack are there, and every number is 1. */
function send(name: Message, say: typeof push): Reached | undefined {
  const numbers = messages
    .get(name)!
    .fields.filter(({ type, form }) => form === 'one' && /^(int|float|uint)/.test(type));
  reached = undefined;
  try {
    say(name, Object.fromEntries(numbers.map((field) => [field.name, 1])) as Given<ServerFields[Message]>);
  } catch {
    // What no server sends may be more than a page can take.
  }
  return reached;
}

test('no page opens unasked; each opens with its answer, and a late one leaves the player alone', () => {
  const faults: string[] = [];
  let opened = 0;
  for (const name of gated() as Message[]) {
    asPartOf(++presses.count, () => PanelManager.clear(), true);
    clearMsgQueue();
    const news = send(name, push);
    if (news && !news.isPushed && news.panel.isOpen) faults.push(`${name} opens unasked`);
    const answer = send(name, bring);
    if (!answer?.mayOpen) continue;
    if (answer.panel.isOpen) opened++;
    asPartOf(++presses.count, () => answer.panel.close(), true);
    const late = send(name, push);
    if (late && !late.isPushed && late.panel.isOpen) faults.push(`${name} comes back`);
    asPartOf(++presses.count, () => answer.panel.close(), true);
  }
  expect(faults).toEqual([]);
  expect(opened).toBeGreaterThan(150);
});

/** The server tells these by itself. */
const unasked: readonly Message[] = ['GC_STOVE_JINGDUAN_ATTRS', 'GC_MTDESKTOP_QUERY'];

test('no other way leads a message to a page', () => {
  const faults: string[] = [];
  for (const name of messages.keys()) {
    if (!name.startsWith('GC_') || unasked.includes(name as Message)) continue;
    asPartOf(++presses.count, () => PanelManager.clear(), true);
    clearMsgQueue();
    bold.clear();
    send(name as Message, push);
    if (bold.size) faults.push(`${name} opens ${[...bold].join()}`);
  }
  expect(faults).toEqual([]);
});
