/** The session as stored on the device. */
export class AuthorizationModel {
  /** Value of the Authorization header, including the token type. */
  token = '';
  refreshToken = '';
  /** As the back-end sent it: seconds, or a date-time. */
  expiresIn = '';
  /** Whether it had already expired when it was registered. */
  expireDate: boolean | '' = '';
  /** Expiry time in milliseconds; null when the back-end sent none. */
  expiresAt: number | null = null;
  /** Customer the session belongs to; empty until the customer has been loaded. */
  customerId = '';

  constructor(values: Partial<AuthorizationModel> = {}) {
    Object.assign(this, values);
  }
}
