import { View } from 'react-native';

/** Draws nothing. Tests say how it went: `fireEvent(screen.getByTestId('pdf'), 'shown')` */
export const PdfView = (props: object) => <View {...props} testID="pdf" />;
