/*
 * Follows purchases from the press to the stored order, with and without a native shell. The
 * shell's answers are scripted and the clock is faked, so late, repeated and absent answers can be
 * played out within a moment. Payment and delivery are separate steps: the goods depend on the
 * payment, while the order is complete once the store confirms the delivery. What counts is read
 * from the purchase records, from the calls that hand out goods and from the list of saves.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { IapData } from '../../data/records/iap-data';
import { ProductDef } from '../../data/records/product-def';
import { DeliveryState, OrderInfo, OrderState } from '../../data/records/purchase-records';
import { StandInShell } from '../bridge/stand-in-shell';
import { shellThatSays, startServices, type TestGame } from '../fixtures';
import { BuyProductCmd } from './buy-product-cmd';
import { ResumeOrdersCmd } from './resume-orders-cmd';

let game: TestGame;
let shell: StandInShell;

/**
 * The shell has to be in place before the purchase, as `send` pays through it if there is a bridge
 * and otherwise gives the goods for nothing.
 */
async function startInShell(results: Record<string, string> = {}, delay = 100) {
  shell = new StandInShell('android', results, delay);
  globalThis.gameShell = shell;
  game = await startServices();
}
const buy = (id = 'gems') => new BuyProductCmd(game.app).send(id, 99);
/**
 * Reduces the records to pairs of name and state, so that a test can compare orders and products
 * at once.
 */
const purchase = () => {
  const { orders, products } = game.app.appData.iapData;
  return {
    orders: orders.map(({ game_status, goods_name }) => [goods_name, game_status]),
    rewarded: products.map(({ productId, isIapRewarded }) => [productId, isIapRewarded]),
  };
};

beforeEach(() => {
  // Nothing else is faked. Promises run as usual, and the async way of advancing the clock lets
  // them go on between timers.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  globalThis.gameShell = undefined;
});

// This way makes no order: the product is marked as rewarded at once, with one save and one notice
// to the screens.
test('without a native shell everything can be bought', async () => {
  game = await startServices();
  const told = vi.fn();
  game.app.appData.iapData.regist(IapData.STATUS_CHANGE, game, told);
  expect(await buy()).toBe('1');
  expect(purchase()).toEqual({ orders: [], rewarded: [['gems', true]] });
  expect(game.saved).toEqual(['shop_iap']);
  expect(told).toHaveBeenCalledOnce();
});

// A refusal leaves no trace in the records. A failed delivery still answers '1', because the money
// was taken; the order just stays at `Delivery` and its product unrewarded.
test.each([
  ['a refused payment', { pay: '0' }, '0', [], []],
  ['a payment', {}, '1', [['gems', OrderState.Complete]], [['gems', true]]],
  [
    'a payment whose delivery fails',
    { delivery: String(DeliveryState.Delivery_Failed) },
    '1',
    [['gems', OrderState.Delivery]],
    [['gems', false]],
  ],
])('%s', async (_, results, answer, orders, rewarded) => {
  await startInShell(results);
  const bought = buy();
  // Long enough for the answers to both the payment and the delivery that follows it.
  await vi.advanceTimersByTimeAsync(300);
  expect(await bought).toBe(answer);
  expect(purchase()).toEqual({ orders, rewarded });
});

/**
 * The store's answer is a JSON list, which may name several orders.
 */
const told = (order: string, state: DeliveryState) =>
  JSON.stringify([{ sp_order: order, game_status: state }]);
const delivered = [told('s1', DeliveryState.Delivery_Success)];

// After the scripted answers come the result of `send`, the number of times goods are handed out,
// and the states of the orders. Refused, then paid gives '0' with one hand-out: the promise keeps
// its first answer, but the goods still come. A second payment answer is ignored once `isPaid` is
// set, and a repeated delivery is no news for a complete order.
test.each<[string, unknown[], unknown[], '0' | '1', number, OrderState[]]>([
  ['refused, then paid', ['0', '1|||s1'], delivered, '0', 1, [OrderState.Complete]],
  ['paid, then refused', ['1|||s1', '0'], delivered, '1', 1, [OrderState.Complete]],
  ['paid, and paid again', ['1|||s1', '1|||s2'], delivered, '1', 1, [OrderState.Complete]],
  ['answered by a number', [1], delivered, '0', 0, []],
  ['answered by nothing', [undefined], delivered, '0', 0, []],
  [
    'delivered at the second try',
    ['1|||s1'],
    [told('s1', DeliveryState.Delivery_Failed), ...delivered, ...delivered],
    '1',
    1,
    [OrderState.Complete],
  ],
])('a payment that is %s', async (_, pay, delivery, answer, times, states) => {
  globalThis.gameShell = shellThatSays({ pay, delivery });
  game = await startServices();
  const handOut = vi.fn();
  const bought = new BuyProductCmd(game.app).send('gems', 99, handOut);
  // Beyond the three minutes that a payment is waited for, so the mask must be gone whatever the
  // shell has said.
  await vi.advanceTimersByTimeAsync(200_000);
  expect([await bought, handOut.mock.calls.length]).toEqual([answer, times]);
  expect(game.app.appData.iapData.orders.map(({ game_status }) => game_status)).toEqual(states);
  expect(game.app.layerSystem.isMasked).toBe(false);
});

