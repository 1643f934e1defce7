import { expect, test, vi } from 'vitest';
import type { SpineActor } from '../../../core/actor/SpineActor';
import '../../../core/ui/testing';
import { stage } from '../../../engine/stage';
import { FigureView } from './FigureView';

test('somebody is there as long as his place is seen, and is not started anew for nothing', () => {
  const view = new FigureView();
  const actor = view.children[0] as SpineActor;
  const play = vi.spyOn(actor, 'play');
  view.show({ body: 1004, form: 'large', first: 'show' });
  expect(actor.runing).toBe(false);
  stage.addChild(view);
  view.show({ body: 1004, form: 'large', first: 'show' });
  expect(play).toHaveBeenCalledExactlyOnceWith('show', false, undefined, 0, 1);
  expect([actor.runing, actor.bodyID]).toEqual([true, '10041']);
  view.removeSelf();
  expect([actor.runing, actor.bodyID]).toEqual([false, 0]);
  stage.addChild(view);
  view.show({ body: 1004, form: 'small' });
  expect(actor.bodyID).toBe('1004s');
  view.show(null);
  expect([actor.runing, actor.bodyID]).toEqual([false, 0]);
  view.destroy();
});

test('who jumps in gets his title once he has landed, and shows himself', () => {
  const view = stage.addChild(new FigureView());
  const actor = view.children[0] as SpineActor;
  const look = () => [actor.action, view.childByName('title') !== null];
  view.show({ body: 1004, title: 716_010, jumpsIn: true });
  expect(look()).toEqual(['jump1', false]);
  actor.onPlayEnd();
  expect(look()).toEqual(['show', true]);
  actor.onPlayEnd();
  expect(look()).toEqual(['idle', true]);
  view.destroy();
});
