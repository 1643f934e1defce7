import { hosts, type Tell } from './hosts';

/** The names under which orders arrive. */
const orders = ['bwkPay', 'pay'];

/** What the client tells its host stands on the console; a purchase is the player's to pay or to cancel. */
const tell: Tell = (name, ...values) => {
  console.info(`[host] ${name}`, ...values);
  if (!orders.includes(name)) return;
  const order = typeof values[0] === 'string' ? JSON.parse(values[0]) : values[0];
  // The server and the account, the time, the pack.
  const [, , buyID] = String(order.game_order_no ?? order.orderId).split('.');
  const price = order.amt ?? order.price;
  if (confirm(`${order.goods_name ?? order.goodsName}: ${price}`))
    fetch('/command', { method: 'POST', body: `paid ${buyID}` });
};

const { GLOBAL_PF } = globalThis.gameSettings ?? {};
const page = globalThis as unknown as Record<string, unknown>;
Object.assign(page, hosts[String(GLOBAL_PF)]?.(tell, page));
