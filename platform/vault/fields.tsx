import { type VaultFieldKind, VGSFieldType } from './fieldKinds';
import { VaultField, type VaultFieldProps } from './VaultField';

export const VGSCardInput = (field: VaultFieldProps) => (
  <VaultField {...field} kind={VGSFieldType.cardNumber} />
);

export const VGSExpDateInput = (field: VaultFieldProps) => (
  <VaultField {...field} kind={VGSFieldType.expDate} />
);

export const VGSCVCInput = (field: VaultFieldProps) => <VaultField {...field} kind={VGSFieldType.cvc} />;

interface TextFieldProps extends VaultFieldProps {
  fieldType: VaultFieldKind;
}

export const VGSTextInput = ({ fieldType, ...field }: TextFieldProps) => (
  <VaultField {...field} kind={fieldType} />
);
