import {useEffect, useEffectEvent} from 'react';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {s} from '@/theme/styles';
import {moves} from './moves';
import {NavItem, type NavItemProps} from './NavItem';

/** Where arrows lead that have a way of their own, the newest last. */
let ownWays: readonly (() => void)[] = [];

/** Does as the page's arrow does, when that has a way of its own. Tells whether it has. */
export const takeOwnWay = () => {
  const lead = ownWays.at(-1);
  lead?.();
  return lead !== undefined;
};

/** The arrow of a bar. It leaves the scene, or does what the page gives as `onPress`. */
export function BackItem({onPress, ...look}: NavItemProps) {
  const hasOwnWay = onPress !== undefined;
  const lead = useEffectEvent(() => onPress?.());
  useEffect(() => {
    if (!hasOwnWay) return;
    const way = () => lead();
    ownWays = [...ownWays, way];
    return () => {
      ownWays = ownWays.filter(each => each !== way);
    };
  }, [hasOwnWay]);

  return (
    <NavItem
      aria-label={translate(LocaleKeys.navigation.item.back)}
      iconName="angle-left"
      iconStyle={s.white}
      onPress={onPress ?? (() => moves.pop())}
      {...look}
    />
  );
}
