export interface PostedPageProps {
  /** Where the form goes, and what it says: "name=value&…", percent-encoded. */
  action: string;
  body: string;
  /** The first page is there. */
  onLoad: () => void;
  /** An address that the pages go through; the same one may come several times. */
  onAddress: (address: string) => void;
  /** In a browser only these pages can tell their address. */
  callbacks: readonly (string | undefined)[];
}
