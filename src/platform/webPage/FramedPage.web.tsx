import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { mayLoad } from "./addresses";
import type { WebPageProps } from "./types";

/** What this frame needs of the browser's navigation interface, which the compiler doesn't know yet. */
interface Navigation extends EventTarget {
  canGoBack: boolean;
  back(): void;
}

interface NavigateEvent extends Event {
  destination: { url: string; sameDocument: boolean };
}

type FramedWindow = Window & { navigation?: Navigation };

/** Makes the relative links in the page start from the page's address, not from the app's. */
const atAddress = (page: string, address: string) =>
  page.replace(/^([\s\S]*?<head[^>]*>)?/i, (start) => `${start}<base href="${encodeURI(address)}">`);

function statusOf(page: FramedWindow): number {
  const [entry] = page.performance.getEntriesByType("navigation") as PerformanceNavigationTiming[];
  return entry?.responseStatus ?? 200;
}

/**
 * A frame can send no headers, so the first page is fetched and written into it. Such a page has the app's own
 * rights: only what comes from the app's own address is shown.
 */
export function FramedPage({ ref, address, headers, mayOpen, onChange, onFailure }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [content, setContent] = useState<string>();
  const [first] = useState({ address, headers });
  const handlers = useRef({ mayOpen, onChange, onFailure });
  handlers.current = { mayOpen, onChange, onFailure };

  const pageWindow = () => frame.current?.contentWindow as FramedWindow | null | undefined;
  useImperativeHandle(ref, () => ({ goBack: () => pageWindow()?.navigation?.back() }));

  useEffect(() => {
    const leaving = new AbortController();
    async function load() {
      if (new URL(first.address, window.location.href).origin !== window.location.origin) {
        throw new Error(`${first.address} is not the app's own`);
      }
      const answer = await fetch(first.address, { headers: first.headers, signal: leaving.signal });
      if (!answer.ok) return handlers.current.onFailure?.(answer.status);
      const page = await answer.text();
      if (!leaving.signal.aborted) setContent(atAddress(page, answer.url));
    }
    load().catch(() => {
      if (!leaving.signal.aborted) handlers.current.onFailure?.();
    });
    return () => leaving.abort();
  }, [first]);

  const tell = (isLoading: boolean, target?: string) => {
    const page = pageWindow();
    if (!page) return;
    const current = target ?? page.location.href;
    handlers.current.onChange?.({
      address: current === "about:srcdoc" ? first.address : current,
      canGoBack: page.navigation?.canGoBack ?? false,
      isLoading,
    });
  };

  const followPage = () => {
    const page = pageWindow();
    if (!page) return;
    const status = statusOf(page);
    if (status >= 400) return handlers.current.onFailure?.(status);
    tell(false);
    page.navigation?.addEventListener("navigate", (event) => {
      const { url, sameDocument } = (event as NavigateEvent).destination;
      if (sameDocument) tell(false, url);
      else if (!mayLoad(url) || handlers.current.mayOpen?.(url) === false) event.preventDefault();
      else tell(true);
    });
  };

  if (content === undefined) return null;
  return (
    <iframe
      ref={frame}
      title={first.address}
      srcDoc={content}
      allow="camera 'none'; microphone 'none'; geolocation 'none'"
      onLoad={followPage}
      style={{ width: "100%", height: "100%", border: 0, backgroundColor: "white" }}
    />
  );
}