test('players whose chance runs alike have different orders', async () => {
  const ids = [];
  for (let player = 0; player < 2; player++) {
    await startInShell();
    void buy();
    // Needs no waiting: `send` reaches the shell before its first await. The order's id is the
    // first argument after the name of the call.
    ids.push(shell.calls.find(([name]) => name === 'pay')![1]);
  }
  expect(ids[0]).not.toBe(ids[1]);
});

// The first payment is answered after 200 seconds, when the wait has long ended. The second starts
// at 181 seconds, before that answer, so two payments are open at once and each must hand out its
// own goods.
test('nothing takes a press during a payment, for three minutes; then everything that was paid comes', async () => {
  await startInShell({}, 200_000);
  const { layerSystem, waitSystem, appData } = game.app;
  const handOut = vi.fn();
  const buyPass = () => new BuyProductCmd(game.app).send(ProductDef.lumfa_tw_txz_week, 1, handOut);
  const isOnItsWay = () => [layerSystem.isMasked, waitSystem.isAwaited('payment')];
  void buyPass();
  // The wait lasts 180 seconds: it is checked one second before its end and one second after.
  await vi.advanceTimersByTimeAsync(179_000);
  expect(isOnItsWay()).toEqual([true, true]);
  await vi.advanceTimersByTimeAsync(2000);
  expect(isOnItsWay()).toEqual([false, false]);
  void buyPass();
  await vi.advanceTimersByTimeAsync(1_000_000);
  appData.iapData.refreshPasses();
  // Two passes of a week each add up to 14 days; the second doesn't just replace the first.
  expect([handOut.mock.calls.length, appData.iapData.PassDuration]).toEqual([2, 14]);
  expect(isOnItsWay()).toEqual([false, false]);
});

test('goods come when they are paid; a delivery that is never answered is taken up at the next start', async () => {
  await startInShell({ delivery: 'never' });
  const handOut = vi.fn();
  const bought = new BuyProductCmd(game.app).send('gems', 99, handOut);
  await vi.advanceTimersByTimeAsync(100);
  // `send` doesn't wait for the delivery, so it answers although the store stays silent.
  expect([await bought, handOut.mock.calls.length]).toEqual(['1', 1]);
  expect(purchase().orders).toEqual([['gems', OrderState.Delivery]]);

  // From here on the shell answers deliveries, as it might after a restart.
  delete shell.results.delivery;
  void new ResumeOrdersCmd(game.app).send(handOut);
  await vi.advanceTimersByTimeAsync(100);
  // Still the one call from the purchase: the order was marked as granted together with the goods,
  // so resuming it asks for the delivery alone.
  expect(handOut).toHaveBeenCalledOnce();
  expect(purchase()).toEqual({ orders: [['gems', OrderState.Complete]], rewarded: [['gems', true]] });
});

// The order is in the records, but its goods were not granted. The first start answers false, so
// the goods stay owed; the second hands them out, and the third has nothing left to do.
test('goods that are still owed are handed out at the next start that knows them', async () => {
  await startInShell({ delivery: 'never' });
  game.app.appData.iapData.orders = [Object.assign(new OrderInfo(), { goods_name: 'gems' })];
  const handOut = vi.fn().mockReturnValueOnce(false).mockReturnValue(true);
  for (let start = 0; start < 3; start++) void new ResumeOrdersCmd(game.app).send(handOut);
  expect(handOut.mock.calls).toEqual([['gems'], ['gems']]);
  expect(game.saved).toEqual(['shop_iap', 'shop_iap']);
});
