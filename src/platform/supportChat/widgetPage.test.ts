import {widgetPage} from './widgetPage';

test('a hostile name reaches the widget as text and cannot end the script', () => {
  const visitor = {name: `</script><img src=x onerror=alert(1)>'"\\`, phone: '791234567'};
  const [, script] = /<script>(.*?)<\/script>/s.exec(widgetPage('a&b', visitor))!;
  const appendChild = jest.fn();
  const document = {createElement: () => ({}), body: {appendChild}};
  const widget = new Function('document', `${script}; return $zopim;`)(document);

  const [setName, setPhone, show] = [jest.fn(), jest.fn(), jest.fn()];
  widget.livechat = {setName, setPhone, theme: {setColor() {}}, window: {onHide() {}, show}};
  for (const callback of widget._) callback();

  expect(setName).toHaveBeenCalledWith(visitor.name);
  expect(setPhone).toHaveBeenCalledWith(visitor.phone);
  expect(show).toHaveBeenCalled();
  expect(appendChild.mock.calls[0][0].src).toMatch(/\?a%26b$/);
});
