import { box, brush, frame, html, image, label, pale, view } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

const WIDTH = 560;

export const scene = view(
  box(
    { var: 'box', width: 720, height: 1280, centerX: 0, centerY: 0 },
    ...inOnePlace(
      box(
        { var: 'boxArt', x: 360, y: 256, width: WIDTH, height: 560, anchorX: 0.5 },
        image('ui/com/fabao/frame_fabaodi5.png', {
          ...{ var: 'imgGround', sizeGrid: '36,48,41,44', left: 0, right: 0, top: 0, bottom: 0 },
        }),
        image('', { var: 'imgArt', x: 160, y: 64, width: 240, height: 240 }),
        image('', { var: 'imgLimit', x: 440, y: 40 }),
      ),
      image('', { var: 'imgTitle', x: 570, y: 230, width: 420, height: 110, anchorX: 1, anchorY: 1 }),
      box(
        { var: 'boxName', x: 225, y: 580, width: 270, height: 48 },
        image('', { var: 'imgJob', y: 8, width: 30, height: 30 }),
        upTo('九龙神火罩', label('', { var: 'txtName', x: 50, font: brush, fontSize: 36, color: pale.title })),
        label('', { var: 'txtLv', x: 240, font: brush, fontSize: 36, color: '#f0b861' }),
      ),
      box(
        { var: 'boxSkill', x: 360, y: 640, width: 480, height: 150, anchorX: 0.5 },
        upTo(
          '图鉴值+100，法宝穿戴人数上限：6',
          label('', { var: 'txtGain', width: 480, align: 'center', color: '#8fc99a', fit: true }),
        ),
        upTo(
          '普通攻击有三成机会摄取敌方怒气三十点，并使其下回合造成的伤害减少百分之十五，持续两回合',
          html({ var: 'txtSkill', y: 40, width: 480, height: 96, align: 'center', color: pale.text, fit: true }),
        ),
      ),
      box(
        { var: 'boxTalk', x: 560, y: 880, width: 230, height: 100, anchorX: 0.5, anchorY: 0.5 },
        frame('row', { width: 230, height: 100 }),
        upTo(
          '恭喜，恭喜，',
          label('', { var: 'txtTalk', width: 230, height: 100, align: 'center', valign: 'middle', fontSize: 24 }),
        ),
      ),
    ),
  ),
);
