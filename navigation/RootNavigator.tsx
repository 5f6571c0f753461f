import { ForceUpdateScreen } from './notices/ForceUpdateScreen';
import { OutageScreen } from './notices/OutageScreen';
import { rootRoutes } from './rootRoutes';
import { Stack } from './Stack';
import { Scene } from './scene';

export function RootNavigator({ scene }: { scene: Scene }) {
  if (scene === Scene.OUTAGE) return <OutageScreen />;
  if (scene === Scene.FORCE_UPDATE) return <ForceUpdateScreen />;
  if (scene === Scene.NONE) return null;
  return (
    <Stack.Navigator screenOptions={{ headerMode: 'screen' }}>
      {rootRoutes[scene].map((route) => (
        <Stack.Screen key={route.name} {...route} />
      ))}
    </Stack.Navigator>
  );
}
