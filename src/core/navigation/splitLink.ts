export interface LinkParts {
  readonly scheme: string;
  readonly hostname: string;
  /** The path in its own case, without "/" at its ends. "/" and "%" in a segment stay encoded: split, then `decode`. */
  readonly path: string;
  /** Decoded texts; "a.b" stays one name. */
  readonly queryParams: Readonly<Record<string, string>>;
}

/** The text that a percent-encoded one stands for; one that cannot be decoded stays as it is. */
export function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/**
 * Takes a link apart. The app's own links begin with the path ("vovazuzodizov://flight/search"), web addresses with a
 * host; an own link may name a host too, which has a dot.
 */
export function splitLink(link: string): LinkParts {
  const [, scheme = '', rest = ''] = /^(?:([a-z][a-z\d+.-]*):\/*)?(.*)$/is.exec(link.trim()) ?? [];
  const [address = '', query = ''] = rest.replace(/#.*$/s, '').split(/\?(.*)/s);
  const [first = '', ...segments] = address.split('/');
  const hasHost = /^https?$/i.test(scheme) || /[^.]\.[^.]/.test(first);
  const path = (hasHost ? segments : [first, ...segments])
    .map((segment) => decode(segment).replace(/[%/]/g, encodeURIComponent))
    .join('/');
  return {
    scheme: scheme.toLowerCase(),
    hostname: hasHost ? first : '',
    path: path.replace(/^\/+|\/+$/g, ''),
    queryParams: Object.fromEntries(new URLSearchParams(query)),
  };
}
