import { ForceUpdateScreen } from './notices/ForceUpdateScreen';
import { OutageScreen } from './notices/OutageScreen';
import { rootRoutes } from './rootRoutes';
import { Stack } from './Stack';
import { Scene } from './scene';

interface RootNavigatorProps {
  scene: Exclude<Scene, typeof Scene.NONE>;
}

export function RootNavigator({ scene }: RootNavigatorProps) {
  if (scene === Scene.OUTAGE) return <OutageScreen />;
  if (scene === Scene.FORCE_UPDATE) return <ForceUpdateScreen />;
  return (
    <Stack.Navigator screenOptions={{ headerMode: 'screen' }}>
      {rootRoutes[scene].map((route) => (
        <Stack.Screen key={route.name} {...route} />
      ))}
    </Stack.Navigator>
  );
}
