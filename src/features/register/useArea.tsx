/*
 * Drives three wheels that depend on each other, for the address at home or at work. The chosen
 * rows are local state, while the lists they point into are in the store, reached through the
 * `AreaLists` that the caller passes. A new choice resets the rows and empties the lists below it,
 * and the loaders handed to the wheels then ask for the next list. The caller gets the chosen
 * names and the wheels as one element to place in its form.
 */
import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {Action} from '@/state/defineSlice';
import {type Place, RegisterActions} from '@/state/register';
import type {RootState} from '@/state/root';
import {tellInTitle, useRequest} from '@/workflow/useRequest';
import {WheelChoice} from './WheelChoice';

/** Where the store keeps the lists of one address, and what fills them. */
interface AreaLists {
  /**
   * May be undefined, which `useArea` reads as an empty list.
   */
  districts: (state: RootState) => Place[] | undefined;
  storeDistricts: (districts: Place[]) => Action;
  /**
   * Takes the row of the province, whereas `storeDistrict` takes the id that the district has in
   * its list.
   */
  storeProvince: (position: number) => Action;
  askDistricts: (province: number) => Action;
  subDistricts: (state: RootState) => Place[];
  storeSubDistricts: (subDistricts: Place[]) => Action;
  storeDistrict: (id: number) => Action;
  askSubDistricts: (district: number) => Action;
}

export const homeLists: AreaLists = {
  districts: ({register}) => register.districtList,
  storeDistricts: RegisterActions.registerDistrictListStore,
  storeProvince: RegisterActions.registerProvinceIdStore,
  askDistricts: RegisterActions.registerDistrictListRequest,
  subDistricts: ({register}) => register.subDistrictList,
  storeSubDistricts: RegisterActions.registerSubDistrictListStore,
  storeDistrict: RegisterActions.registerDistrictIdStore,
  askSubDistricts: RegisterActions.registerSubDistrictListRequest,
};

/**
 * Works on the company fields of the same slice, so both addresses can be filled in without one
 * overwriting the lists of the other.
 */
export const workplaceLists: AreaLists = {
  districts: ({register}) => register.districtCompanyList,
  storeDistricts: RegisterActions.registerDistrictCompanyListStore,
  storeProvince: RegisterActions.registerProvinceCompanyIdStore,
  askDistricts: RegisterActions.registerDistrictCompanyListRequest,
  subDistricts: ({register}) => register.subDistrictCompanyList,
  storeSubDistricts: RegisterActions.registerSubDistrictCompanyListStore,
  storeDistrict: RegisterActions.registerDistrictCompanyIdStore,
  askSubDistricts: RegisterActions.registerSubDistrictCompanyListRequest,
};

/**
 * One shared array, so that the fallback keeps its identity between renders and the selector's
 * result does not look new each time.
 */
const none: Place[] = [];
const {label, error} = LocaleKeys.containers.register.address;

/**
 * The prompt takes row 0, so the place at index 0 stands in row 1. An empty list gives no rows at
 * all, not even the prompt.
 */
const rowsOf = (prompt: string, places: Place[]) =>
  places.length > 0 ? [prompt, ...places.map(({name_in_thai}) => name_in_thai)] : [];

/** Province, district and sub-district of an address: each choice decides what the next one offers. */
export function useArea(lists: AreaLists) {
  const dispatch = useDispatch();
  const {ask} = useRequest();
  const provinces = useSelector((state: RootState) => state.register.provinceList);
  const districts = useSelector(lists.districts) ?? none;
  const subDistricts = useSelector(lists.subDistricts);
  /** Rows of the wheels: 0 where nothing is chosen. */
  const [province, setProvince] = useState(0);
  const [district, setDistrict] = useState(0);
  const [subDistrict, setSubDistrict] = useState(0);
  // Row 2 is `districts[1]`. Row 0 looks up index -1, finds nothing and gives NaN;
  // `loadSubDistricts` returns before it would send that.
  const districtId = Number(districts[district - 1]?.id);

  // What was offered for another choice must not be found when the next list does not come.
  const chooseProvince = (row: number) => {
    setProvince(row);
    dispatch(lists.storeDistricts(none));
    // Goes through the district's own reset, which also clears the sub-district and its list, as
    // both hang on the old province.
    chooseDistrict(0);
  };
  const chooseDistrict = (row: number) => {
    setDistrict(row);
    setSubDistrict(0);
    dispatch(lists.storeSubDistricts(none));
  };

  // The server counts the provinces; the districts have numbers of their own.
  const loadDistricts = (goOn?: () => void) => {
    // Without a province there is nothing to ask for, and a list that is already there is not
    // fetched again. `chooseProvince` empties the list, so that a new choice gets past this check.
    if (province === 0 || districts.length > 0) return;
    // Row 3, the third province, is stored and sent as 3, with no look-up of an id.
    dispatch(lists.storeProvince(province));
    ask(lists.askDistricts(province), goOn, tellInTitle);
  };
  const loadSubDistricts = (goOn?: () => void) => {
    if (district === 0 || subDistricts.length > 0) return;
    dispatch(lists.storeDistrict(districtId));
    ask(lists.askSubDistricts(districtId), goOn, tellInTitle);
  };

  const prompts = {
    province: translate(error.please_select_province),
    district: translate(error.please_select_district),
    subDistrict: translate(error.please_select_sub_district),
  };
  // The names are looked up in the lists at each render, so a name is undefined while its row is 0
  // or its list is empty. A caller can test them to see whether the address is complete.
  return {
    province: provinces[province - 1]?.name_in_thai,
    district: districts[district - 1]?.name_in_thai,
    subDistrict: subDistricts[subDistrict - 1]?.name_in_thai,
    choices: (
      <>
        <WheelChoice
          label={translate(label.province)}
          prompt={prompts.province}
          rows={rowsOf(prompts.province, provinces)}
          chosen={province}
          onChoose={chooseProvince}
          onDone={loadDistricts}
        />
        {province > 0 && (
          <WheelChoice
            label={translate(label.district)}
            prompt={prompts.district}
            rows={rowsOf(prompts.district, districts)}
            chosen={district}
            onChoose={chooseDistrict}
            onDone={loadSubDistricts}
            load={loadDistricts}
          />
        )}
        {district > 0 && (
          <WheelChoice
            label={translate(label.sub_district)}
            prompt={prompts.subDistrict}
            rows={rowsOf(prompts.subDistrict, subDistricts)}
            chosen={subDistrict}
            onChoose={setSubDistrict}
            load={loadSubDistricts}
          />
        )}
      </>
    ),
  };
}
