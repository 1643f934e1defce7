import { box, frame, html, image, ink, label, list, popup } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { windowTabs } from '../../../../rewards';

const result = (name: string, y: number) =>
  box({ var: name, runtime: 'module/clan/clanHunt/ClanHuntRewardVictoryItem', y });

export const scene = popup(
  { title: '竞猎奖励', width: 680, height: 960 },
  windowTabs('tab', ['伤害奖励', '胜负奖励'], { x: 160, y: 92 }),
  label('每轮造成伤害达到目标即可领取奖励', { var: 'txtNote', centerX: 0, y: 160, fontSize: 20, color: ink.faint }),
  label('', { var: 'txtCaption', x: 52, y: 194, width: 140, fontSize: 24, color: ink.title }),
  ...inOnePlace(
    list(
      { var: 'list', x: 40, y: 232, width: 600, height: 590, spaceY: 8, repeatX: 1 },
      box(
        { width: 600, height: 122 },
        image('', { name: 'imgPlate', x: 0, y: 36, width: 130, height: 50 }),
        upTo(
          '386亿',
          label('', { name: 'txtHurt', y: 50, width: 130, align: 'center', fontSize: 20, color: '#fff3d6' }),
        ),
        frame('row', { x: 140, width: 460, height: 122 }),
        ...[0, 1, 2, 3].map((place) =>
          slot({ name: `slot${place}`, x: 156 + place * 110, y: 12, scaleX: 0.88, scaleY: 0.88 }),
        ),
      ),
    ),
    box({ var: 'boxResult', x: 40, y: 250, width: 600, height: 400 }, result('winItems', 0), result('loseItems', 190)),
  ),
  upTo(
    '每轮结束后，由门派总伤害判断胜负，对参与过本轮的门派成员，通过邮件发放胜负奖励',
    html({ var: 'txtTip', x: 52, y: 834, width: 576, height: 80, align: 'center', valign: 'middle', leading: 4 }),
  ),
);
