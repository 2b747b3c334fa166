import type { Provider, ProviderAnswer } from "./types";

/** In the browser a page of the service stands in for the provider. */
export function signInAtProvider(
  provider: Provider,
  service: string,
): Promise<ProviderAnswer> {
  const address = `${service}/provider/${provider}?app=${encodeURIComponent(location.origin)}`;
  const page = window.open(address, "provider");
  if (!page) return Promise.reject(new Error("The browser opens no window"));

  return new Promise((resolve) => {
    const answer = (given: ProviderAnswer) => {
      clearInterval(watch);
      window.removeEventListener("message", hear);
      resolve(given);
    };
    const hear = ({ source, origin, data }: MessageEvent) => {
      const message = data as { socialMode: string; socialID: string; email: string };
      if (source !== page || origin !== new URL(service).origin) return;
      if (message.socialMode !== provider) return;
      answer({ kind: "signedIn", id: message.socialID, email: message.email });
    };
    window.addEventListener("message", hear);
    let wasClosed = false;
    // What the page sent as it closed may still be on its way at the first look.
    const watch = setInterval(() => {
      if (wasClosed) answer({ kind: "cancelled" });
      wasClosed = page.closed;
    }, 300);
  });
}

/** The button belongs to iPhones; while the app is developed, its road can be tried here too. */
export const offersApple = __DEV__;
