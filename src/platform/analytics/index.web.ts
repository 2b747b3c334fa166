/** Only the phone apps are counted. */
export function logAnalyticsEvent(
  _name: string,
  _params: Record<string, string | number>,
) {}
