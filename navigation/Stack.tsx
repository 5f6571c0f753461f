import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { returnToMounted } from './returnToMounted';

const { Navigator, Screen } = createStackNavigator<ParamListBase>();

const ReturningNavigator = (props: ComponentProps<typeof Navigator>) => (
  <Navigator UNSTABLE_router={returnToMounted} {...props} />
);

/** The stack of every navigator: `navigate` returns to a mounted screen, `push` mounts another. */
export const Stack = { Navigator: ReturningNavigator, Screen };
