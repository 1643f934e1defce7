import type { SceneEntry } from '../../../../src/engine/scene/format';
import { box, button, frame, image, ink, label, part } from '../../frames';
import { inOnePlace, upTo } from '../../hints';
import { roleHead, signButton } from '../../people';

const end = (name: string, ...content: SceneEntry[]) =>
  box({ var: name, x: 404, y: 44, width: 220, height: 62, mouseThrough: true }, ...content);

const narrow = { y: 2, width: 104, labelSize: 24 };

export const scene = part(
  632,
  116,
  frame('row', { width: 632, height: 116 }),
  roleHead('head', 104, { x: 10, y: 6 }),
  label('', { var: 'txtName', fit: true, x: 126, y: 14, width: 270, height: 30, fontSize: 24, color: ink.title }),
  upTo('战力：3860000000', label('', { var: 'txtPower', x: 126, y: 50, fontSize: 20 })),
  label('', { var: 'txtClan', fit: true, x: 126, y: 80, width: 270, height: 24, fontSize: 20, color: ink.faint }),
  label('', { var: 'txtOnline', x: 464, y: 14, width: 152, align: 'right', fontSize: 20 }),
  ...inOnePlace(
    end(
      'boxFriend',
      // Not every friend has sent something: what may be missing stands at the end.
      signButton('btnGet', 'client/com/friend/btn_lingqu.png', 60, { x: 4 }),
      signButton('btnTalk', 'client/com/friend/btn_liaotian.png', 60, { x: 78 }),
      signButton('btnSend', 'client/com/friend/btn_aixin.png', 60, { x: 152 }),
    ),
    end(
      'boxSuggested',
      ...inOnePlace(
        button('btnAdd', '申请', { x: 62, y: 2 }, { small: true }),
        label('已申请', { var: 'txtApplied', x: 62, y: 18, width: 150, align: 'center', color: ink.faint }),
      ),
    ),
    end(
      'boxRequest',
      button('btnRefuse', '拒绝', { ...narrow }, { small: true, color: 'grey' }),
      button('btnAgree', '同意', { ...narrow, x: 110 }, { small: true }),
    ),
    end('boxBlocked', button('btnRemove', '移除', { x: 62, y: 2 }, { small: true, color: 'red' })),
    end(
      'boxChoice',
      frame('field', { x: 154, y: 4, width: 52, height: 52 }),
      image('ui/com/common/cm_ico_gou.png', { var: 'imgChosen', x: 156, y: 4, width: 48, height: 48 }),
    ),
  ),
);
