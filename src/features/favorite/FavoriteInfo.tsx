/*
 * Shows the favourite that FavoriteHome put into the favorite slice before opening this scene,
 * with its kind and number fixed and its name open to change. Saving and deleting both go through
 * one helper, which sends the request and passes router.back to follow it. Deleting asks for
 * confirmation first.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {FixedLine} from '@/components/FixedLine';
import {GradientNavBar} from '@/components/GradientNavBar';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {NavItem} from '@/components/NavItem';
import {labelOf, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {alert} from '@/platform/alert';
import type {Action} from '@/state/defineSlice';
import {FavoriteActions} from '@/state/favorite';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {cleanDash} from '@/util/formatter';
import {useRequest} from '@/workflow/useRequest';
import {isPromptPay, numberField, promptPayNumberOf} from './numberFields';

const texts = LocaleKeys.containers.favorite;

/** Renames or deletes the favourite that was chosen from the list. */
export function FavoriteInfo() {
  const dispatch = useDispatch();
  const {idInfo, nameInfo, numberInfo, typeInfo, typeID} = useSelector((state: RootState) => state.favorite);
  const wallet_id = useSelector((state: RootState) => state.authen.wallet_id);
  const {ask} = useRequest(FavoriteActions.favoriteClearSuccess, {stay: true});
  // Undefined until the name field reports a change, and the save button waits for that. An
  // emptied name is '', which still shows the button.
  const [name, setName] = useState<string>();

  // Otherwise the next payment form would begin with this payee.
  useEffect(() => () => void dispatch(FavoriteActions.favoriteClearNumber()), [dispatch]);

  const change = (request: Action) => ask(request, router.back);
  // An emptied name falls back to the stored one: with nameInfo 'Mum' and name '', 'Mum' is sent.
  // The number goes without dashes, the form in which favoriteAdd saves it.
  const save = () => change(FavoriteActions.favoriteUpdate(idInfo, cleanDash(numberInfo), name || nameInfo, typeID));
  const remove = () =>
    alert.show('', translate(texts.info.modal.delete), [
      {text: translate(LocaleKeys.components.alert.button.cancel), style: 'cancel'},
      {
        text: translate(texts.info.modal.submit),
        // Deletion names the favourite by number, kind and wallet, where renaming also gives
        // idInfo.
        onPress: () => change(FavoriteActions.favoriteDelete(cleanDash(numberInfo), typeID, wallet_id)),
      },
    ]);

  // Goes by length alone, so a ten-digit number of a phone bill also yields 'phone'; the
  // isPromptPay check below keeps that line off the other kinds.
  const promptPay = promptPayNumberOf(numberInfo);
  // Undefined for a kind that has no field of its own. The number line is then left out, while
  // renaming and deleting stay available.
  const field = numberField(typeID, promptPay);
  const {phone, citizen} = texts.info.input;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar
        leftButton
        textTitle={translate(texts.favorite)}
        renderRightButton={<NavItem text={translate(texts.info.text.delete)} textStyle={s.f5} onPress={remove} />}
      />
      <KeyboardAwareScrollView style={s.flx_i} contentContainerStyle={[s.ph3, s.pv2]}>
        <FixedLine label={translate(texts.info.text.accountType)} text={typeInfo} />
        {isPromptPay(typeID) && promptPay && (
          <FixedLine
            label={translate(texts.info.type.promptPay)}
            text={translate(promptPay === 'phone' ? phone : citizen)}
          />
        )}
        {field && <FixedLine label={labelOf(field.type)} text={numberInfo} />}
        <ValidatorTextInputLayout type="name" floatLabel={false} value={nameInfo} onChangeText={setName} />
      </KeyboardAwareScrollView>
      {name !== undefined && (
        <BottomGradientButton text={translate(texts.info.button.save)} onPress={save} style={[s.mh3, s.mt2, s.mb3]} />
      )}
    </View>
  );
}
