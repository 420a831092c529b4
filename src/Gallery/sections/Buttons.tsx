/*
 * Lays out the design kit's button in its variants, so that they can be compared at a glance. The
 * colour shelves come first, each with a primary and a secondary row holding a normal, a disabled
 * and a loading button. Single shelves follow for the tertiary type, the small size, and icons,
 * corners and long labels. Colours and corner radii are read from their enums, so new values turn
 * up here without an edit.
 */
import { StyleSheet, View } from 'react-native';
import {
  Button,
  ButtonBorderRadius,
  ButtonColor,
  ButtonHPaddingSize,
  ButtonSize,
  ButtonType,
  Colors,
  Icon,
  IconPosition,
  IconType,
} from 'src/shared/design';
import { Page, Shelf } from '../Shelf';

/**
 * A press has no effect here; one shared function is enough for all the buttons.
 */
const press = () => undefined;

export default function Buttons() {
  // Rows in the dark colour get a light ground, which sets the buttons off from the page behind
  // them. The last button has an overlong label on purpose, to show how the text behaves when it
  // runs out of room.
  return (
    <Page>
      {Object.values(ButtonColor).map((color) => (
        <Shelf key={color} title={color}>
          {[ButtonType.PRIMARY, ButtonType.SECONDARY].map((type) => (
            <View key={type} style={[styles.row, color === ButtonColor.DARK && styles.lightGround]}>
              <Button color={color} type={type} onPress={press}>
                Stake
              </Button>
              <Button color={color} type={type} disabled onPress={press}>
                Stake
              </Button>
              <Button color={color} type={type} loading onPress={press}>
                Stake
              </Button>
            </View>
          ))}
        </Shelf>
      ))}
      <Shelf title="tertiary">
        <Button type={ButtonType.TERTIARY} onPress={press}>
          Maybe later
        </Button>
      </Shelf>
      <Shelf title="small">
        <View style={styles.row}>
          <Button size={ButtonSize.SMALL} onPress={press}>
            Claim
          </Button>
          <Button size={ButtonSize.SMALL} color={ButtonColor.WHITE} loading onPress={press}>
            Claim
          </Button>
          <Button
            size={ButtonSize.SMALL}
            color={ButtonColor.SEMIWHITE}
            icon={<Icon type={IconType.GIFT} />}
            onPress={press}
          >
            Claim
          </Button>
        </View>
      </Shelf>
      <Shelf title="icons, corners, paddings">
        <Button icon={<Icon type={IconType.LIGHTNING} />} onPress={press}>
          Before the label
        </Button>
        <Button
          color={ButtonColor.SEMIWHITE}
          borderRadius={ButtonBorderRadius.ROUNDED_16}
          icon={<Icon type={IconType.ARROW_RIGHT} />}
          iconPosition={IconPosition.RIGHT}
          onPress={press}
        >
          After the label
        </Button>
        <View style={styles.row}>
          {Object.values(ButtonBorderRadius).map((borderRadius) => (
            <Button
              key={borderRadius}
              size={ButtonSize.SMALL}
              color={ButtonColor.WHITE}
              borderRadius={borderRadius}
              hPaddingSize={ButtonHPaddingSize.SMALL}
              onPress={press}
            >
              {borderRadius}
            </Button>
          ))}
        </View>
        <Button onPress={press}>A label that is much too long for a button on a phone</Button>
      </Shelf>
    </Page>
  );
}

/**
 * In `lightGround` the negative margin cancels the padding of 12, so its buttons line up with
 * those in other rows while the ground reaches 12 further out on both sides. The page's padding is
 * 16, which leaves 4 to the edge; a larger value than 16 would push the ground past it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  lightGround: { padding: 12, marginHorizontal: -12, borderRadius: 16, backgroundColor: Colors.lightPurple },
});
