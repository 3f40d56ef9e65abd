import type { Frame, Page } from "playwright-core";

const PATIENCE = 30_000;

/**
 * Presses a button in the moment it comes, sooner than any finger could. If the press is lost, a busy phone would lose
 * a real one, too, because its pages take longer to be ready.
 */
export const pressAtOnce = (page: Page | Frame, name: string) =>
  page.evaluate(
    ({ name, patience }) => {
      // Without blanks and the signs of icon fonts, which are no part of the name.
      const plain = (text: string | null) => text?.replace(/[\s\p{Co}]/gu, "");
      const attempt = () => {
        const buttons = [...document.querySelectorAll<HTMLElement>('button, [role="button"]')];
        const button = buttons.findLast(
          (candidate) =>
            plain(candidate.getAttribute("aria-label") ?? candidate.textContent) === plain(name) &&
            candidate.checkVisibility({ visibilityProperty: true }) &&
            !candidate.closest('[inert], [aria-hidden="true"], [aria-disabled="true"], :disabled'),
        );
        button?.scrollIntoView({ block: "nearest" });
        const { x = 0, y = 0, width = 0, height = 0 } = button?.getBoundingClientRect() ?? {};
        const hit = document.elementFromPoint(x + width / 2, y + height / 2);
        if (!button?.contains(hit)) return false;
        button.click();
        return true;
      };
      return new Promise<void>((resolve, reject) => {
        const end = (settle: () => void) => {
          changes.disconnect();
          clearInterval(movement);
          clearTimeout(limit);
          settle();
        };
        const watch = () => attempt() && end(resolve);
        const changes = new MutationObserver(watch);
        const movement = setInterval(watch, 50);
        const limit = setTimeout(
          () => end(() => reject(new Error(`There is no button "${name}"`))),
          patience,
        );
        changes.observe(document, { subtree: true, childList: true, attributes: true, characterData: true });
        watch();
      });
    },
    { name, patience: PATIENCE },
  );
