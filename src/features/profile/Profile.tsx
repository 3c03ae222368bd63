/*
 * Shows the customer's personal data and address, read from the profile state and not editable
 * here. Both parts are given as rows of labelled values to one Section, which does the layout and
 * the translation. A value that is missing appears as a dash, so the page can be drawn before the
 * profile is complete.
 */
import {Image, type ImageSourcePropType, ScrollView, View} from 'react-native';
import {useSelector} from 'react-redux';
import {CardView} from '@/components/CardView';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';

const {menuProfile, menuAddress, info, address: labels} = LocaleKeys.containers.me.profile;

/**
 * The label is a key, not yet a text; Section translates it when it renders.
 */
type Cell = readonly [label: LocaleKey, value: string | undefined];

/** What the service knows about the customer. */
export function Profile() {
  // Selects the whole profile, so any change to it renders the page again. The address may be
  // missing altogether, which is why its parts are read with `?.` and then come out as dashes.
  const {first_name, last_name, dateofbirth, member_id, citizen_id, address} = useSelector(
    (state: RootState) => state.profile,
  );
  return (
    <View style={[s.flx_i, s.pt_navbar, s.bg_gray_light]}>
      <ScrollView contentContainerStyle={s.pa3}>
        <Section
          picture={pictures.profileProfileIcon}
          title={menuProfile}
          rows={[
            [
              [info.firstName, first_name],
              [info.lastName, last_name],
            ],
            [
              [info.dateOfBrith, dateofbirth],
              [info.membershipId, member_id],
            ],
            [[info.citizenId, citizen_id]],
          ]}
        />
        <Section
          picture={pictures.addressProfileIcon}
          title={menuAddress}
          rows={[
            [
              [labels.homeNo, address?.addressDetail],
              [labels.alley, address?.alley],
            ],
            [
              [labels.road, address?.street],
              [labels.subDistrict, address?.subdistrict],
            ],
            [
              [labels.district, address?.district],
              [labels.province, address?.province],
            ],
            [[labels.zipCode, address?.postal_code]],
          ]}
        />
      </ScrollView>
    </View>
  );
}

interface SectionProps {
  picture: ImageSourcePropType;
  title: LocaleKey;
  /**
   * A row is laid out from left to right and may hold a single cell, as the citizen id does. Its
   * first label is its React key, so rows of one section must begin with different labels, and
   * labels within a row must differ too.
   */
  rows: readonly (readonly Cell[])[];
}

/**
 * Draws a heading with its picture above a card of rows. The dash is chosen with `||`, so an empty
 * string gets it as well as undefined.
 */
function Section({picture, title, rows}: SectionProps) {
  return (
    <>
      <View style={[s.flx_row, s.aic, s.mb2]}>
        <Image source={picture} style={[s.rm_contain, s.mr2, {width: 24, height: 24}]} />
        <Text role="heading" aria-level={2} style={[s.f4, s.fw6]}>
          {translate(title)}
        </Text>
      </View>
      <CardView style={[s.ph3, s.pv2, s.mb3]}>
        {rows.map(cells => (
          <View key={cells[0]?.[0]} style={[s.flx_row, s.pv2, {gap: 16}]}>
            {cells.map(([label, value]) => (
              <View key={label} style={s.flx_i}>
                <Text style={[s.f6, s.black_60]}>{translate(label)}</Text>
                <Text style={s.f4}>{value || '-'}</Text>
              </View>
            ))}
          </View>
        ))}
      </CardView>
    </>
  );
}
