import {RefreshControl as PlatformRefreshControl, type RefreshControlProps} from 'react-native';
import {Colors} from '@/theme/colors';

/** Lets a list or a scrolling page be pulled down: `refreshControl={<RefreshControl ... />}`. */
export function RefreshControl(props: RefreshControlProps) {
  return <PlatformRefreshControl colors={[Colors.bravik]} tintColor={Colors.bravik} {...props} />;
}
