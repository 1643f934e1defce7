import { expect, test, vi } from 'vitest';
import { type Field, parseCatalogue } from '../protocol/catalogue';
import type { Given } from '../protocol/codec';
import { fakeServer } from '../protocol/fakeServer';
import { panel } from './core/panel';
import { BasePanel } from './core/ui/BasePanel';
import { PanelManager } from './core/ui/PanelManager';
import { showBlank } from './core/ui/testing';
import './core/ui/Alert';
import './core/ui/RulePanel';
import { frame } from './engine/frame';
import { asPartOf, presses } from './engine/presses';
import { outside } from './net/install';
import { MsgSender } from './net/MsgSender';
import { gated, questionsOf } from './net/questions';
import { shown } from './net/showing';
import { clearMsgQueue } from './net/socket';
import { areas } from './net/wire/catalogue';
import type { ServerFields } from './net/wire/messages';
import './game';

const { messages, records } = parseCatalogue(areas);
const { bring, push } = fakeServer();
for (const method of ['error', 'warn', 'log'] as const) vi.spyOn(console, method).mockImplementation(() => {});

/** The player has a fight before him. */
const busy = vi.spyOn(outside, 'isBusy').mockReturnValue(true);

type Message = keyof ServerFields;

/** What opens, and who has let it: a route for all who come, for whoever wants it, or nobody. */
interface Opening {
  panel: BasePanel;
  gate: 'all' | 'wanted' | 'none';
}
const openings: Opening[] = [];
let gate: Opening['gate'] = 'none';
const open = BasePanel.prototype.open;
vi.spyOn(BasePanel.prototype, 'open').mockImplementation(function (this: BasePanel, ...args) {
  const wasOpen = this.isOpen;
  open.apply(this, args);
  const shows = shown.now && (shown.now.unasked ? 'all' : 'wanted');
  if (!wasOpen && this.isOpen) openings.push({ panel: this, gate: shows ?? gate });
});
const arrive = BasePanel.prototype.arrive;
vi.spyOn(BasePanel.prototype, 'arrive').mockImplementation(function (this: BasePanel, request, opens, unasked) {
  gate = unasked ? 'all' : 'wanted';
  arrive.call(this, request, opens, unasked);
  gate = 'none';
});

/** A full page to which the player goes. */
class Elsewhere extends panel({ scene: 'elsewhere.scene', full: true, controls: {} }) {}
const elsewhere = showBlank(Elsewhere);

const press = (work: () => void) => asPartOf(++presses.count, work, true);

/** The player is in the city, and waits for nothing. */
function beginAnew() {
  press(() => {
    PanelManager.clear();
    for (const { panel } of openings) panel.close();
  });
  clearMsgQueue();
}

/** Every number is the same, also in the records that a message has one of, except the id of the panel it is for. */
function filled(fields: readonly Field[], value: number, panelID: number, depth = 0): object {
  const parts = fields.flatMap(({ name, type, form }): [string, unknown][] => {
    const record = depth < 2 ? records.get(type) : undefined;
    if (form !== 'one' || type === 'string') return [];
    if (record) return [[name, filled(record.fields, value, panelID, depth + 1)]];
    return [[name, name === 'panelID' ? panelID : value]];
  });
  return Object.fromEntries(parts);
}

/** A message as it may come: with other numbers, or for each of the panels that share it. */
function variantsOf(name: Message) {
  const { fields } = messages.get(name)!;
  const ids = questionsOf(name).filter((question) => typeof question === 'number');
  const shared = ids.map((id) => filled(fields, 1, id));
  return [1, 0, 2, 3].map((value) => filled(fields, value, value)).concat(shared);
}

/** What a message opens. */
function opensBy(say: () => void) {
  openings.length = 0;
  try {
    say();
  } catch {
    // What no server sends may be more than a page can take.
  }
  return [...openings];
}

const namesOf = (opened: readonly Opening[], ...gates: Opening['gate'][]) =>
  opened.filter((one) => gates.includes(one.gate)).map((one) => one.panel.constructor.name);

