/*
 * Turns a window's size, platform and status bar height into style classes and bar heights. Colour
 * and fixed classes are built once when the module loads; lengths are step tables multiplied by
 * the unit from remOf, so buildTheme makes them anew on each call. It keeps no result: styles.ts
 * calls it again when the window changes and swaps in what it returns. The types of the class
 * names are computed from the same tables as the objects.
 */
import type {FlexAlignType, ImageStyle, TextStyle, ViewStyle} from 'react-native';
import {remOf} from '@/platform/remOf';
import {Colors} from './colors';
import {fonts} from './fonts';

export interface Screen {
  os: 'android' | 'ios';
  width: number;
  height: number;
  /** Height of the system's status bar. */
  statusbar: number;
}

const fontSteps = {f_headline: 6, f_subheadline: 5, f1: 3, f2: 2.25, f3: 1.5, f4: 1.25, f5: 1, f6: 0.875};
const boxSteps = {1: 1, 2: 2, 3: 4, 4: 8, 5: 16, 6: 32};
const radiusSteps = {0: 0, 1: 0.125, 2: 0.25, 3: 0.5, 4: 1, 5: 2};
const spaceSteps = {0: 0, 1: 0.25, 2: 0.5, 3: 1, 4: 2, 5: 4, 6: 8};
const offsetSteps = {0: 0, 1: 1, 2: 2};
/**
 * The keys are whole class names, since their row in `scaled` has an empty beginning. A negative
 * factor draws letters closer: with a unit of 17, tracked_tight is -0.05 * 17 = -0.85.
 */
const trackingSteps = {tracked: 0.1, tracked_tight: -0.05, tracked_mega: 0.25};

/** Style properties that take a length, by the beginning of the class names that set them. */
const scaled = [
  ['', 'fontSize', fontSteps],
  ['', 'letterSpacing', trackingSteps],
  ['h', 'height', boxSteps],
  ['min_h', 'minHeight', boxSteps],
  ['max_h', 'maxHeight', boxSteps],
  ['w', 'width', boxSteps],
  ['min_w', 'minWidth', boxSteps],
  ['max_w', 'maxWidth', boxSteps],
  ['br', 'borderRadius', radiusSteps],
  ['pa', 'padding', spaceSteps],
  ['pl', 'paddingLeft', spaceSteps],
  ['pr', 'paddingRight', spaceSteps],
  ['pt', 'paddingTop', spaceSteps],
  ['pb', 'paddingBottom', spaceSteps],
  ['ph', 'paddingHorizontal', spaceSteps],
  ['pv', 'paddingVertical', spaceSteps],
  ['ma', 'margin', spaceSteps],
  ['ml', 'marginLeft', spaceSteps],
  ['mr', 'marginRight', spaceSteps],
  ['mt', 'marginTop', spaceSteps],
  ['mb', 'marginBottom', spaceSteps],
  ['mh', 'marginHorizontal', spaceSteps],
  ['mv', 'marginVertical', spaceSteps],
  ['top_', 'top', offsetSteps],
  ['right_', 'right', offsetSteps],
  ['bottom_', 'bottom', offsetSteps],
  ['left_', 'left', offsetSteps],
] as const;

type Row = (typeof scaled)[number];
type NamesOf<R extends Row> = `${R[0]}${keyof R[2] & (string | number)}`;
/**
 * The mapping takes one row at a time, so a beginning is joined to the steps of its own row: `h3`
 * exists, `h0` does not. Without `as const` on the table the beginnings would widen to string and
 * the exact names would be lost.
 */
type ScaledClasses = {[R in Row as NamesOf<R>]: {[P in R[1]]: number}};

const palette = {
  primary: Colors.primary,
  primary_red: Colors.primaryRed,
  primary_dark: Colors.primaryDark,
  primary_light: Colors.primaryLight,
  transparent: Colors.transparent,
  accent: Colors.accent,
  white: 'white',
  black: Colors.black,
  gray_light: Colors.gray_light,
  gray: Colors.gray,
  green: 'green',
  yellow: 'yellow',
  red: 'red',
  dark_blue: '#007BAD',
  sky_blue: '#B8EBFF',
};
/**
 * Hex values for colours that withOpacity cannot cut digits from, looked up by colour value, not
 * by class name. A palette colour written as a word needs an entry here, or its shades contain
 * NaN. Transparent counts as black, so transparent_50 is half-opaque black.
 */
