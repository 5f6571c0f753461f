import { MobileNumberForm } from './MobileNumberForm';

export const EditMobileNumberScreen = () => <MobileNumberForm isEditMode />;
