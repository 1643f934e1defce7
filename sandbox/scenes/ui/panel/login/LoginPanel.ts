/*
 * Builds the login page from parts kept as constants: the backdrop, the server line, the entrance
 * and the consent line. The scene stacks them with the backgrounds first and all that the player
 * uses above them. Several parts share a place, such as the two entrance buttons or the second
 * button at the side, so code decides by var which of them shows.
 */
import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, button, html, image, label, pale, tappable, view } from '../../../frames';
import { inOnePlace } from '../../../hints';

const outlined = { stroke: 3, strokeColor: '#2b211b' };
const middle = { valign: 'middle', color: '#fff6e0' } as const;

/** A round button with its name below. */
function sideButton(name: string, sign: string, text: string, place: number) {
  // The padding moves the caption down below the round picture, and its negative values let the
  // text run past the button's edges, so a long name still fits.
  const look = {
    skin: `ui/com/login/btn_${sign}.png`,
    label: text,
    labelFont: brush,
    labelSize: 24,
    labelColors: pale.title,
    labelStroke: 4,
    labelStrokeColor: '#2b211b',
    labelPadding: '68,-20,-28,-20',
  };
  // place counts steps and not pixels: 1 gives y 122. btnAge and btnAccount both take step 1, as
  // they are choices for one spot.
  return tappable({ var: name, y: place * 122, ...look });
}

/** What shows until the background moves. */
const still = 'res/image/com/logo/bg0.jpg';

/**
 * The logo is a child of the background, so it moves along with it. Its anchors make 360, 320 the
 * logo's centre, whatever its size.
 */
const backdrop = element(
  'Image',
  { var: 'imgBg', skin: still, width: 720, height: 1680 },
  element('Image', { var: 'imgLogo', x: 360, y: 320, anchorX: 0.5, anchorY: 0.5 }),
);

/**
 * txtStatus sets strokeColor after spreading outlined, so it gets a light outline instead of the
 * dark one; the other order would undo this.
 */
const server = box(
  { var: 'boxServer', width: 560, height: 64, centerX: 0 },
  image('ui/com/login/frame_shuru.png', { width: 480, height: 64, x: 40 }),
  label('', { var: 'txtStatus', x: 76, y: 17, font: brush, fontSize: 28, ...outlined, strokeColor: '#f3e7cc' }),
  label('', { var: 'txtServer', ...middle, x: 120, width: 270, height: 64, fontSize: 28 }),
  label('点击换区', { ...middle, x: 392, height: 64, color: pale.title }),
);

/** A field for developers. */
const input = (name: string, text: string, y: number) => [
  image('ui/com/login/frame_shuru.png', { width: 420, height: 60, x: 70, y }),
  element('TextInput', { var: name, text, maxChars: 20, x: 100, y, width: 360, height: 60, fontSize: 26 }),
];

/**
 * Given to both entrance buttons, so that they cover exactly the same area and one can replace the
 * other.
 */
const large = { skin: 'ui/com/login/btn_cheng.png', width: 330, height: 106, centerX: 0, labelSize: 46 };

/**
 * txtWait is as high as the buttons and spans the whole box, so its text stands centred where the
 * button was; code should show it only while both buttons are hidden.
 */
const entrance = box(
  { var: 'boxEnter', width: 560, height: 110, centerX: 0, y: 84 },
  ...inOnePlace(button('btnEnter', '进入游戏', large), button('btnChannel', '登录', large)),
  label('', {
    var: 'txtWait',
    ...middle,
    width: 560,
    height: 106,
    align: 'center',
    font: brush,
    fontSize: 32,
    ...outlined,
  }),
);

/**
 * The href values are plain words, not web addresses: whatever handles the link has to tell the
 * two documents apart by exactly 'user' and 'private'. The line height of 44 equals the check
 * box's height, which keeps text and box level.
 */
const consent = box(
  { var: 'boxAgree', width: 560, height: 44, centerX: 0, y: 214 },
  element('CheckBox', { var: 'ckbAgree', skin: 'ui/com/login/checkbox.png', x: 28, width: 44, height: 44 }),
  html({
    var: 'txtAgree',
    html: "我已阅读并同意<a href='user'>《用户协议》</a>及<a href='private'>《隐私政策》</a>",
    x: 80,
    lineHeight: 44,
    color: '#33271e',
  }),
);

/**
 * boxLocal lies at -76 inside boxLogin, so the address field stands above the server line, while
 * the account field falls on -4 to 56 and lies over that line at 0 to 64. Showing both at once
 * would make them overlap.
 */
export const scene = view(
  // The backdrop moves up; on the tallest phones this one shows beneath it.
  image(still, { width: 720, height: 1680, bottom: 0 }),
  backdrop,
  image('ui/com/common/cm_mask9_tanchuangdi1.png', { width: 720, height: 620, bottom: 0, sizeGrid: '0,32,0,32' }),
  label('', { var: 'txtVersion', right: 16, top: 14, fontSize: 18, color: '#7a6a58' }),
  box(
    { var: 'boxSide', x: 24, y: 420 },
    sideButton('btnNotice', 'gonggao', '公告', 0),
    ...inOnePlace(sideButton('btnAge', 'shu', '适龄提示', 1), sideButton('btnAccount', 'menpai', '帐号', 1)),
    sideButton('btnSocial', 'share', 'FB', 2),
  ),
  box(
    { var: 'boxLogin', width: 560, height: 270, centerX: 0, bottom: 200 },
    server,
    box(
      { var: 'boxLocal', width: 560, height: 140, y: -76 },
      ...input('inputAddress', '127.0.0.1', 0),
      ...input('inputAccount', 'test', 72),
    ),
    entrance,
    consent,
  ),
  html({ var: 'txtTips', width: 720, bottom: 4, fontSize: 16, color: '#ebe6dc', leading: 5, align: 'center' }),
);
