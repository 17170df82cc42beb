/** The login that the server hands out. Fields that nothing here reads stay with the record. */
export interface SessionUser {
  id?: number | string;
  token?: string;
  /** Unix seconds. */
  expires_at?: number;
  /** Present while a sub-account is in use. */
  main_account?: { token?: string; expires_at?: number; [field: string]: unknown };
  email?: string;
  first_name?: string;
  last_name?: string;
  country?: string;
  registration_date?: string;
  preferences?: { favorites?: number[]; safe_session?: boolean; [field: string]: unknown };
  [field: string]: unknown;
}
