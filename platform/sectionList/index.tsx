// The toolkit's list draws all its cells again at each step of a scroll, in one go, on the thread that a browser
// also draws its frames on. Here a frame brings one row, which takes over the elements of one that has left.
import {
  memo,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type RefObject,
} from 'react';
import { flushSync } from 'react-dom';
import { ScrollView, View } from 'react-native';
import { laidOutAlone } from '../motion';
import { getRoom, moveWindow, openWindow } from './rowWindow';
import type { Section, SectionList as List, SectionListProps } from './types';

export const SectionList: List = ({
  sections,
  keyExtractor: _,
  renderItem,
  renderSectionHeader,
  estimatedRowHeight,
  initialNumToRender,
  ListEmptyComponent,
  ListFooterComponent,
  onEndReached,
  onEndReachedThreshold = 2,
  ...props
}) => {
  const list = useRef<ScrollView>(null);

  const end = useRef<HTMLDivElement>(null);
  const reachEnd = useEffectEvent(() => onEndReached?.());
  // Anew for other sections: the end may still be near.
  useEffect(() => {
    const observer = new IntersectionObserver((entries) => entries.at(-1)!.isIntersecting && reachEnd(), {
      root: list.current?.getScrollableNode(),
      rootMargin: `${onEndReachedThreshold * 100}% 0px`,
    });
    observer.observe(end.current!);
    return () => observer.disconnect();
  }, [sections, onEndReachedThreshold]);

  return (
    <View style={FILL}>
      <View style={laidOutAlone}>
        <ScrollView {...props} ref={list}>
          {sections.length > 0 ? (
            <NearRows
              {...{ list, sections, renderItem, renderSectionHeader, estimatedRowHeight, initialNumToRender }}
            />
          ) : (
            ListEmptyComponent
          )}
          {ListFooterComponent}
          <div ref={end} />
        </ScrollView>
      </View>
    </View>
  );
};

type Drawing<Item, Part extends Section<Item>> = Pick<
  SectionListProps<Item, Part>,
  'renderItem' | 'renderSectionHeader'
>;

type NearRowsProps<Item, Part extends Section<Item>> = Drawing<Item, Part> &
  Pick<SectionListProps<Item, Part>, 'sections' | 'estimatedRowHeight' | 'initialNumToRender'> & {
    list: RefObject<ScrollView | null>;
  };

function NearRows<Item, Part extends Section<Item>>(props: NearRowsProps<Item, Part>) {
  const { list, sections, renderItem, renderSectionHeader } = props;
  const entries = useMemo(
    () =>
      sections.flatMap((section) =>
        section.data.map((item, index) => ({ item, heads: index === 0 ? section : undefined })),
      ),
    [sections],
  );
  const all = { count: entries.length, estimatedHeight: props.estimatedRowHeight };
  const [drawn, setDrawn] = useState(() => openWindow(props.initialNumToRender));
  const slots = useRef<HTMLDivElement[]>([]);
  const slotHeights = useRef<number[]>([]);

  /** Whether the window had to move. */
  const follow = useEffectEvent(() => {
    const view: HTMLElement | undefined = list.current?.getScrollableNode();
    // The screen has closed before this frame came, or is out of sight.
    if (!view?.clientHeight) return false;
    const next = moveWindow(drawn, all, slotHeights.current, {
      top: view.scrollTop,
      height: view.clientHeight,
    });
    // Within this frame: a task of its own would cost nearly as much again.
    if (next !== drawn) flushSync(() => setDrawn(next));
    return next !== drawn;
  });

  const isFollowing = useRef(false);
  const followFromNow = useEffectEvent(() => {
    if (isFollowing.current) return;
    isFollowing.current = true;
    requestAnimationFrame(function step() {
      isFollowing.current = follow();
      if (isFollowing.current) requestAnimationFrame(step);
    });
  });
  useEffect(() => followFromNow(), [entries]);

  const slotCount = drawn.rows.length;
  useEffect(() => {
    const view: HTMLElement | undefined = list.current?.getScrollableNode();
    if (!view) return;
    const onScroll = () => followFromNow();
    const observer = new ResizeObserver((changes) => {
      for (const { target, contentRect } of changes) {
        const slot = slots.current.indexOf(target as HTMLDivElement);
        if (slot >= 0 && contentRect.width > 0) slotHeights.current[slot] = contentRect.height;
      }
      followFromNow();
    });
    for (const element of [view, ...slots.current.slice(0, slotCount)]) observer.observe(element);
    view.addEventListener('scroll', onScroll, { passive: true });
    return () => {
      observer.disconnect();
      view.removeEventListener('scroll', onScroll);
    };
  }, [list, slotCount]);

  // The slots that have got another row go to its place. React would move all the others when one comes to the front.
  const roomBelow = useRef<HTMLDivElement>(null);
  const placed = useRef(drawn.rows);
  useLayoutEffect(() => {
    const fromLast = drawn.rows.map((row, slot) => ({ row, slot })).sort((a, b) => b.row - a.row);
    let next = roomBelow.current!;
    for (const { row, slot } of fromLast) {
      const element = slots.current[slot]!;
      if (row !== placed.current[slot]) next.before(element);
      next = element;
    }
    placed.current = drawn.rows;
  }, [drawn]);

  const { above, below } = getRoom(drawn, all);
  return (
    <div>
      <div style={{ height: above, overflowAnchor: 'none' }} />
      {drawn.rows.map((row, slot) => (
        <Slot key={slot} entry={entries[row]} {...{ slot, slots, renderItem, renderSectionHeader }} />
      ))}
      <div ref={roomBelow} style={{ height: below, overflowAnchor: 'none' }} />
    </div>
  );
}

type SlotProps<Item, Part extends Section<Item>> = Drawing<Item, Part> & {
  slot: number;
  slots: RefObject<HTMLDivElement[]>;
  entry?: { item: Item; heads?: Part };
};

function SlotContent<Item, Part extends Section<Item>>(props: SlotProps<Item, Part>) {
  const { slot, slots, entry, renderItem, renderSectionHeader } = props;
  return (
    <div ref={(element) => void (slots.current[slot] = element!)} style={SLOT}>
      {entry?.heads && renderSectionHeader({ section: entry.heads })}
      {entry && renderItem({ item: entry.item })}
    </div>
  );
}

const Slot = memo(SlotContent) as typeof SlotContent;

const FILL = { flex: 1 };
const SLOT = { display: 'flex', flexDirection: 'column', contain: 'content' } as const;
