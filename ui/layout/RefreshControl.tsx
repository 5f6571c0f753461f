import type { RefreshControlProps } from 'react-native';
import { RefreshControl as GestureRefreshControl } from 'react-native-gesture-handler';
import { useTheme } from 'styled-components/native';

/** Pull to refresh, in the brand's green. Works inside the `ScrollView` of `gestureViews`. */
export function RefreshControl(props: RefreshControlProps) {
  const { green } = useTheme().colors;
  return <GestureRefreshControl colors={[green.light, green.dark]} tintColor={green.dark} {...props} />;
}
