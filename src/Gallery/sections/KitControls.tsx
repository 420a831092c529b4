/*
 * Puts the design kit's controls side by side on one page, grouped in titled shelves. Most are
 * static samples whose handlers do nothing; the page control is the exception and keeps its own
 * state. The tag elements are built once and used both on their own shelf and, in slices, on the
 * cards.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  ButtonColor,
  ButtonSize,
  ButtonType,
  Card,
  CardSize,
  CircledChevron,
  CloseButton,
  CloseButtonBig,
  Colors,
  Footer,
  Icon,
  IconPosition,
  IconType,
  Instructions,
  LeftButtonType,
  Link,
  LinkSize,
  NavigationBar,
  NavigationBarSize,
  PageControl,
  PopUp,
  RightButtonType,
  Tag,
  TagColor,
  rem,
} from 'libs/design-kit';
import { Page, Shelf } from '../Shelf';

/** The kit's controls in each of their states. */
export default function KitControls() {
  return (
    <Page>
      <Shelf title="Buttons">
        <Buttons />
      </Shelf>
      <Shelf title="Navigation bars">
        <NavigationBars />
      </Shelf>
      <Shelf title="Close buttons, chevron, links">
        <View style={styles.row}>
          <CloseButton onPress={noop} />
          <CloseButton onPress={noop} padding={0} />
          <CloseButtonBig onPress={noop} />
          <CircledChevron />
          <Link>Read more</Link>
          <Link color={Colors.lightBlue} size={LinkSize.SMALL}>
            Read more
          </Link>
        </View>
      </Shelf>
      <Shelf title="Page control">
        <Pages />
      </Shelf>
      <Shelf title="Tags">
        <View style={styles.row}>{tags}</View>
      </Shelf>
      <Shelf title="Cards">
        <Cards />
      </Shelf>
      <Shelf title="Pop-ups">
        <PopUps />
      </Shelf>
      <Instructions title="Instructions" instructions={steps} warning="It may take a minute." />
      <Shelf title="Footers">
        <View style={styles.footer}>
          <Footer title="Continue" action={noop} />
        </View>
        <View style={styles.footer}>
          <Footer title="Continue" action={noop} loading />
        </View>
      </Shelf>
    </Page>
  );
}

/**
 * Crosses every colour with every type, and each pair gets a row of large buttons and a row of
 * small ones. Colour and type together make the key, as either alone would repeat.
 */
const Buttons = () =>
  Object.values(ButtonColor).map((color) =>
    Object.values(ButtonType).map((type) => {
      // Shared by all six buttons of the pair, so they differ only in size, icon and state.
      const look = { color, type, onPress: noop };
      // A white primary button needs a dark icon to show up on it; the other pairs, white
      // secondary ones included, take a white icon.
      const iconColor =
        color === ButtonColor.WHITE && type === ButtonType.PRIMARY ? Colors.darkBlue : Colors.white;
      const icon = <Icon type={IconType.BELL} color={iconColor} />;
      return (
        <View key={color + type} style={styles.buttons}>
          <View style={styles.row}>
            <Button {...look}>Stay</Button>
            <Button {...look} disabled>
              Stay
            </Button>
            <Button {...look} loading>
              Stay
            </Button>
          </View>
          <View style={styles.row}>
            <Button {...look} icon={icon} size={ButtonSize.SMALL}>
              Small
            </Button>
            <Button {...look} icon={icon} iconPosition={IconPosition.RIGHT} size={ButtonSize.SMALL}>
              Small
            </Button>
            <Button {...look} loading size={ButtonSize.SMALL}>
              Small
            </Button>
          </View>
        </View>
      );
    }),
  );

/**
 * Covers a bar with a button on both sides, one whose title is too long to fit, and a small one
 * with a component of its own on the right. The tinted background makes the bounds of each bar
 * visible.
 */
const NavigationBars = () => (
  <>
    <NavigationBar
      title="Your voucher"
      leftButtonType={LeftButtonType.BACK}
      rightButtonType={RightButtonType.INFO}
      style={styles.bar}
    />
    <NavigationBar
      title="A title that is longer than the bar has room for"
      leftButtonType={LeftButtonType.CLOSE}
      style={styles.bar}
    />
    <NavigationBar
      title="Small"
      size={NavigationBarSize.SMALL}
      leftButtonType={LeftButtonType.BACK}
      rightComponent={<Tag color={TagColor.WHITE}>Skip</Tag>}
      style={styles.bar}
    />
  </>
);

