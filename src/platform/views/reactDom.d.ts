// The one function of the browser's renderer that the adapters call.
declare module 'react-dom' {
  export function createPortal(children: import('react').ReactNode, into: Element): import('react').ReactPortal;
}
