import { box, brush, button, frame, image, label, list, pale, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { signButton } from '../../../../people';

const banner = (name: string, text: string) =>
  box(
    { var: name, x: 20, y: 182, width: 168, height: 92 },
    frame('tip', { width: 168, height: 92 }),
    label(text, { y: 18, width: 168, align: 'center', leading: 8, fontSize: 22, color: pale.text }),
  );

export const scene = view(
  image('', { var: 'imgSeason', x: 24, y: 110, width: 150, height: 60 }),
  ...inOnePlace(banner('boxFame', '千秋争霸\n胜者封神'), banner('boxGuess', '谁能封神\n快去竞猜')),
  box({ var: 'stand', runtime: 'module/comp/contest/PlayerStand', centerX: 0, y: 176, width: 300, height: 480 }),
  ...inOnePlace(
    upTo('本次战区赛季排名第10', label('', { var: 'txtRank', y: 664, centerX: 0, fontSize: 24, color: pale.title })),
    label('下一位封神者，会是谁？', { var: 'txtDesc', y: 664, centerX: 0, fontSize: 24, color: pale.text }),
  ),
  signButton('btnThank', 'ui/com/zhutian/s_btn_dianzanon.png', 90, { x: 560, y: 430 }),
  button('btnView', '查看', { x: 20, y: 560 }, { small: true, color: 'green' }),
  button('btnReward', '奖励', { x: 550, y: 560 }, { small: true }),
  label('封神榜', { bottom: 534, centerX: 0, fontSize: 28, font: brush, color: pale.title }),
  list(
    { var: 'list', centerX: 0, bottom: 122, width: 640, height: 402, spaceY: 6 },
    box({ runtime: 'module/comp/rank/RankRow', width: 640, height: 96 }),
  ),
);
