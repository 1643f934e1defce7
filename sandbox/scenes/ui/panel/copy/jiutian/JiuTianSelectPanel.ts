import { homeButton, redDot } from '../../../../assistants';
import { box, frame, image, label, list, page } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = page(
  { title: '选择进入的重天', back: 'btnBack', ground: 'ui/com/jiutian/bg_xingkong.jpg' },
  list(
    { var: 'list', width: 720, top: 110, bottom: 120, spaceY: -100 },
    box(
      { width: 720, height: 340 },
      box(
        { name: 'boxMedal', x: 40, y: 10, width: 320, height: 320 },
        image('ui/com/jiutian/jtxg_guankadi0.png', { name: 'imgMedal', width: 320, height: 320 }),
        image('ui/com/jiutian/jtxg_frame_mingzi1.png', { x: 134, y: 44, width: 52, height: 160 }),
        upTo(
          '三十三重天',
          label('', {
            name: 'txtName',
            x: 146,
            y: 56,
            width: 28,
            height: 132,
            fontSize: 26,
            align: 'center',
            color: '#322925',
            wordWrap: true,
            fit: true,
          }),
        ),
        box(
          { name: 'boxStars', x: 60, y: 216, width: 210, height: 70 },
          frame('field', { y: 16, width: 160, height: 38 }),
          image('ui/com/common/cm_progress_shuliang.png', {
            name: 'imgBar',
            x: 8,
            y: 24,
            height: 22,
            sizeGrid: '0,15,0,15',
          }),
          label('', {
            name: 'txtStars',
            y: 22,
            width: 160,
            align: 'center',
            color: '#ffffff',
            stroke: 3,
            strokeColor: '#2f1c10',
          }),
          image('ui/com/jiutian/icon_libao.png', { name: 'imgChest', x: 146, width: 64, height: 64 }),
        ),
        image('ui/com/common/icon_lock.png', { name: 'imgLock', x: 130, y: 216, width: 60, height: 60 }),
        redDot('red', { name: 'red', x: 262, y: 30 }),
      ),
    ),
  ),
  homeButton,
);
