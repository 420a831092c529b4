import { fireEvent, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createWalletStore } from 'src/testing/createWalletStore';
import { Phone } from 'src/testing/Phone';
import { CourseCard } from './CourseCard';

test('a course’s picture keeps the shape that its first load tells', () => {
  const course = {
    id: '1',
    title: '',
    description: '',
    image: 'course.png',
    roziv_amount_to_reward: 1,
    stages: 1,
  };
  const { container } = render(
    <Provider store={createWalletStore({})}>
      <Phone>
        <CourseCard course={course} onPress={jest.fn()} />
      </Phone>
    </Provider>,
  );
  const picture = container.querySelector('img')!;
  const load = (naturalWidth: number, naturalHeight: number) => {
    Object.defineProperties(picture, {
      naturalWidth: { value: naturalWidth, configurable: true },
      naturalHeight: { value: naturalHeight, configurable: true },
    });
    fireEvent.load(picture);
    return picture.parentElement!.outerHTML.match(/aspect-ratio: ?([^;]+)/)?.[1];
  };
  expect([load(540, 480), load(531, 473)]).toEqual(['1.13', '1.13']);
});