const named: Record<string, string> = {
  white: '#FFFFFF',
  black: '#000000',
  green: '#008000',
  yellow: '#FFFF00',
  red: '#FF0000',
  [Colors.transparent]: '#000000',
};

/**
 * Cuts three pairs of digits after the `#`, so the colour must be written #RRGGBB or be a key of
 * `named`. For #B8EBFF at 30 percent the pairs B8, EB and FF give rgba(184,235,255,0.3).
 */
const withOpacity = (color: string, percent: number) => {
  const hex = named[color] ?? color;
  const part = (at: number) => Number.parseInt(hex.slice(at, at + 2), 16);
  return `rgba(${part(1)},${part(3)},${part(5)},${percent / 100})`;
};

/**
 * The percentages are repeated in the loop of colorClasses. Its result is cast, so the compiler
 * would not notice a step that stands in one place and not in the other.
 */
type Shade = keyof typeof palette | `${keyof typeof palette}_${10 | 20 | 30 | 40 | 50 | 60 | 70 | 80 | 90}`;
type ColorClasses = {[N in Shade]: {color: string}} & {[N in Shade as `bg_${N}`]: {backgroundColor: string}} & {
  [N in Shade as `b__${N}`]: {borderColor: string};
} & {[N in Shade as `tint_${N}`]: {tintColor: string}};

const colorClasses = () => {
  const classes: Record<string, object> = {};
  const add = (name: string, color: string) => {
    classes[name] = {color};
    classes[`bg_${name}`] = {backgroundColor: color};
    classes[`b__${name}`] = {borderColor: color};
    classes[`tint_${name}`] = {tintColor: color};
  };
  for (const [name, color] of Object.entries(palette)) {
    add(name, color);
    for (const percent of [10, 20, 30, 40, 50, 60, 70, 80, 90]) add(`${name}_${percent}`, withOpacity(color, percent));
  }
  return classes as ColorClasses;
};

/**
 * These helpers return their argument unchanged. They make the compiler check a group against one
 * kind of style while keeping its exact class names, which an annotation as a Record would lose.
 */
const view = <S extends Record<string, ViewStyle>>(classes: S) => classes;
const text = <S extends Record<string, TextStyle>>(classes: S) => classes;
const image = <S extends Record<string, ImageStyle>>(classes: S) => classes;
const align = <A extends FlexAlignType>(alignItems: A) => ({alignItems});

/**
 * Themes share these style objects by reference, so they must not be changed in place. `br` is a
 * right border, while `br0` to `br5` of the scaled classes set the radius; `br__top` squares the
 * bottom corners and so leaves the top ones round.
 */
