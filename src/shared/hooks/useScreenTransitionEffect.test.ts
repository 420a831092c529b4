import { useNavigation } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import { EventEmitter } from 'node:events';
import { useScreenTransitionEffect } from './useScreenTransitionEffect';

jest.mock('@react-navigation/native', () => ({
  useNavigation: jest.fn(),
  useRoute: () => ({ key: 'own' }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function openScreen() {
  const events = new EventEmitter();
  const screen = { isFocused: true, front: 'own' };
  jest.mocked(useNavigation).mockReturnValue({
    isFocused: () => screen.isFocused,
    getState: () => ({ index: 0, routes: [{ key: screen.front }] }),
    addListener(name: string, listener: () => void) {
      events.on(name, listener);
      return () => events.off(name, listener);
    },
  } as never);

  const calls: string[] = [];
  const noting = (name: string) => () => {
    calls.push(name);
    return () => void calls.push(`undo ${name}`);
  };
  const options = {
    onFocus: noting('focus'),
    onTransitionStart: noting('start'),
    onTransitionEnd: noting('end'),
  };
  return {
    screen,
    mount: () => renderHook(() => useScreenTransitionEffect(options)),
    emit: (name: string, closing = false) => events.emit(name, { data: { closing } }),
    /** What was called since the last look, after this much time. */
    after(ms: number) {
      act(() => jest.advanceTimersByTime(ms));
      return calls.splice(0);
    },
  };
}

it('follows the events of its screen, and cleans up', () => {
  const { screen, mount, emit, after } = openScreen();
  const { unmount } = mount();
  emit('focus');
  emit('transitionStart');
  expect(after(300)).toEqual(['focus', 'start']);
  emit('transitionEnd');
  expect(after(2000)).toEqual(['end']);

  emit('transitionStart', true);
  emit('transitionEnd', true);
  screen.isFocused = false;
  emit('blur');
  emit('transitionStart');
  emit('transitionEnd');
  expect(after(2000)).toEqual(['undo focus']);

  emit('focus');
  unmount();
  emit('focus');
  expect(after(2000)).toEqual(['focus', 'undo start', 'undo end', 'undo focus']);
});

it('tells a screen that came too late of its opening, once, and nothing to what mounts in it later', () => {
  const { mount, emit, after } = openScreen();
  mount();
  expect(after(0)).toEqual(['focus', 'start']);
  emit('transitionStart');
  expect(after(600)).toEqual(['end']);
  emit('transitionEnd');
  mount();
  expect(after(2000)).toEqual([]);
});

it('tells a screen that another one has covered when it is back in view, but not after a sheet', () => {
  const { screen, mount, emit, after } = openScreen();
  mount();
  after(600);

  const leaveFor = (front: string) => {
    Object.assign(screen, { isFocused: false, front });
    emit('blur');
    Object.assign(screen, { isFocused: true, front: 'own' });
    emit('focus');
    return after(600);
  };
  expect(leaveFor('another')).toEqual(['undo focus', 'focus', 'undo start', 'start', 'undo end', 'end']);
  expect(leaveFor('own')).toEqual(['undo focus', 'focus']);
});
