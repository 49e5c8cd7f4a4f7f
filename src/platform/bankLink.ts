// The bank-link widget is a hosted page. It is opened with a link token and reports by posting JSON to its host.

export type LinkMetadata = Record<string, unknown>;

/** Absent when the renter simply closed the widget. */
export type LinkError = { error_code?: string; display_message?: string };

export type LinkMessage =
  | { name: 'EVENT'; eventName: string; metadata: LinkMetadata }
  | { name: 'SUCCESS'; publicToken: string; metadata: LinkMetadata }
  | { name: 'EXIT'; error?: LinkError; metadata: LinkMetadata }
  /** The bank authorises on its own site (OAuth), which can't be shown in a frame. */
  | { name: 'REDIRECT'; url: string };

const objectOf = (value: unknown) =>
  typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : undefined;

const parse = (text: string) => {
  try {
    return objectOf(JSON.parse(text));
  } catch {
    return undefined;
  }
};

export const bankLink = {
  /** The URL that opens the widget. `receivedRedirectUri`, where a bank sent the renter back to, resumes a link. */
  url: (widgetUrl: string, token: string, receivedRedirectUri?: string) => {
    const resume = receivedRedirectUri ? `&receivedRedirectUri=${encodeURIComponent(receivedRedirectUri)}` : '';
    return `${widgetUrl}?token=${encodeURIComponent(token)}${resume}`;
  },

  /** Validates what the page posted; undefined for anything that isn't one of the widget's messages. */
  readMessage: (text: string): LinkMessage | undefined => {
    const message = parse(text);
    if (message?.source !== 'bank-link') return undefined;
    const { name, eventName, publicToken, url } = message;
    const metadata = objectOf(message.metadata) ?? {};
    if (name === 'EVENT' && typeof eventName === 'string') return { name, eventName, metadata };
    if (name === 'SUCCESS' && typeof publicToken === 'string' && publicToken) return { name, publicToken, metadata };
    if (name === 'EXIT') return { name, error: objectOf(message.error), metadata };
    if (name === 'REDIRECT' && typeof url === 'string' && /^https?:\/\//i.test(url)) return { name, url };
    return undefined;
  },

  /** The OAuth state id in the URL by which a bank returns; empty for any other URL. */
  oauthStateIdOf: (url: string) => /[?&]oauth_state_id=([^&#]+)/.exec(url)?.[1] ?? '',
};