const fixedClasses = {
  ...view({
    absolute: {position: 'absolute'},
    absolute_fill: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
    ba: {borderWidth: 1},
    bt: {borderTopWidth: 1},
    br: {borderRightWidth: 1},
    bb: {borderBottomWidth: 1},
    bl: {borderLeftWidth: 1},
    br__top: {borderBottomLeftRadius: 0, borderBottomRightRadius: 0},
    br__right: {borderTopLeftRadius: 0, borderBottomLeftRadius: 0},
    br__bottom: {borderTopLeftRadius: 0, borderTopRightRadius: 0},
    br__left: {borderTopRightRadius: 0, borderBottomRightRadius: 0},
    flx_i: {flex: 1},
    flx_grow: {flexGrow: 1},
    flx_row: {flexDirection: 'row'},
    flx_row_reverse: {flexDirection: 'row-reverse'},
    flx_col_reverse: {flexDirection: 'column-reverse'},
    flx_wrap: {flexWrap: 'wrap'},
    aifs: align('flex-start'),
    aic: align('center'),
    aife: align('flex-end'),
    asfs: {alignSelf: 'flex-start'},
    asc: {alignSelf: 'center'},
    asfe: {alignSelf: 'flex-end'},
    ass: {alignSelf: 'stretch'},
    jcfe: {justifyContent: 'flex-end'},
    jcc: {justifyContent: 'center'},
    jcsb: {justifyContent: 'space-between'},
    jcsa: {justifyContent: 'space-around'},
    o_100: {opacity: 1},
    o_90: {opacity: 0.9},
    o_80: {opacity: 0.8},
    o_70: {opacity: 0.7},
    o_60: {opacity: 0.6},
    o_50: {opacity: 0.5},
    o_40: {opacity: 0.4},
    o_30: {opacity: 0.3},
    o_20: {opacity: 0.2},
    o_10: {opacity: 0.1},
    o_05: {opacity: 0.05},
    o_025: {opacity: 0.025},
  }),
  ...text({
    i: {fontStyle: 'italic'},
    tl: {textAlign: 'left'},
    tc: {textAlign: 'center'},
    tr: {textAlign: 'right'},
    tj: {textAlign: 'justify'},
    no_underline: {textDecorationLine: 'none'},
    strike: {textDecorationLine: 'line-through'},
    underline: {textDecorationLine: 'underline'},
    strike_underline: {textDecorationLine: 'underline line-through'},
    ff_default: {fontFamily: fonts.default},
    normal: {fontFamily: fonts.regular},
    b: {fontFamily: fonts.bold},
    fw1: {fontFamily: fonts.regular},
    fw2: {fontFamily: fonts.regular},
    fw3: {fontFamily: fonts.regular},
    fw4: {fontFamily: fonts.regular},
    fw5: {fontFamily: fonts.medium},
    fw6: {fontFamily: fonts.semiBold},
    fw7: {fontFamily: fonts.bold},
    fw8: {fontFamily: fonts.bold},
    fw9: {fontFamily: fonts.bold},
  }),
  ...image({
    rm_contain: {resizeMode: 'contain'},
    rm_cover: {resizeMode: 'cover'},
    rm_stretch: {resizeMode: 'stretch'},
  }),
  ...colorClasses(),
};

/**
 * Both results come from one list of rows, so a class and its size cannot disagree: with a unit of
 * 17, h3 becomes {height: 68} in `classes` and 68 in `sizes`.
 */
const scaledClasses = (rem: number) => {
  const rows = scaled.flatMap(([prefix, property, steps]) =>
    Object.entries(steps).map(([step, factor]) => ({name: `${prefix}${step}`, property, value: factor * rem})),
  );
  return {
    classes: Object.fromEntries(rows.map(row => [row.name, {[row.property]: row.value}])) as ScaledClasses,
    sizes: Object.fromEntries(rows.map(row => [row.name, row.value])) as Record<keyof ScaledClasses, number>,
  };
};

export const buildTheme = (screen: Screen) => {
  // Portrait whatever way the phone is held, so that turning it never changes the sizes.
  const width = Math.min(screen.width, screen.height);
  const height = Math.max(screen.width, screen.height);
  const {classes, sizes} = scaledClasses(remOf(width, height));

  const isIOS = screen.os === 'ios';
  const {statusbar} = screen;
  const navbar = 0.75 * sizes.h3;
  const tabbar = sizes.h3;
  const button = 0.75 * sizes.h3;
  // On iOS the header's classes include the status bar, whereas the returned `navbar` and
  // `Metrics.navbar` leave it out on both platforms.
  const top = isIOS ? navbar + statusbar : navbar;

  const s = {
    ...fixedClasses,
    ...classes,
    ...view({
      pt_navbar: {paddingTop: top},
      pt_statusbar: isIOS ? {paddingTop: statusbar} : {},
      pb_tabbar: {paddingBottom: tabbar},
      mb_tabbar: {marginBottom: tabbar},
      h_button: {height: button},
      h_navbar: {height: top},
      mt_navbar: {marginTop: top},
    }),
  };
  // `screen` is the portrait size, so for a phone held sideways its width is still the shorter
  // side.
  const Metrics = {
    screen: {width, height},
    statusbar: {height: statusbar},
    navbar: {height: navbar},
    tabbar: {height: tabbar},
  };
  return {s, sizes, Metrics, statusbar, navbar, tabbar, button};
};