/**
 * The only sample here that holds state, kept apart so that a press renders this shelf again and
 * not the whole page.
 */
function Pages() {
  // Pages count from 0. Starting at 1, presses give 2, 3, 0 and 1 again; the modulus has to match
  // numberOfPages, or the indicator would run past the last page or skip some.
  const [page, setPage] = useState(1);
  return (
    <>
      <View style={styles.pages}>
        <PageControl
          currentPage={page}
          currentPageIndicatorTintColor={Colors.white}
          numberOfPages={4}
          pageIndicatorTintColor={Colors.white30}
        />
      </View>
      <Button size={ButtonSize.SMALL} type={ButtonType.SECONDARY} onPress={() => setPage((page + 1) % 4)}>
        Next page
      </Button>
    </>
  );
}

/**
 * The keys are needed because the array is rendered as it is. Elements are plain descriptions, so
 * the same ones can appear again on the cards.
 */
const tags = [
  <Tag key="1" color={TagColor.DARK_BLUE}>
    New
  </Tag>,
  <Tag key="2" color={TagColor.LIGHT_BLUE} icon={<Icon type={IconType.FIRE} />}>
    Hot
  </Tag>,
  <Tag key="3" color={TagColor.WHITE}>
    Free
  </Tag>,
  <Tag key="4" color={TagColor.CUSTOM} backgroundColor={Colors.orange}>
    -50%
  </Tag>,
];

/**
 * The slices pick tags by position: the large card gets New and Hot, the medium one Free, the
 * small one New. Reordering the tags therefore changes the cards too.
 */
const Cards = () => (
  <>
    <Card
      size={CardSize.L}
      tags={tags.slice(0, 2)}
      renderImage={renderSky}
      title={{ text: 'Walk every day for a week' }}
      subtitle={{ text: 'And get a reward that grows with each day.', color: Colors.white60 }}
      footnote={{ text: 'Ends tomorrow' }}
    />
    <Card
      size={CardSize.M}
      tags={tags.slice(2, 3)}
      tagAlign="end"
      renderImage={renderSky}
      title={{ text: 'Sports drinks' }}
      subtitle={{ text: 'Six bottles', color: Colors.white60 }}
      footnote={{ text: 'Offer' }}
      renderFooter={() => <Link size={LinkSize.SMALL}>Details</Link>}
    />
    <Card
      size={CardSize.S}
      tags={tags.slice(0, 1)}
      renderImage={renderSky}
      title={{ text: 'How tokens are minted' }}
      backgroundColor={Colors.darkBlue80}
    />
  </>
);

/**
 * A plain fill in place of a picture; being absolutely positioned, it takes its size from the
 * card's image area.
 */
const renderSky = () => <View style={[StyleSheet.absoluteFill, styles.sky]} />;

/**
 * Drawn straight on the page with no presenter around them. The first fills in every text and both
 * buttons, the second only a title and one button.
 */
const PopUps = () => (
  <>
    <PopUp
      title="Leave the race?"
      body="Your steps of today will not count."
      primaryButtonText="Stay"
      secondaryButtonText="Leave"
      footnote="You can join again tomorrow."
      showCloseButton
      close={noop}
    />
    <PopUp title="Thank you" secondaryButtonText="Close" close={noop} />
  </>
);

/**
 * The components above can use this although it is declared below them, since they read it when
 * they render. Code that runs while the module loads, such as the tags array, could not.
 */
const noop = () => undefined;

const steps = [
  'Open the companion app on your phone and sign in with the same account.',
  'Allow it to count your steps.',
  'Walk.',
];

/**
 * The footer boxes have a fixed height, so the normal and the loading footer get the same room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: rem(12) },
  buttons: { gap: rem(8) },
  bar: { backgroundColor: Colors.white10, borderRadius: rem(12) },
  pages: { height: rem(2) },
  sky: { backgroundColor: Colors.lightBlue30 },
  footer: { height: rem(88) },
});
