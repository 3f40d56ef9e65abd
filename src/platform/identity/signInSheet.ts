import "./signInSheet.css";
import { openDialog } from "../web/openDialog";

export type Provider = "google" | "apple";

export interface TokenRequest {
  audience: string;
  nonce?: string;
}

export interface ProviderAnswer {
  email: string;
  idToken: string;
}

interface PageMessage {
  type: "identity";
  email: string | null;
  idToken?: string;
}

/** Shows the provider's page over the app until an account is chosen; resolves to null when the user leaves it. */
export function showSignInSheet(provider: Provider, request: TokenRequest): Promise<ProviderAnswer | null> {
  return new Promise((resolve) => {
    const dialog = document.createElement("dialog");
    dialog.className = "sign-in-sheet";
    const frame = document.createElement("iframe");
    frame.title = "Sign in";
    frame.src = `/_identity/${provider}?${new URLSearchParams({ ...request })}`;
    dialog.append(frame);

    const end = (answer: ProviderAnswer | null) => {
      window.removeEventListener("message", receive);
      close();
      resolve(answer);
    };
    const receive = ({ source, data }: MessageEvent<PageMessage>) => {
      if (source !== frame.contentWindow || data.type !== "identity") return;
      const { email, idToken } = data;
      end(email && idToken ? { email, idToken } : null);
    };
    window.addEventListener("message", receive);
    const close = openDialog(dialog, () => end(null));
  });
}
