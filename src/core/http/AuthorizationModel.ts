/** The stored sign-in. */
export class AuthorizationModel {
  /** The whole header value. */
  token = '';
  refreshToken = '';
  /** As the back-end sent it: seconds, or a date-time. */
  expiresIn = '';
  /** Whether it had already expired when it was registered. */
  expireDate: boolean | '' = '';
  /** The moment of expiry in milliseconds; nothing when the back-end named none. */
  expiresAt: number | null = null;
  /** Whose session it is; empty until the customer has been loaded. */
  customerId = '';

  constructor(values: Partial<AuthorizationModel> = {}) {
    Object.assign(this, values);
  }
}
