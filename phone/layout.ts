/*
 * Works out with Yoga where views stand, and writes the result into their `box`. `layOut` builds a
 * tree of nodes beside the views, turning properties into calls of the engine by two tables that
 * are filled on loading. It has the tree computed for the size of the screen, reads the places
 * from the outside in and frees the nodes. Text gets its size from a count of letters.
 */
import Yoga, {
  Align,
  Direction,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  MeasureMode,
  type Node,
  PositionType,
  Wrap,
} from 'yoga-layout';
import type {View} from './native';

export interface Size {
  width: number;
  height: number;
}
/** Where a view stands in the view around it, and on the screen. */
export interface Box extends Size {
  x: number;
  y: number;
  pageX: number;
  pageY: number;
}

type Setters = Record<string, (...values: unknown[]) => void>;
const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** How the engine is told a part of a style: the function for it, and what that wants to know before the value. */
const setters = new Map<string, [name: string, ...first: number[]]>([
  ['gap', ['setGap', Gutter.All]],
  ['rowGap', ['setGap', Gutter.Row]],
  ['columnGap', ['setGap', Gutter.Column]],
]);
// These setters want nothing before the value: `flexGrow` becomes `setFlexGrow(value)`.
for (const name of ['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'aspectRatio']) {
  setters.set(name, [`set${capital(name)}`]);
}
for (const name of ['Width', 'Height']) {
  setters
    .set(name.toLowerCase(), [`set${name}`])
    .set(`min${name}`, [`setMin${name}`])
    .set(`max${name}`, [`setMax${name}`]);
}
for (const side of ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End'] as const) {
  setters.set(side.toLowerCase(), ['setPosition', Edge[side]]);
}
// "All" leaves the side out of the name: `margin` sets `Edge.All`, `marginTop` sets `Edge.Top`.
// For borders the side stands in the middle, as in `borderTopWidth`.
for (const side of ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical', 'All'] as const) {
  const name = side === 'All' ? '' : side;
  setters.set(`margin${name}`, ['setMargin', Edge[side]]);
  setters.set(`padding${name}`, ['setPadding', Edge[side]]);
  setters.set(`border${name}Width`, ['setBorder', Edge[side]]);
}

/** The parts of a style that are named in words, as "space-between". */
const words = new Map<string, [name: string, values: object]>([
  ['alignContent', ['setAlignContent', Align]],
  ['alignItems', ['setAlignItems', Align]],
  ['alignSelf', ['setAlignSelf', Align]],
  ['display', ['setDisplay', Display]],
  ['flexDirection', ['setFlexDirection', FlexDirection]],
  ['flexWrap', ['setFlexWrap', Wrap]],
  ['justifyContent', ['setJustifyContent', Justify]],
  ['position', ['setPositionType', PositionType]],
]);

/**
 * A property that is in neither table, such as a colour, changes nothing. With `rowGap` 8 the
 * first table gives `setGap(Gutter.Row, 8)`.
 */
function setStyle(node: Node, name: string, value: unknown) {
  const engine = node as unknown as Setters;
  const [setter, ...first] = setters.get(name) ?? [];
  if (setter) engine[setter]?.(...first, value);
  const [chooser, values = {}] = words.get(name) ?? [];
  // "space-between" becomes `SpaceBetween`, the engine's own spelling. The test is for the word
  // and not its value, as a value can be 0; unknown words are passed over.
  const word = String(value).split('-').map(capital).join('');
  if (chooser && word in values) engine[chooser]?.(Reflect.get(values, word));
}

export const textOf = (view: View): string => String(view.props.text ?? '') + view.children.map(textOf).join('');
const isLayer = ({viewName}: View) => viewName === 'RCTModalHostView';
const USUAL_LETTERS = 14;

/** All letters count as equally wide, which gives a text about the room that it takes. */
function measureText(view: View, width: number, mode: MeasureMode): Size {
  // With a size of 16, twelve letters take 0.55 * 16 * 12 = 105.6, so 106. In a room of at most 50
  // that makes three lines, 50 wide and 3 * 25.6 = 76.8 high.
  const letters = Number(view.props.fontSize ?? view.children[0]?.props.fontSize ?? USUAL_LETTERS);
  const length = Math.ceil(0.55 * letters * textOf(view).length);
  const room = mode === MeasureMode.Undefined ? length : width;
  // An empty text still takes one line, and a room of 0 is kept out of the division.
  const lines = room > 0 ? Math.max(1, Math.ceil(length / room)) : 1;
  // A `numberOfLines` of 0, or none, sets no limit.
  const shown = Math.min(lines, Number(view.props.numberOfLines) || lines);
  return {
    width: mode === MeasureMode.Exactly ? width : Math.min(length, room),
    height: shown * Number(view.props.lineHeight ?? 1.6 * letters),
  };
}

/** Gives each view its place, by the engine that phones use. */
export function layOut(views: View[], screen: Size) {
  const nodes = new Map<View, Node>();
  const build = (view: View): Node => {
    const node = Yoga.Node.create();
    nodes.set(view, node);
    for (const [name, value] of Object.entries(view.props)) if (value != null) setStyle(node, name, value);
    // This has to follow the properties: set last, the size of the screen wins over the layer's
    // own style. Being absolute, a layer takes no room from its neighbours.
    if (isLayer(view)) {
      node.setPositionType(PositionType.Absolute);
      node.setWidth(screen.width);
      node.setHeight(screen.height);
    }
    // Yoga allows no children in a node that measures itself. Views inside a text therefore get no
    // node, and `read` leaves them alone.
    if (/Paragraph|^RCTText$|TextInput/.test(view.viewName)) {
      node.setMeasureFunc((width, mode) => measureText(view, width, mode));
    } else {
      view.children.forEach((child, place) => {
        node.insertChild(build(child), place);
      });
    }
    return node;
  };
  const read = (view: View, left: number, top: number) => {
    const node = nodes.get(view);
    if (!node) return;
    const {left: x, top: y, width, height} = node.getComputedLayout();
    // A layer starts at the corner of the screen wherever its parent stands, and its children
    // count from there. Elsewhere the offsets add up: 5 within a view at 10 gives 15.
    const [pageX, pageY] = isLayer(view) ? [0, 0] : [left + x, top + y];
    // Views inside a hidden one are still read and may get a box, so whoever walks the tree has to
    // stop at a view without one, as `seen` does.
    view.box = node.getDisplay() === Display.None ? undefined : {x, y, width, height, pageX, pageY};
    for (const child of view.children) read(child, pageX, pageY);
  };
  const root = Yoga.Node.create();
  views.forEach((view, place) => {
    root.insertChild(build(view), place);
  });
  root.calculateLayout(screen.width, screen.height, Direction.LTR);
  for (const view of views) read(view, 0, 0);
  // The nodes lie in the engine's own memory, which isn't collected as garbage. They can be freed
  // only after everything has been read.
  root.freeRecursive();
}
