import { useRoute } from '@react-navigation/native';
import { createElement } from 'react';
import { StyledText } from '@/ui/text/StyledText';

/** Tests of the navigation don't load the screens: each shows its name. */
export const lazyScreen = () =>
  Object.assign(() => createElement(StyledText, null, useRoute().name), { preload: async () => {} });
