import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SdkAction, SdkPage, sdkStyles } from '../sdkPages/SdkPage';
import { OnfidoDocumentType } from './documentType';

const DOCUMENTS = {
  [OnfidoDocumentType.PASSPORT]: 'passport',
  [OnfidoDocumentType.DRIVING_LICENCE]: 'driving licence',
  [OnfidoDocumentType.NATIONAL_IDENTITY_CARD]: 'identity card',
};

interface IdentityCapturePagesProps {
  /** The document to photograph. Without it, any identity document will do. */
  docType?: OnfidoDocumentType;
  onDone: () => void;
  onClose: () => void;
}

/** Stands in for the pages that photograph a document and then the customer. It uses no camera. */
export function IdentityCapturePages({ docType, onDone, onClose }: IdentityCapturePagesProps) {
  const [hasDocument, setHasDocument] = useState(false);
  const document = docType ? DOCUMENTS[docType] : 'identity document';

  if (hasDocument) {
    return (
      <SdkPage title="Take a selfie" onClose={onClose} onBack={() => setHasDocument(false)}>
        <Text style={sdkStyles.text}>Look straight ahead, with your face inside the circle.</Text>
        <View style={[styles.frame, styles.face]} />
        <SdkAction label="Take selfie" onPress={onDone} />
      </SdkPage>
    );
  }
  return (
    <SdkPage title={`Photograph your ${document}`} onClose={onClose}>
      <Text style={sdkStyles.text}>Lay it flat, with all four corners inside the frame.</Text>
      <View style={[styles.frame, styles.document]} />
      <SdkAction label="Take photo" onPress={() => setHasDocument(true)} />
    </SdkPage>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    marginVertical: 8,
    borderWidth: 3,
    borderColor: '#5A6270',
    backgroundColor: '#EEF0F3',
  },
  document: { width: '100%', maxWidth: 340, aspectRatio: 1.586, borderRadius: 12 },
  face: { width: 220, height: 220, borderRadius: 110 },
});
