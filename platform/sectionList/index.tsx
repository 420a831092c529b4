// A phone's list draws rows on one thread while another scrolls. A browser has but one for both, and what costs it least
// in a scroll is a row that is there already. So rows are drawn at rest, far ahead, and stay.
import { Fragment, memo, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { ScrollView, View } from 'react-native';
import { laidOutAlone } from '../motion';
import { inSpareTime } from '../spareTime';
import type { Section, SectionList as List, SectionListProps } from './types';

/** How many rows are drawn in one go, and while so many heights of the list below the view are not filled. */
const AT_REST = { rows: 2, room: 25 };
const IN_SCROLL = { rows: 8, room: 1.5 };

export const SectionList: List = ({
  sections,
  keyExtractor,
  renderItem,
  renderSectionHeader,
  initialNumToRender,
  ListEmptyComponent,
  ListFooterComponent,
  onEndReached,
  onEndReachedThreshold,
  ...props
}) => {
  const [list, setList] = useState<ScrollView | null>(null);
  const view: HTMLElement | undefined = list?.getScrollableNode();
  return (
    <View style={FILL}>
      <View style={laidOutAlone}>
        <ScrollView {...props} ref={setList}>
          {sections.length === 0 && ListEmptyComponent}
          {view && (
            <Rows
              {...{ view, sections, keyExtractor, renderItem, renderSectionHeader, initialNumToRender }}
              {...{ onEndReached, onEndReachedThreshold }}
            >
              {ListFooterComponent}
            </Rows>
          )}
        </ScrollView>
      </View>
    </View>
  );
};

type RowsProps<Item, Part extends Section<Item>> = Omit<
  SectionListProps<Item, Part>,
  'ListEmptyComponent' | 'ListFooterComponent'
> & { view: HTMLElement; children: ReactNode };

function Rows<Item, Part extends Section<Item>>(props: RowsProps<Item, Part>) {
  const { view, sections, keyExtractor, renderItem, renderSectionHeader, children } = props;
  const length = sections.reduce((sum, { data }) => sum + data.length, 0);
  const [count, setCount] = useState(props.initialNumToRender);
  const isWhole = count >= length;
  const drawMore = (more: number) => setCount((drawn) => drawn + more);

  const end = useRef<HTMLDivElement>(null);
  const { onEndReached, onEndReachedThreshold = 2 } = props;
  useNearEnd({ view, end, sections, count, room: AT_REST.room }, () =>
    isWhole ? undefined : inSpareTime(() => flushSync(() => drawMore(AT_REST.rows))),
  );
  useNearEnd({ view, end, sections, count, room: isWhole ? onEndReachedThreshold : IN_SCROLL.room }, () => {
    if (isWhole) onEndReached?.();
    else drawMore(IN_SCROLL.rows);
    return undefined;
  });

  let left = count;
  const parts = sections.map((section, index) => {
    const drawn = Math.min(left, section.data.length);
    left -= drawn;
    return (
      drawn > 0 && <Part key={index} {...{ section, drawn, keyExtractor, renderItem, renderSectionHeader }} />
    );
  });
  return (
    <>
      {/* The list's content is a flexible box: in one, each new row would have all others laid out again. */}
      <div>{parts}</div>
      {children}
      <div ref={end} />
    </>
  );
}

interface End {
  view: HTMLElement;
  end: { current: HTMLElement | null };
  /** In heights of the view. */
  room: number;
  sections: unknown;
  count: number;
}

/**
 * Calls back when the list's end is no farther below the view than `room`, and again whenever the rows have changed. What
 * it returns calls off what it has begun.
 */
function useNearEnd({ view, end, room, sections, count }: End, onNear: () => (() => void) | undefined) {
  const onNearEnd = useEffectEvent(onNear);
  useEffect(() => {
    let cleanUp: (() => void) | undefined;
    const note = (entries: IntersectionObserverEntry[]) => {
      cleanUp?.();
      cleanUp = entries.at(-1)!.isIntersecting ? onNearEnd() : undefined;
    };
    const observer = new IntersectionObserver(note, { root: view, rootMargin: `${room * 100}% 0px` });
    observer.observe(end.current!);
    return () => {
      observer.disconnect();
      cleanUp?.();
    };
  }, [view, end, room, sections, count]);
}

type PartProps<Item, Part extends Section<Item>> = Pick<
  SectionListProps<Item, Part>,
  'keyExtractor' | 'renderItem' | 'renderSectionHeader'
> & { section: Part; drawn: number };

/** Has an element of its own, so that the browser need not look at each row to find what is under a finger. */
function PartContent<Item, Part extends Section<Item>>(props: PartProps<Item, Part>) {
  const { section, drawn, keyExtractor, renderItem, renderSectionHeader } = props;
  return (
    <div style={PART}>
      {renderSectionHeader({ section })}
      {section.data.slice(0, drawn).map((item, index) => (
        <Fragment key={keyExtractor(item, index)}>{renderItem({ item })}</Fragment>
      ))}
    </div>
  );
}

const Part = memo(PartContent) as typeof PartContent;

const FILL = { flex: 1 };
const PART = { contain: 'layout style' } as const;
