import { all, getLang, panel, register } from '../../core/screen';
import { font } from '../../core/text';
import { AttrSet } from '../../data/AttrSet';
import { HtmlText, Image } from '../../engine/ui';
import type { GcldCampBuffInfo } from '../../net/wire/records';
import { campIcon, GcldData } from './GcldData';

/** What the player gains when he attacks each of the other camps. */
export class GcldBuffTip extends panel({
  scene: 'ui/panel/gcld/GcldBuffTip.scene',
  res: ['ui/com/gcld.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { ...all(Image, 'imgCamp1', 'imgCamp2', 'imgCamp3'), ...all(HtmlText, 'txtTop', 'txt1', 'txt2', 'txt3') },
}) {
  private bonuses: readonly GcldCampBuffInfo[] = [];
  private strongest = 0;

  GC_GCLD_CAMP_BUFF(bonuses: readonly GcldCampBuffInfo[], strongest: number) {
    this.bonuses = bonuses;
    this.strongest = strongest;
  }

  protected override draw() {
    const { ui, strongest } = this;
    const name = font(getLang(GcldData.camps[strongest] ?? ''), '#db8b43');
    ui.txtTop.html = strongest ? getLang('{1}势力强大，其他阵营已组成同盟', [name]) : '';
    const rows = [
      [ui.imgCamp1, ui.txt1],
      [ui.imgCamp2, ui.txt2],
      [ui.imgCamp3, ui.txt3],
    ] as const;
    for (const [index, [icon, text]] of rows.entries()) {
      const { camp = 0, attrs = [] } = this.bonuses[index] ?? {};
      icon.skin = campIcon(camp);
      const gain = (key: number, value: number) =>
        `${AttrSet.getKey(key) ?? ''}${font(`+${AttrSet.getValue(key, value)}`, '#55a08c', 24)}&nbsp;`;
      text.html = camp ? getLang('进攻该阵营时，{1}', [attrs.map(({ key, value }) => gain(key, value)).join('')]) : '';
    }
  }
}

register({ GcldBuffTip });
