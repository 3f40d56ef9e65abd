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
  /** Sent with the first request alone: no link of the page ever takes them along. */
  headers?: Record<string, string>;
  /** Asked before each load of another page that this one wants; false refuses it. */
  mayOpen?: (address: string) => boolean;
  onChange?: (state: WebPageState) => void;
  /** The page could not be shown: the status of its answer, or none when no answer came. */
  onFailure?: (status?: number) => void;
}

/**
 * A page of the web inside the app, as large as the place it is given. It may use neither camera and microphone nor the
 * position, whatever the app may, and keeps nothing on the phone.
 */
export type WebPageView = ComponentType<WebPageProps>;
