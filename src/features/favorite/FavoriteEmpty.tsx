/*
 * Renders the form for a new favourite: a kind is chosen from those in the store, PromptPay asks
 * further for phone or citizen number, and the answer decides which number field appears. The
 * number lives twice, as text inside the field and as a copy in state; the copy only tells whether
 * the form is complete, while saving reads the cleaned value through the field's ref. The request
 * goes out with the name and the wallet's id, and router.back is passed along to follow it.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {ChoiceLine} from '@/components/ChoiceLine';
import {GradientNavBar} from '@/components/GradientNavBar';
import {bankGradient, disabledColours} from '@/components/gradients';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {OptionBox} from '@/components/OptionBox';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {FavoriteActions, type FavoriteKind} from '@/state/favorite';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {useRequest} from '@/workflow/useRequest';
import {idOfKind, isPromptPay, numberField, type PromptPayNumber} from './numberFields';

const {favorite, info} = LocaleKeys.containers.favorite;
/**
 * The order counts: the option box reports a position in this array, so 0 stands for phone and 1
 * for citizen.
 */
const promptPayNumbers: readonly PromptPayNumber[] = ['phone', 'citizen'];

/** Saves a payee under a name. */
export function FavoriteEmpty() {
  const kinds = useSelector((state: RootState) => state.favorite.favoriteTypes);
  const wallet_id = useSelector((state: RootState) => state.authen.wallet_id);
  const {ask} = useRequest(FavoriteActions.favoriteClearSuccess, {stay: true});
  const [kind, setKind] = useState<FavoriteKind>();
  // Stays when another kind is chosen, since numberField looks at it for PromptPay alone.
  const [promptPay, setPromptPay] = useState<PromptPayNumber>();
  // One state serves both option boxes, so at most one of them is open.
  const [choosing, setChoosing] = useState<'kind' | 'promptPay'>();
  const [number, setNumber] = useState('');
  const [name, setName] = useState('');
  const field = useRef<ValidatorField>(null);

  /** A number of one kind means nothing in another. */
  const emptyNumber = () => {
    // Two choices can lead to the same field type, such as mobile_number, and then the keyed input
    // stays mounted with its old text. The ref is null while no field is shown.
    field.current?._onSetText('');
    field.current?.hideError();
    setNumber('');
  };
  const choose = (next?: typeof choosing) => {
    emptyNumber();
    setChoosing(next);
  };
  const save = () => {
    // A number that the field finds too long sends nothing, and the form stays as it is.
    if (field.current?.isTooLong()) return;
    // Sends the id that came with the kind from the store; the one that idOfKind finds by name
    // only picks the field.
    ask(FavoriteActions.favoriteAdd(field.current?.cleanValue(), name, wallet_id, kind?.id), router.back);
  };

  const id = idOfKind(kind);
  const numberType = numberField(id, promptPay);
  // PromptPay has no field until phone or citizen is chosen, and a kind unknown to the client gets
  // none, so numberType holds the save button back in both cases.
  const isComplete = numberType !== undefined && number !== '' && name !== '';
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton textTitle={translate(favorite)} />
      <KeyboardAwareScrollView style={s.flx_i} contentContainerStyle={[s.ph3, s.pv2]}>
        <ChoiceLine
          label={translate(info.text.accountType)}
          text={kind?.typename ?? translate(info.input.pleaseSelectAccount)}
          isChosen={kind !== undefined}
          onPress={() => choose('kind')}
        />
        {isPromptPay(id) && (
          <ChoiceLine
            label={translate(info.type.promptPay)}
            text={translate(promptPay ? info.label[promptPay] : info.input.pleaseSelectPromptPay)}
            isChosen={promptPay !== undefined}
            onPress={() => choose('promptPay')}
          />
        )}
        {numberType && (
          <ValidatorTextInputLayout
            key={numberType.type}
            {...numberType}
            ref={field}
            floatLabel={false}
            onChangeText={setNumber}
          />
        )}
        <ValidatorTextInputLayout type="name" floatLabel={false} maxLength={50} onChangeText={setName} />
      </KeyboardAwareScrollView>
      <BottomGradientButton
        text={translate(info.button.save)}
        color={isComplete ? bankGradient.color : disabledColours}
        disabled={!isComplete}
        onPress={save}
        style={[s.mh3, s.mt2, s.mb3]}
      />
      <OptionBox
        isOpen={choosing === 'kind'}
        options={kinds.map(({typename}) => typename)}
        chosen={kind ? kinds.indexOf(kind) : -1}
        onChoose={position => {
          setKind(kinds[position]);
          choose();
        }}
        onClose={() => setChoosing(undefined)}
      />
      <OptionBox
        isOpen={choosing === 'promptPay'}
        options={promptPayNumbers.map(option => translate(info.label[option]))}
        chosen={promptPay ? promptPayNumbers.indexOf(promptPay) : -1}
        onChoose={position => {
          setPromptPay(promptPayNumbers[position]);
          choose();
        }}
        onClose={() => choose()}
      />
    </View>
  );
}
