// The toolkit's list draws all its cells again at each step of a scroll, in one go, on the thread that a browser
// also draws its frames on. Here a few rows at a time come and go by themselves, between frames.
import {
  Fragment,
  memo,
  startTransition,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
  type RefObject,
} from 'react';
import { ScrollView } from 'react-native';
import type { Section, SectionList as List, SectionListProps } from './types';

const ROWS_OF_A_BLOCK = 3;
/** How far from the window rows are drawn, in heights of the list. */
const REACH = 2;

export const SectionList: List = ({
  sections,
  keyExtractor,
  renderItem,
  renderSectionHeader,
  estimatedRowHeight,
  initialNumToRender,
  ListEmptyComponent,
  ListFooterComponent,
  onEndReached,
  onEndReachedThreshold = REACH,
  ...props
}) => {
  const list = useRef<ScrollView>(null);

  const blocks = useMemo(() => {
    let drawnBefore = 0;
    return sections.flatMap((section, place) =>
      Array.from({ length: Math.ceil(section.data.length / ROWS_OF_A_BLOCK) || 1 }, (_, index) => {
        const start = index * ROWS_OF_A_BLOCK;
        const rows = Math.min(ROWS_OF_A_BLOCK, section.data.length - start);
        const isInitial = drawnBefore < initialNumToRender;
        drawnBefore += rows + (start === 0 ? 1 : 0);
        return (
          <Block
            key={`${place}/${start}`}
            estimatedHeight={rows * estimatedRowHeight}
            {...{ list, section, start, isInitial, keyExtractor, renderItem, renderSectionHeader }}
          />
        );
      }),
    );
  }, [sections, keyExtractor, renderItem, renderSectionHeader, estimatedRowHeight, initialNumToRender]);

  const end = useRef<HTMLDivElement>(null);
  const reachEnd = useEffectEvent(() => onEndReached?.());
  // Anew for other sections: the end may still be near.
  useEffect(
    () => watch(end, list, onEndReachedThreshold, ({ isIntersecting }) => isIntersecting && reachEnd()),
    [sections, onEndReachedThreshold],
  );

  return (
    <ScrollView {...props} ref={list}>
      {sections.length > 0 ? <div>{blocks}</div> : ListEmptyComponent}
      {ListFooterComponent}
      <div ref={end} />
    </ScrollView>
  );
};

interface BlockProps<Item, Part extends Section<Item>> extends Pick<
  SectionListProps<Item, Part>,
  'keyExtractor' | 'renderItem' | 'renderSectionHeader'
> {
  list: RefObject<ScrollView | null>;
  section: Part;
  start: number;
  estimatedHeight: number;
  isInitial: boolean;
}

function RowsOrRoom<Item, Part extends Section<Item>>(props: BlockProps<Item, Part>) {
  const { list, section, start, keyExtractor, renderItem, renderSectionHeader } = props;
  const box = useRef<HTMLDivElement>(null);
  /** The height that stands in for the rows while they are far away. */
  const [room, setRoom] = useState(props.isInitial ? undefined : props.estimatedHeight);

  useEffect(
    () =>
      watch(box, list, REACH, ({ isIntersecting, boundingClientRect: { width, height } }) => {
        // A screen that is out of sight measures 0.
        if (width > 0)
          startTransition(() => setRoom((kept) => (isIntersecting ? undefined : (kept ?? height))));
      }),
    [list],
  );

  return (
    <div ref={box} style={room === undefined ? COLUMN : { height: room }}>
      {room === undefined && start === 0 && renderSectionHeader({ section })}
      {room === undefined &&
        section.data
          .slice(start, start + ROWS_OF_A_BLOCK)
          .map((item, index) => (
            <Fragment key={keyExtractor(item, start + index)}>{renderItem({ item })}</Fragment>
          ))}
    </div>
  );
}

const Block = memo(RowsOrRoom) as typeof RowsOrRoom;

const COLUMN = { display: 'flex', flexDirection: 'column' } as const;

/** Tells whether an element is within so many heights of the list's window: at first, and whenever that changes. */
function watch(
  element: RefObject<Element | null>,
  list: RefObject<ScrollView | null>,
  reach: number,
  onChange: (entry: IntersectionObserverEntry) => unknown,
) {
  const observer = new IntersectionObserver((entries) => onChange(entries.at(-1)!), {
    root: list.current?.getScrollableNode(),
    rootMargin: `${reach * 100}% 0px`,
  });
  observer.observe(element.current!);
  return () => observer.disconnect();
}
