// The toolkit's list draws all its cells again at each step of a scroll, in one go, on the thread that a browser
// also draws its frames on. Here a few rows come between two frames, in the elements of rows that have left.
import {
  memo,
  useCallback,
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
import { RowWindow } from './rowWindow';
import { followView } from './followView';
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
  const [list, setList] = useState<ScrollView | null>(null);
  const view: HTMLElement | undefined = list?.getScrollableNode();

  const end = useRef<HTMLDivElement>(null);
  const reachEnd = useEffectEvent(() => onEndReached?.());
  // Anew for other sections: the end may still be near.
  useEffect(() => {
    if (!view) return;
    const observer = new IntersectionObserver((entries) => entries.at(-1)!.isIntersecting && reachEnd(), {
      root: view,
      rootMargin: `${onEndReachedThreshold * 100}% 0px`,
    });
    observer.observe(end.current!);
    return () => observer.disconnect();
  }, [view, sections, onEndReachedThreshold]);

  return (
    <View style={FILL}>
      <View style={laidOutAlone}>
        <ScrollView {...props} ref={setList}>
          {sections.length === 0 && ListEmptyComponent}
          {sections.length > 0 && view && (
            <NearRows
              {...{ view, sections, renderItem, renderSectionHeader, estimatedRowHeight, initialNumToRender }}
            />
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
    view: HTMLElement;
  };

function NearRows<Item, Part extends Section<Item>>(props: NearRowsProps<Item, Part>) {
  const { view, sections, renderItem, renderSectionHeader } = props;
  const entries = useMemo(
    () =>
      sections.flatMap((section) =>
        section.data.map((item, index) => ({ item, heads: index === 0 ? section : undefined })),
      ),
    [sections],
  );
  const [drawn] = useState(() => new RowWindow(props.initialNumToRender, props.estimatedRowHeight));
  const [rows, setRows] = useState(drawn.rows);
  const box = useRef<HTMLDivElement>(null);
  const slots = useRef<HTMLElement[]>([]);
  const follower = useRef<ReturnType<typeof followView>>(undefined);

  useLayoutEffect(() => {
    follower.current = followView({
      view,
      box: box.current!,
      slots: slots.current,
      drawn,
      draw: (next) => flushSync(() => setRows(next)),
    });
    return follower.current.stop;
  }, [view, drawn]);
  useLayoutEffect(() => follower.current!.setCount(entries.length), [view, entries]);

  return (
    <div ref={box} style={BOX}>
      {rows.map((row, slot) => (
        <Slot key={slot} entry={entries[row]} {...{ slot, slots, renderItem, renderSectionHeader }} />
      ))}
    </div>
  );
}

type SlotProps<Item, Part extends Section<Item>> = Drawing<Item, Part> & {
  slot: number;
  slots: RefObject<HTMLElement[]>;
  entry?: { item: Item; heads?: Part };
};

function SlotContent<Item, Part extends Section<Item>>(props: SlotProps<Item, Part>) {
  const { slot, slots, entry, renderItem, renderSectionHeader } = props;
  const keep = useCallback(
    (element: HTMLElement | null) => void (element && (slots.current[slot] = element)),
    [slot, slots],
  );
  return (
    <div ref={keep} style={SLOT}>
      <div style={ROW}>
        {entry?.heads && renderSectionHeader({ section: entry.heads })}
        {entry && renderItem({ item: entry.item })}
      </div>
    </div>
  );
}

const Slot = memo(SlotContent) as typeof SlotContent;

const FILL = { flex: 1 };
const BOX = {
  position: 'relative',
  flexShrink: 0,
  contain: 'size layout style',
  overflowAnchor: 'none',
} as const;
/** Whatever changes in it, nothing around it is laid out again. */
const SLOT = {
  position: 'absolute',
  top: 0,
  width: '100%',
  height: 0,
  contain: 'size layout style',
} as const;
const ROW = { display: 'flex', flexDirection: 'column' } as const;