test('who is busy sees no page unasked; each opens with its answer, and leaves alone who has gone elsewhere or closed it', {
  timeout: 60_000,
}, () => {
  const faults = new Set<string>();
  const opened = new Set<string>();
  for (const name of gated() as Message[]) {
    for (const fields of variantsOf(name) as Given<ServerFields[Message]>[]) {
      const check = (fault: string, say: () => void) => {
        for (const page of namesOf(opensBy(say), 'wanted')) faults.add(`${name} ${fault} ${page}`);
      };
      beginAnew();
      check('opens unasked:', () => push(name, fields));
      beginAnew();
      const asked = opensBy(() => bring(name, fields));
      if (!asked.length) continue;
      for (const page of namesOf(asked, 'wanted')) opened.add(page);
      press(() => elsewhere.open());
      const isFree = [...asked, ...opensBy(() => push(name, fields))].some((one) => one.gate === 'all');
      if (!isFree && !PanelManager.isTop(elsewhere)) faults.add(`${name} covers another page`);
      const close = () => press(() => asked.map(({ panel }) => panel.close()));
      check('opens once more:', () => bring(name, fields, close));
      beginAnew();
      check('opens over another page:', () => bring(name, fields, () => press(() => elsewhere.open())));
    }
  }
  expect([...faults]).toEqual([]);
  expect(opened.size).toBeGreaterThan(150);
});

/** Dialogs that nobody but the player opens. */
const onlyAsked = [
  'GC_JCTEAM_REWARD_QUERY: JjcTeamRewardPanel',
  'GC_KINGWAR_GOD_BOARD_QUERY: KingGodReward',
  'GC_KINGWAR_GOD_RANK_REWARD: KingGodReward',
];

test('what the server shows by itself opens as if the player had asked for it', { timeout: 60_000 }, () => {
  const faults = new Set<string>();
  busy.mockReturnValue(false);
  for (const name of gated() as Message[]) {
    for (const fields of variantsOf(name) as Given<ServerFields[Message]>[]) {
      beginAnew();
      const asked = namesOf(
        opensBy(() => bring(name, fields)),
        'wanted',
      );
      beginAnew();
      // What he has just closed stays closed.
      frame.tick(1100);
      const opened = namesOf(
        opensBy(() => push(name, fields)),
        'wanted',
        'all',
      );
      for (const page of asked) if (!opened.includes(page)) faults.add(`${name}: ${page}`);
    }
  }
  busy.mockReturnValue(true);
  expect([...faults].sort()).toEqual(onlyAsked);
});

/** Login, tutorial and fights know when they may come. */
const free: readonly Message[] = [
  ...(['GC_DISCONNECT', 'GC_ZZ_HUMAN_INFO', 'GC_GUIDE_TALK'] as const),
  ...(['GC_COMBAT_FINISH', 'GC_WORLD_POINT_RESUME_COMBAT'] as const),
];

test('no other way leads a message to a page', () => {
  const faults = new Set<string>();
  for (const name of messages.keys() as IterableIterator<Message>) {
    if (!name.startsWith('GC_') || free.includes(name)) continue;
    for (const fields of variantsOf(name) as Given<ServerFields[Message]>[]) {
      beginAnew();
      const opened = opensBy(() => push(name, fields));
      for (const page of namesOf(opened, 'none')) faults.add(`${name} opens ${page}`);
    }
  }
  expect([...faults]).toEqual([]);
});

/** What an operator's icons ask for may have any id. */
const OTHER_ID = 9999;

test('a page opens under whatever id it is asked for', () => {
  const faults = new Set<string>();
  for (const name of gated() as Message[]) {
    if (!questionsOf(name).some((question) => typeof question === 'number')) continue;
    for (const fields of variantsOf(name) as Given<ServerFields[Message]>[]) {
      beginAnew();
      const known = opensBy(() => bring(name, fields));
      beginAnew();
      press(() => MsgSender.CG_PANEL_OPEN(OTHER_ID, ''));
      const other = opensBy(() => push(name, fields)).map(({ panel }) => panel);
      for (const { panel } of known) if (!other.includes(panel)) faults.add(`${name}: ${panel.constructor.name}`);
    }
  }
  expect([...faults]).toEqual([]);
});
