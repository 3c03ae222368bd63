import {Image, StyleSheet, View} from 'react-native';
import {fitting, widthOf} from '@/components/fitting';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {window} from '@/platform/window';
import {Colors} from '@/theme/colors';
import {fonts} from '@/theme/fonts';
import {Metrics, s, sizes} from '@/theme/styles';
import {type AddFavorite, FavoriteBox} from './FavoriteBox';
import type {Field, Party, Row} from './rows';

const paper = {text: '#1B2333', caption: Colors.muted, amount: Colors.bravik, band: '#F0F4FB', line: Colors.line};
const looks = {
  /** The receipt, whose picture has no room for endless names. */
  paper,
  page: paper,
  gradient: {
    text: Colors.white,
    caption: 'rgba(255, 255, 255, 0.82)',
    amount: Colors.white,
    band: 'rgba(255, 255, 255, 0.13)',
    line: 'rgba(255, 255, 255, 0.25)',
  },
};

/** The margin inside the card or sheet that the rows stand on. */
const CARD = 20;

/** How much wider amounts are than the letters that are measured, which are not bold. */
const BOLDER = 1.05;

/** The part of a line that what stands beside a party can have. */
const OTHERS = 0.55;

interface RowsProps {
  rows: readonly Row[];
  /** What the rows stand on. */
  on: keyof typeof looks;
  /** Without it no box "Add to Favorite" is drawn. */
  onAddFavorite?: AddFavorite;
}

/** The rows of a receipt or a confirmation panel. */
export function Rows({rows, on, onAddFavorite}: RowsProps) {
  const look = looks[on];
  const caption = [s.f6, {color: look.caption}];
  const value = {color: look.text, fontFamily: fonts.semiBold};
  const end = {textAlign: 'right'} as const;

  // Numbers and amounts are read at a glance only when they stand on one line.
  const room = Metrics.screen.width - 2 * sizes.ph3 - 2 * CARD;
  const amountSizes = ({total, start, small}: Row & {row: 'amounts'}) => {
    const between = start ? styles.apart.gap : 0;
    const line = (room - 2 * styles.band.paddingHorizontal - between) / BOLDER;
    const half = start ? line / 2 : line;
    const left = (text: string | undefined, size: number) => line - widthOf(text) * size * window.textScale();
    const ofTotal = fitting(total.value, Math.max(half, left(start?.value, sizes.f5)), (small ? 1 : 1.2) * sizes.f3);
    const ofStart = fitting(start?.value ?? '', Math.max(half, left(total.value, ofTotal)), sizes.f5);
    return {ofTotal, ofStart};
  };

  /** References that take more than their share of the line stand on lines of their own. */
  const roomBeside = (references: readonly Field[] = []) => {
    const longest = Math.max(0, ...references.map(({value: text}) => widthOf(text)));
    const taken = longest && longest * sizes.f5 * window.textScale() + styles.apart.gap;
    return taken < OTHERS * room ? room - taken : room;
  };

  const drawField = (field: Field, atEnd = false, fontSize = sizes.f5) => (
    <View style={[styles.shrink, atEnd && s.aife]}>
      <Text style={[caption, atEnd && end]}>{field.caption}</Text>
      <Text style={[value, styles.inRow, {fontSize}, atEnd && end]}>{field.value}</Text>
    </View>
  );

  /** References take two lines themselves, so a name beside them may do so, too. */
  const linesOfName = (references?: readonly Field[]) => (on !== 'paper' ? 3 : references ? 2 : 1);

  const drawParty = ({caption: title, name, id, address, references, picture, prominent}: Party) => (
    <View style={[styles.apart, references && s.flx_wrap]}>
      {picture && <Image source={pictures[picture]} style={[s.rm_contain, {width: sizes.w2, height: sizes.h2}]} />}
      <View style={references ? styles.beside : styles.fill}>
        <Text style={caption}>{title}</Text>
        {name !== undefined && (
          <Text style={[prominent ? s.f3 : s.f4, value, styles.inRow]} numberOfLines={linesOfName(references)}>
            {name}
          </Text>
        )}
        {id !== undefined && (
          <Text
            style={[
              value,
              styles.inRow,
              {
                fontSize: fitting(
                  id,
                  picture ? room - sizes.w2 - styles.apart.gap : roomBeside(references),
                  prominent && !references ? sizes.f4 : sizes.f5,
                ),
              },
            ]}
          >
            {id}
          </Text>
        )}
        {address && <Text style={[caption, styles.inRow]}>{address}</Text>}
      </View>
      {references && (
        <View style={[styles.references, s.aife]}>
          {references.map(each => (
            <View key={each.caption}>{drawField(each, true)}</View>
          ))}
        </View>
      )}
    </View>
  );

  const draw = (row: Row) => {
    switch (row.row) {
      case 'party':
        return drawParty(row);
      case 'pair':
        return (
          <View style={styles.apart}>
            {drawField(row.start)}
            {drawField(row.end, true)}
          </View>
        );
      case 'field':
        return drawField(row.field, row.atEnd);
      case 'amounts': {
        const {ofTotal, ofStart} = amountSizes(row);
        return (
          <View style={[styles.band, {backgroundColor: look.band}]}>
            {row.above && drawField(row.above, true)}
            <View style={[styles.apart, styles.bottom]}>
              <View style={styles.shrink}>{row.start && drawField(row.start, false, ofStart)}</View>
              <View style={s.aife}>
                <Text style={caption}>{row.total.caption}</Text>
                <Text style={[s.b, end, {color: look.amount, fontSize: ofTotal}]}>{row.total.value}</Text>
              </View>
            </View>
          </View>
        );
      }
      case 'lines':
        return (
          <View>
            {row.caption && <Text style={caption}>{row.caption}</Text>}
            {row.lines.map((line, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: lines may repeat and are never reordered
              <View key={index} style={styles.apart}>
                <Text style={[s.f5, styles.fill, styles.inRow, {color: look.text}]}>{line.text}</Text>
                {line.amount !== undefined && <Text style={[s.f5, value]}>{line.amount}</Text>}
              </View>
            ))}
          </View>
        );
      case 'favorite':
        return onAddFavorite && <FavoriteBox onPress={onAddFavorite} />;
      case 'warning':
        return (
          <Text role="alert" style={[s.f5, s.b, s.primary_red]}>
            {row.text}
          </Text>
        );
      case 'void':
        return (
          <View style={[s.asfe, s.bg_primary_40, styles.badge]}>
            <Text style={[s.f5, s.b, s.white]}>{translate(LocaleKeys.containers.home.wallet.slip.void)}</Text>
          </View>
        );
    }
  };

  return (
    <View style={{gap: sizes.pa2 * 1.4}}>
      {rows.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows of a kind keep their places
        <View key={index}>{draw(row)}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  apart: {flexDirection: 'row', justifyContent: 'space-between', gap: 12},
  bottom: {alignItems: 'flex-end'},
  fill: {flex: 1},
  shrink: {flexShrink: 1},
  // Long references stand below the party, which keeps its room.
  beside: {flexGrow: 1, flexShrink: 1, flexBasis: `${100 * (1 - OTHERS)}%`},
  references: {flexShrink: 1, gap: 4, marginLeft: 'auto'},
  // Letters piled up on others stay inside; the room is for Thai vowels, which reach below the line.
  inRow: {overflow: 'hidden', paddingVertical: 4, marginVertical: -4},
  band: {borderRadius: 12, paddingHorizontal: 14, paddingVertical: 10, gap: 6},
  badge: {borderRadius: 6, paddingHorizontal: 14, paddingVertical: 2, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)'},
});
