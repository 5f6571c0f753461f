import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { render as renderElement, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { IntlProvider } from '@/i18n/IntlProvider';
import { ModalProvider } from '@/shared/ui/overlays/ModalProvider';
import { ToolTipProvider } from '@/shared/ui/overlays/tooltips/ToolTipProvider';
import { defaultTheme } from '@/shared/ui/theme/theme';
import { startSagas } from './startSagas';

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};
