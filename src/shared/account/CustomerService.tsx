/*
 * Shows how to reach the customer service, from contact data that `CustomerService` requests when
 * it appears and reads back from the store. `CustomerServiceEmail` reads the same slice but
 * requests nothing, so it relies on that data having been asked for elsewhere. Both draw their
 * lines with `Row`.
 */
import {type ReactNode, useEffect} from 'react';
import {Image, type ImageSourcePropType, ScrollView, View} from 'react-native';
import {useSelector} from 'react-redux';
import {Button} from '@/components/Button';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {ContactActions} from '@/state/contact';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {Metrics, s, sizes} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {useRequest} from '@/workflow/useRequest';

const {body} = LocaleKeys.containers.contact;

/** How to reach the customer service. A press on its number offers to call it. */
export function CustomerService({children}: {children?: ReactNode}) {
  // As long as there is no number, also before an answer has come, the button is disabled and
  // `error_message` stands below in its place.
  const {tel = '', error_message} = useSelector((state: RootState) => state.contact);
  const {send} = useRequest(undefined, {fills: true});
  // Runs once the page is shown, and again only if `send` becomes another function. What `send`
  // returns goes to React, which would call a returned function as the cleanup.
  useEffect(() => send(ContactActions.ContactRequest()), [send]);

  // The logo's box follows the screen: 360 by 640 gives 90 by 80.
  const {width, height} = Metrics.screen;
  const offerCall = () =>
    AlertUtils.alertWithCall(`${translate(LocaleKeys.components.modals.call.please_call)} ${tel}`, tel);
  return (
    <ScrollView contentContainerStyle={[s.flx_grow, s.jcsb, s.pa3]}>
      <View>
        <Image source={pictures.logoZendra} style={[s.asc, s.rm_contain, {width: width / 4, height: height / 8}]} />
        <Text role="heading" style={[s.f4, s.b, s.tc, s.mt3]}>
          {translate(body.detail4)}
        </Text>
        <Text style={[s.tc, s.mb3]}>{translate(body.detail5)}</Text>
        <Button disabled={!tel} onPress={offerCall}>
          <Row picture={pictures.iconPhoneCrop} textColor={Colors.bravik}>
            {translate(body.tel)}
            {tel}
          </Row>
        </Button>
        {children}
        {!tel && (
          <Text role="alert" style={[s.tc, s.mt3, {color: Colors.orange}]}>
            {error_message}
          </Text>
        )}
      </View>
      <View>
        <Image source={pictures.imageDash} style={[s.asc, s.rm_cover, s.mv3, {width: '100%', height: 2}]} />
        <Text style={[s.tc, s.b]}>{translate(body.address_detail1)}</Text>
        <Text style={s.tc}>{translate(body.address_detail2)}</Text>
        <Text style={s.tc}>{translate(body.address_detail3)}</Text>
        <Text style={s.tc}>{translate(body.address_detail4)}</Text>
      </View>
    </ScrollView>
  );
}

/**
 * Selects the address alone, so other changes of the contact slice don't draw it again.
 */
export function CustomerServiceEmail() {
  const email = useSelector((state: RootState) => state.contact.email);
  return (
    <Row picture={pictures.iconEmail}>
      {translate(body.email)}
      {email}
    </Row>
  );
}

interface RowProps {
  picture: ImageSourcePropType;
  textColor?: string;
  children: ReactNode;
}

/**
 * The children, such as a label and a number, run together in one text. The height is a minimum,
 * so the row can grow when that text wraps or is enlarged.
 */
function Row({picture, textColor, children}: RowProps) {
  return (
    <View style={[s.flx_row, s.aic, s.pv2, {minHeight: 48}]}>
      <Image source={picture} style={[s.rm_contain, s.mr3, {width: sizes.w2, height: sizes.h2}]} />
      <Text style={[s.flx_i, s.f4, textColor !== undefined && {color: textColor}]}>{children}</Text>
    </View>
  );
}
