/** Campaigns, and the push messages that belong to them. */
export interface Engagement {
  /** An empty id leaves the service off. What it is told before its start is lost. */
  start(appId: string): void;
  setUserId(id: string): void;
  setEmail(email: string): void;
  setPhoneNumber(phoneNumber: string): void;
  setFirstName(firstName: string): void;
  setAttribute(name: string, value: string | boolean): void;
  track(eventName: string, properties: Record<string, string | boolean>): void;
  /** Where push messages reach this device. Android only. */
  setPushToken(token: string): void;
  /** Hands over the data of a push message that this service sent. Done when the service has it. */
  handlePush(data: Record<string, string>): Promise<void>;
  /** Android needs a channel for each kind of message before the first one is shown. */
  pushAllowed(): void;
  logOut(): void;
}
