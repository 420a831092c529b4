import { getExtra, getSourceUri, readMessage } from './widget';

test.each([
  [
    { partner_id: 'P1', click_id: 'abc', address: undefined, commodity: 'NEAR', network: null, extra: {} },
    'O/P1/widget?click_id=abc&commodity=NEAR&widget_layout_mode=Modal&await_data=true',
  ],
  [
    {
      widget_layout_mode: 'Full',
      partner_id: '../x?',
      origin: 'X',
      signature: 'a+b&c=é',
      commodity_amount: 0,
    },
    'O/..%2Fx%3F/widget?widget_layout_mode=Modal&signature=a%2Bb%26c%3D%C3%A9&commodity_amount=0',
  ],
  [undefined, undefined],
])('the address for %j', (options, address) => expect(getSourceUri('O', options)).toBe(address));

test('only the name and the category of the item are cut', () => {
  const [long, cut] = ['x'.repeat(45), 'x'.repeat(40)];
  expect(getExtra({ item_info: { name: long, category: long, header: long } })).toEqual({
    item_info: { name: cut, category: cut, header: long },
  });
  expect(getExtra({})).toEqual({ item_info: {} });
});

test.each(['{', 'null', '"close"', '[]', '{"type":"extra","data":{}}'])('%s is no message', (text) =>
  expect(readMessage(text)).toBeUndefined(),
);
