import { formName } from '@/core/forms/forms';
import type { SignUpRecord } from '../api';
import type { PasswordErrors } from '../rules';

export const signUpForm = formName<SignUpRecord, { passwordErrors: PasswordErrors }>('SignUp');
