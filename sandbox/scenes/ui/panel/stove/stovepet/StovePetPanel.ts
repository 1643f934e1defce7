/*
 * Describes the view for turning pet shards into something else. The upper part asks for a shard
 * or shows the chosen one with its gain and a stepper for the amount; the lower part lists what
 * can be chosen.
 */
import { box, button, frame, html, image, label, pale, view } from '../../../../frames';
import { bubble, furnaceList, said } from '../../../../furnace';
import { inOnePlace, upTo } from '../../../../hints';
import { slot, slotList } from '../../../../items';

/**
 * The chosen shard and its gain line up, as the inner box adds 60 to 245 and reaches the same 305.
 * Both belong to boxTarget together with the stepper, so one switch covers them all, while boxAsk
 * is separate.
 */
export const scene = view(
  box({ var: 'boxBg', width: 720, height: 780 }),
  box({ var: 'num', runtime: 'module/comp/item/ItemNum', x: 548, y: 190 }),
  bubble('boxTalk', { x: 14, y: 236, width: 264, height: 104 }, [
    upTo('灵识散尽，复归紫晶~', label('', { var: 'txtTalk', ...said })),
  ]),
  bubble('boxAsk', { x: 490, y: 280, width: 204, height: 136 }, [
    upTo('请选择要度化的守护碎片', html({ var: 'txtAsk', x: 30, y: 18, width: 148, fontSize: 24 })),
  ]),
  box(
    { var: 'boxTarget', width: 720, height: 780 },
    slot({ var: 'target', x: 305, y: 290 }),
    box(
      { x: 60, y: 490, width: 600, height: 280 },
      frame('tip', { width: 600, height: 280 }),
      label('', { var: 'txtTitle', y: 20, width: 600, align: 'center', color: pale.title }),
      slot({ var: 'gain', x: 245, y: 58 }),
      box({ var: 'numStep', runtime: 'module/comp/numberStepper/NumberStepper', x: 70, y: 188 }),
    ),
  ),
  furnaceList(
    ...inOnePlace(
      slotList('list', { centerX: 0, width: 630, top: 24, bottom: 20, spaceY: 24 }),
      box(
        { var: 'boxEmpty', width: 400, height: 200, centerX: 0, y: 80 },
        image('ui/com/common/img_kongbai.png', { centerX: 0 }),
        label('这里空荡荡哎~', { centerX: 0, y: 176, fontSize: 24 }),
      ),
    ),
  ),
  button('btnDo', '度化', { right: 34, bottom: 22 }),
);
