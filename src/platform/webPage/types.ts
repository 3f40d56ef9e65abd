import type { ComponentType, Ref } from "react";

export interface WebPageHandle {
  /** One step back in the page's own history. */
  goBack(): void;
}

export interface WebPageState {
  /** The address that the page has now, wherever links and redirects have led. */
  address: string;
  canGoBack: boolean;
  isLoading: boolean;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  /** The first page. To load it anew, mount the component anew. */
  address: string;
  /** Sent only with the first request: no link of the page ever takes them along. */
  headers?: Record<string, string>;
  /** Asked before the page leads on to another one; false refuses it. */
  mayOpen?: (address: string) => boolean;
  onChange?: (state: WebPageState) => void;
  /** The page can't be shown. `status` is that of the response, if any came. */
  onFailure?: (status?: number) => void;
}

/**
 * A page of the web inside the app, as large as the place it is given. It may not use the camera, the microphone or the
 * position, even if the app may, and stores nothing on the phone.
 */
export type WebPageView = ComponentType<WebPageProps>;
