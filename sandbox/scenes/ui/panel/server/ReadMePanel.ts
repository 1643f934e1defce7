import { button, html, ink, popup } from '../../../frames';

const request =
  "欢迎来到仙途。进入游戏前，请仔细阅读并同意<a href='user'>《用户协议》</a>及<a href='private'>《隐私政策》</a>。";

export const scene = popup(
  { width: 600, height: 420, title: '用户协议及隐私政策' },
  html({ var: 'txt', html: request, x: 66, y: 116, width: 468, fontSize: 24, lineHeight: 46, color: ink.text }),
  button('btnRefuse', '拒绝', { x: 72, y: 306 }, { color: 'green' }),
  button('btnAgree', '同意', { x: 322, y: 306 }),
);
