/*
 * Shows a scrolling list of countries with their calling codes, opened at the selected one. The
 * list is built from libphonenumber-js once per mount, and a press hands the code to the caller,
 * who closes the list.
 */
import { getCountries, getCountryCallingCode, type CountryCode } from 'libphonenumber-js';
import { useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getCountryName } from 'src/shared/countries';
import { Icon, IconType, TextStyles, rem } from 'src/shared/design';

/**
 * Rows, list height and getItemLayout share this value and must agree. Were rem(45) to give 47.7,
 * rows would be 48 high and row 10 would start at 480.
 */
const ROW_HEIGHT = Math.round(rem(45));

const listCountries = () =>
  getCountries()
    .flatMap((code) => {
      // A country without a name is left out, because flatMap drops the empty array.
      const name = getCountryName(code);
      return name ? { name, code, callingCode: getCountryCallingCode(code) } : [];
    })
    .sort((a, b) => a.name.localeCompare(b.name));

/**
 * Gives positions without measuring, which lets FlatList start at a row it hasn't rendered yet.
 */
const getItemLayout = (_: unknown, index: number) => ({
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
  index,
});

interface Props {
  selectedCountry: CountryCode;
  onCountrySelected: (code: CountryCode) => void;
}

/** Lies over the sheet until a country is chosen. */
export function CountriesList({ selectedCountry, onCountrySelected }: Props) {
  // The function is passed, not called, so React runs it only for the first render.
  const [items] = useState(listCountries);
  // Gives -1 for a country that isn't listed, and the list then starts at row 0.
  const selectedIndex = items.findIndex(({ code }) => code === selectedCountry);

  return (
    <View style={styles.layer}>
      <View style={[styles.list, { marginBottom: rem(16) + useSafeAreaInsets().bottom }]}>
        <FlatList
          data={items}
          keyExtractor={({ code }) => code}
          getItemLayout={getItemLayout}
          initialScrollIndex={Math.max(selectedIndex, 0)}
          showsVerticalScrollIndicator={false}
          renderItem={({ item: { name, code, callingCode } }) => (
            <TouchableOpacity
              role="radio"
              aria-checked={code === selectedCountry}
              onPress={() => onCountrySelected(code)}
              style={styles.row}
            >
              <View style={styles.tick}>{code === selectedCountry && <Icon type={IconType.TICK} />}</View>
              <TextStyles.BodyM numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
                {`${name} (+${callingCode})`}
              </TextStyles.BodyM>
            </TouchableOpacity>
          )}
        />
      </View>
    </View>
  );
}

/**
 * Nine whole rows fit in the visible height.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  list: {
    height: 9 * ROW_HEIGHT,
    marginHorizontal: rem(12),
    borderRadius: rem(10),
    overflow: 'hidden',
    backgroundColor: '#1c1c1e',
  },
  row: { flexDirection: 'row', alignItems: 'center', height: ROW_HEIGHT, paddingEnd: rem(12) },
  tick: { width: rem(42), alignItems: 'center' },
  name: { flex: 1 },
});
